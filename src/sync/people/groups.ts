import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { getObjectWithId } from '../../core/Utils';
import { readGroup } from '../../model/checks/group';
import { groupImagesPath, userGroupPath, userInfoFieldPath } from '../../model/paths';
import { deleteGroupAvatarImages, removeGroup, updateGroup, updateGroupAvatarImages } from '../../state/actions/groups';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { APP, followChildren, followPicture } from '../line/listeners';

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
