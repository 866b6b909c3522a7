import { remove, update } from 'firebase/database';
import { deleteObject, ref } from 'firebase/storage';
import { databaseRef } from '../../cloud/database';
import { logEvent, storage } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { ENTITY_TYPES } from '../../core/constants/pictures';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { getObjectWithId } from '../../core/Utils';
import { groupImagesPath, picturePath, userInfoFieldPath, type PictureName } from '../../model/paths';
import type { AvatarImages } from '../../model/records/images';
import { session } from '../../model/session';
import type { SliceAction } from '../../state/Action';
import { deleteGroupAvatarImages, updateGroupAvatarImages } from '../../state/actions/groups';
import { deleteUserAvatarImages, setUserAvatarImages } from '../../state/actions/userInfo';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { showWhile } from '../line/withProgress';
import { storePicture, whileUploading } from './pictures';

/** Where the picture of a user or a group is kept, beside the file itself. */
type AvatarOwner = {
  kind: typeof ENTITY_TYPES.USER | typeof ENTITY_TYPES.GROUP;
  id: string;
  path: string;
  find(state: RootState): AvatarImages | undefined;
  store(images: AvatarImages): SliceAction;
  clear(): SliceAction;
};

const user = (uid: string): AvatarOwner => ({
  kind: ENTITY_TYPES.USER,
  id: uid,
  path: userInfoFieldPath(uid, 'images'),
  find: ({ userInfo }) => userInfo.images,
  store: setUserAvatarImages,
  clear: deleteUserAvatarImages,
});

const group = (groupId: string): AvatarOwner => ({
  kind: ENTITY_TYPES.GROUP,
  id: groupId,
  path: groupImagesPath(groupId),
  find: ({ groups }) => getObjectWithId(groups.groups, groupId)?.images,
  store: (images) => updateGroupAvatarImages(groupId, images),
  clear: () => deleteGroupAvatarImages(groupId),
});

/** The backend makes the thumbnail later; until then the full picture stands in for it. */
const uploadAvatar =
  ({ kind, id, path, find, store }: AvatarOwner, filePath: string): AsyncAction<Promise<boolean>> =>
  (dispatch, getState) => {
    const now = session.sharedNow();
    const findThumbnail = () => find(getState())?.avatarThumbnailUrl;
    const earlier = findThumbnail();
    return whileUploading(`Error uploading ${kind} avatar to server`, async () => {
      const place = picturePath(id, 'avatarFullImage');
      const address = await storePicture(filePath, place, { entityType: kind, uid: id }, now);
      const full = { avatarFullImageUrl: address, avatarFullImageUpdatedOn: now };
      update(databaseRef(path), full).catch(() => {}); // the store hears of it at once
      if ([undefined, earlier].includes(findThumbnail())) {
        dispatch(store({ ...full, avatarThumbnailUrl: address, avatarThumbnailUpdatedOn: now }));
      }
      void logEvent(UserAnalyticsEvents.UPLOAD_NEW_PROFILE_IMAGE, { [UserAnalyticsEventParameters.ENTRY_POINT]: kind });
    });
  };

/** The owner loses the picture even if its files cannot be deleted. */
const deleteAvatar =
  ({ kind, id, path, clear }: AvatarOwner): AsyncAction<Promise<void>> =>
  (dispatch) =>
    showWhile(I18n.t('deletingImageFromServer'), async () => {
      const deleteFile = (name: PictureName) => deleteObject(ref(storage(), picturePath(id, name)));
      try {
        await Promise.all([deleteFile('avatarFullImage'), deleteFile('avatarThumbnail')]);
      } catch (error) {
        logError(error, `Error deleting avatar image from server for ${kind}: ${id}`);
      }
      remove(databaseRef(path)).catch(() => {});
      dispatch(clear());
    });

export const uploadUserAvatar = (uid: string, filePath: string) => uploadAvatar(user(uid), filePath);
export const deleteUserAvatar = (uid: string) => deleteAvatar(user(uid));
export const uploadGroupAvatar = (groupId: string, filePath: string) => uploadAvatar(group(groupId), filePath);
export const deleteGroupAvatar = (groupId: string) => deleteAvatar(group(groupId));
