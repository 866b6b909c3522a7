import { get } from 'firebase/database';
import { databaseRef } from '../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../cloud/FirebaseManager';
import { hasForm, isNumber, isOptional, isRecord, isText } from '../core/guards';
import { getObjectWithId } from '../core/Utils';
import { groupImagesPath, userGroupPath, userInfoFieldPath } from '../model/paths';
import type { StoredGroup } from '../model/records/group';
import { deleteGroupAvatarImages, removeGroup, updateGroup, updateGroupAvatarImages } from '../state/actions/groups';
import type { AsyncAction } from '../state/store';
import { getUserId } from './currentUser';
import { APP, followChildren, followPicture } from './listeners';

const isGroupRecord = hasForm({
  id: isText,
  name: isText,
  creator: isOptional(isText),
  state: isOptional(isText),
  lastUpdatedAt: isOptional(isNumber),
  members: isOptional(isRecord),
});
const isStoredGroup = (value: unknown): value is StoredGroup => isGroupRecord(value);

/** Keeps the user's groups in the store, also those that the user left or was removed from. */
export const loadGroups = (): AsyncAction => (dispatch, getState) => {
  const uid = getUserId();
  const findGroup = (id: string) => getObjectWithId(getState().groups.groups, id);

  const takeGroup = (record: unknown, id: string, isRemovedGroup = false): void => {
    if (!isStoredGroup(record)) {
      return;
    }
    const stored = findGroup(id);
    if (!stored || (record.lastUpdatedAt && record.lastUpdatedAt !== stored.lastUpdatedAt)) {
      dispatch(updateGroup(id, record, isRemovedGroup));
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
