/** The picture of a user, contact, connection or group. An empty record means no picture. */
export type AvatarImages = {
  avatarThumbnailUrl?: string;
  avatarFullImageUrl?: string;
  avatarThumbnailUpdatedOn?: number;
  avatarFullImageUpdatedOn?: number;
};
