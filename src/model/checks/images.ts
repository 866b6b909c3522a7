import { hasForm, isNumber, isOptional, isText } from '../../core/guards.ts';
import type { AvatarImages } from '../records/images.ts';

export const isAvatarImages = hasForm<AvatarImages>({
  avatarThumbnailUrl: isOptional(isText),
  avatarFullImageUrl: isOptional(isText),
  avatarThumbnailUpdatedOn: isOptional(isNumber),
  avatarFullImageUpdatedOn: isOptional(isNumber),
});
