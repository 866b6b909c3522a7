import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { ParticipantStates } from '../../core/constants/alarm';
import { isNumber, isOneOf, isOptional, isText, orElse, readEntries, readForm } from '../../core/guards';
import { getObjectWithId } from '../../core/Utils';
import { groupImagesPath, isKey, userGroupPath, userInfoFieldPath } from '../../model/paths';
import type { GroupMember, StoredGroup } from '../../model/records/group';
import { deleteGroupAvatarImages, removeGroup, updateGroup, updateGroupAvatarImages } from '../../state/actions/groups';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { APP, followChildren, followPicture } from '../line/listeners';

const readMember = readForm<GroupMember>({
  id: isKey,
  name: isText,
  mobileNumber: orElse(isText, ''),
  order: orElse(isNumber, 0),
  state: isOptional(isOneOf(ParticipantStates)),
  role: isOptional(isOneOf(['admin'])),
});
const readGroup = readForm<StoredGroup>({
  id: isKey,
  name: isText,
  creator: orElse(isText, ''),
  state: isOptional(isText),
  lastUpdatedAt: orElse(isNumber, 0),
  members: { read: readEntries(readMember) },
});

/** Keeps the user's groups in the store, also those that the user left or was removed from. */
export const loadGroups = (): AsyncAction => (dispatch, getState) => {
  const uid = getUserId();
  const findGroup = (id: string) => getObjectWithId(getState().groups.groups, id);

  const takeGroup = (record: unknown, id: string, isRemovedGroup = false): void => {
    const group = readGroup(record);
    if (!group) {
      return;
    }
    const stored = findGroup(id);
    if (!stored || (group.lastUpdatedAt && group.lastUpdatedAt !== stored.lastUpdatedAt)) {
      dispatch(updateGroup(id, group, isRemovedGroup));
    }
  };

  const removeUnlessMemberAgain = async (id: string): Promise<void> => {
    const ownCopy = await get(databaseRef(userGroupPath(uid, id)));
    if (!ownCopy.hasChild('id')) {
      dispatch(removeGroup(id));
    }
  };

  followChildren(userInfoFieldPath(uid, 'groups'), {
    onAdded(record, id) {
      takeGroup(record, id);
      followPicture(groupImagesPath(id), {
        find: () => findGroup(id),
        set: (images) => dispatch(updateGroupAvatarImages(id, images)),
        remove: () => dispatch(deleteGroupAvatarImages(id)),
      });
    },
    onChanged: takeGroup,
  });
  followChildren(userInfoFieldPath(uid, 'removedFromGroups'), {
    onAdded(record, id) {
      takeGroup(record, id, true);
      unbindFirebaseEventHandlerForValueChanged(APP, databaseRef(groupImagesPath(id)));
    },
    onRemoved(id) {
      removeUnlessMemberAgain(id).catch(() => {});
    },
  });
};
