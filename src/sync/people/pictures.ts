import { deleteObject, getDownloadURL, ref } from 'firebase/storage';
import { auth, putFile, storage } from '../../cloud/FirebaseProxy';
import { FILE_METADATA_KEYS, IMAGE_TYPES, type ENTITY_TYPES } from '../../core/constants/pictures';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { session } from '../../model/session';
import type { AsyncAction } from '../../state/store';
import { withProgress } from '../line/withProgress';

const ONE_YEAR = 'public,max-age=31536000';

export type PictureMetadata = {
  /** What the picture shows, and its id. */
  entityType: (typeof ENTITY_TYPES)[keyof typeof ENTITY_TYPES];
  uid: string;
};

/** Stores a picture and gives its address. `path`: of `picturePath`. */
export async function storePicture(
  filePath: string,
  path: string,
  metadata: PictureMetadata,
  updatedOn: number,
): Promise<string> {
  const place = ref(storage(), path);
  await putFile(place, filePath, {
    customMetadata: {
      ...metadata,
      [FILE_METADATA_KEYS.UPLOADED_BY]: auth().currentUser?.uid ?? '',
      [FILE_METADATA_KEYS.UPDATED_ON]: String(updatedOn),
      [FILE_METADATA_KEYS.IMAGE_TYPE]: IMAGE_TYPES.FULL_IMAGE,
      [FILE_METADATA_KEYS.CACHE_CONTROL]: ONE_YEAR,
    },
  });
  return getDownloadURL(place);
}

/** Whether the picture was uploaded. `context`: for the log. */
export function whileUploading(context: string, upload: () => Promise<void>): Promise<boolean> {
  const failed = () => I18n.t('errorUploadingImageToServer');
  return withProgress({ doing: I18n.t('uploadingImageToServer'), failed, context }, upload);
}

type UploadResult = { status: 'success'; downloadUrl: string } | { status: 'failure' };

export const uploadImage =
  (filePath: string, path: string, metadata: PictureMetadata): AsyncAction<Promise<UploadResult>> =>
  async () => {
    let downloadUrl = '';
    const isDone = await whileUploading('Error uploading image to server', async () => {
      downloadUrl = await storePicture(filePath, path, metadata, session.sharedNow());
    });
    return isDone ? { status: 'success', downloadUrl } : { status: 'failure' };
  };

export const deleteImage =
  (downloadUrl: string): AsyncAction<Promise<{ status: 'success' | 'failure' }>> =>
  async () => {
    try {
      await deleteObject(ref(storage(), downloadUrl));
      return { status: 'success' };
    } catch (error) {
      logError(error, 'Error deleting image from server');
      return { status: 'failure' };
    }
  };
