import { mayBeUploaded, showImagePicker } from '../../device/ImageUtils';
import type { Picture } from '../../platform/services';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { deleteGroupAvatar, uploadGroupAvatar } from '../../sync/people/avatars';

type Options = {
  /** There is a picture, which can also be deleted. */
  canDelete: boolean;
  /** Runs once it is done, also when it failed. */
  onDone?: () => void;
};

/** Lets any member change the picture that all see. */
export const changeGroupPicture =
  (groupId: string, { canDelete, onDone = () => {} }: Options): AsyncAction =>
  (dispatch) => {
    const upload = (picture: Picture) => {
      if (mayBeUploaded(picture)) {
        void dispatch(uploadGroupAvatar(groupId, picture.path)).then(onDone);
      }
    };
    const remove = () => void dispatch(deleteGroupAvatar(groupId)).then(onDone);
    showImagePicker(
      (picture) => void dispatch(whenOnline('cantEditGroup', () => upload(picture))),
      () => void dispatch(whenOnline('cantEditGroup', remove)),
      canDelete,
    );
  };
