import { databaseRef } from '../../cloud/database';
import { unbindFirebaseEventHandlerForValueChanged } from '../../cloud/FirebaseManager';
import { isRecord } from '../../core/guards';
import { getObjectWithId } from '../../core/Utils';
import { readGroup } from '../../model/checks/group';
import { groupImagesPath, userInfoFieldPath } from '../../model/paths';
import { deleteGroupAvatarImages, removeGroup, updateGroup, updateGroupAvatarImages } from '../../state/actions/groups';
import { batchActions } from '../../state/actions/root';
import type { AsyncAction } from '../../state/store';
import { readNow } from '../alarms/loading/read';
import { getUserId } from '../line/currentUser';
import { APP, followChildren, followPicture } from '../line/listeners';

/** Keeps the user's groups in the store, also those that the user left or was removed from. */
export const loadGroups = (): AsyncAction => (dispatch, getState) => {
  const uid = getUserId();
  const formerGroups = userInfoFieldPath(uid, 'removedFromGroups');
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

  /** The user has cleared them away, perhaps on another phone while this one was off. */
  const removeForgotten = async (): Promise<void> => {
    const stored = getState().groups.groups;
    const lists = await Promise.all([readNow(userInfoFieldPath(uid, 'groups')), readNow(formerGroups)]);
    const isThere = (id: string) => lists.some((list) => isRecord(list) && readGroup(list[id]));
    dispatch(batchActions(...stored.flatMap(({ id }) => (isThere(id) ? [] : removeGroup(id)))));
  };
  const tidyUp = () => void removeForgotten().catch(() => {}); // the next start looks again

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
  followChildren(formerGroups, {
    onAdded(record, id) {
      takeGroup(record, id, true);
      unbindFirebaseEventHandlerForValueChanged(APP, databaseRef(groupImagesPath(id)));
    },
    onRemoved: tidyUp,
  });
  tidyUp();
};
