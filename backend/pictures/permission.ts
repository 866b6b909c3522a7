/** Who may change which picture. `storage.rules` says the same for a real project, as far as it can. */
import { childOf, getAt, split, type Value } from '../database/tree.ts';
import type { Given } from './store.ts';

export const LARGEST_PICTURE = 10 * 1024 * 1024;

export const isPicture = ({ contentType }: Given): boolean =>
  /^image\/(jpeg|png|webp|gif|heic|heif)$/.test(contentType);

/**
 * Pictures lie under images/OWNER/FILE, where the owner is a user, a group or an alarm. `uploader`: of the picture
 * that is there now. The photo of a new alarm comes before the alarm itself.
 */
export function mayChange(root: Value, uid: string, name: string, uploader: string | undefined): boolean {
  const [folder, owner, file, ...more] = split(name);
  if (folder !== 'images' || !owner || !file || more.length > 0) return false;
  if (owner === uid) return true;
  if (getAt(root, ['userInfos', uid, 'groups', owner]) !== null) return true;
  const alarm = getAt(root, ['alarms', owner]);
  if (alarm !== null) return childOf(alarm, 'creator') === uid;
  const isUser = getAt(root, ['users', owner]) !== null;
  return !isUser && /^alarmPhotoFullImage(-[\w-]+)?\.jpg$/.test(file) && (uploader ?? uid) === uid;
}
