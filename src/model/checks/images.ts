import { isOptional, isText, readForm } from '../../core/guards.ts';
import type { AvatarImages } from '../records/images.ts';
import { isTime } from './times.ts';

export const readAvatarImages = readForm<AvatarImages>({
  avatarThumbnailUrl: isOptional(isText),
  avatarFullImageUrl: isOptional(isText),
  avatarThumbnailUpdatedOn: isOptional(isTime),
  avatarFullImageUpdatedOn: isOptional(isTime),
});
