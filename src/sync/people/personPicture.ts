import { getObjectWithId } from '../../core/Utils';
import { userInfoFieldPath } from '../../model/paths';
import {
  deleteConnectionAvatarImages,
  deleteContactAvatarImages,
  setConnectionAvatarImages,
  setContactAvatarImages,
} from '../../state/actions/contacts';
import type { AsyncAction } from '../../state/store';
import { followPicture } from '../line/listeners';

/** Most contacts are connections, too, and a place has one listener: it serves both. */
export const followPersonPicture =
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
