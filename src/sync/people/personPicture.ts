import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { isRecord } from '../../core/guards';
import { getObjectWithId } from '../../core/Utils';
import { userInfoFieldPath } from '../../model/paths';
import { getPictureStamp } from '../../model/pictureStamp';
import type { Stop } from '../../platform/services';
import {
  deleteConnectionAvatarImages,
  deleteContactAvatarImages,
  setConnectionAvatarImages,
  setContactAvatarImages,
} from '../../state/actions/contacts';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { followPicture, followValue } from '../line/listeners';
import { subscribeToStore } from '../line/subscribeToStore';

/** Most contacts are connections, too, and a place has one listener: it serves both. */
const followPersonPicture =
  (id: string): AsyncAction =>
  (dispatch, getState) =>
    followPicture(
      userInfoFieldPath(id, 'images'),
      {
        find: () => getObjectWithId(getState().contacts.contacts, id),
        set: (images) => dispatch(setContactAvatarImages(id, images)),
        remove: () => dispatch(deleteContactAvatarImages(id)),
      },
      {
        find: () => getObjectWithId(getState().connections.connections, id),
        set: (images) => dispatch(setConnectionAvatarImages(id, images)),
        remove: () => dispatch(deleteConnectionAvatarImages(id)),
      },
    );

/**
 * Keeps the pictures of contacts and connections in the store. The backend has a list of when each was changed; only who
 * has another one by now, or is not in the list yet, is followed until the next start.
 */
export const loadPictures = (): AsyncAction<Stop> => (dispatch, getState) => {
  const followed = new Set<string>();
  let stamps: Record<string, unknown> | undefined;
  let isAsked = false;
  const followChanged = (): void => {
    if (!stamps) {
      return;
    }
    const { contacts, connections } = getState();
    for (const { id, images } of [...contacts.contacts, ...connections.connections]) {
      if (stamps[id] !== getPictureStamp(images) && !followed.has(id)) {
        followed.add(id);
        dispatch(followPersonPicture(id));
      }
      if (stamps[id] === undefined && !isAsked) {
        isAsked = true;
        addHttpsCloudTask('followPictures', {}).catch(() => {}); // the next start asks again
      }
    }
  };
  followValue(userInfoFieldPath(getUserId(), 'pictureStamps'), (value) => {
    stamps = isRecord(value) ? value : {};
    followChanged();
  });
  return subscribeToStore(followChanged);
};
