import { isNumber, isOptional, isText, readForm } from '../../core/guards.ts';
import type { AvatarImages } from '../records/images.ts';

export const readAvatarImages = readForm<AvatarImages>({
  avatarThumbnailUrl: isOptional(isText),
  avatarFullImageUrl: isOptional(isText),
  avatarThumbnailUpdatedOn: isOptional(isNumber),
  avatarFullImageUpdatedOn: isOptional(isNumber),
});
