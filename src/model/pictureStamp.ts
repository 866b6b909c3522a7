import type { AvatarImages } from './records/images.ts';

/** Another number after each change, by which phones know whether they have somebody's picture: 0 without one. */
export const getPictureStamp = ({ avatarFullImageUpdatedOn = 0, avatarThumbnailUpdatedOn = 0 }: AvatarImages = {}) =>
  avatarFullImageUpdatedOn + avatarThumbnailUpdatedOn;
