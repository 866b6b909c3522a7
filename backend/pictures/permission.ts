/** Who may change which picture. `storage.rules` says the same for a real project, as far as it can. */
import { childOf, getAt, split, type Value } from '../database/tree.ts';
import type { Given } from './store.ts';

export const LARGEST_PICTURE = 10 * 1024 * 1024;

export const isPicture = ({ contentType }: Given): boolean =>
  /^image\/(jpeg|png|webp|gif|heic|heif)$/.test(contentType);

/**
 * Pictures lie under images/OWNER/FILE, where the owner is a user, a group or an alarm. `uploader`: of the picture
 * that is there now. The photo of a new alarm comes before the alarm itself. Whoever makes a group or an alarm names its
 * id, which may be that of something else.
 */
export function mayChange(root: Value, uid: string, name: string, uploader: string | undefined): boolean {
  const [folder, owner, file, ...more] = split(name);
  if (folder !== 'images' || !owner || !file || more.length > 0) return false;
  if (owner === uid) return true;
  if (getAt(root, ['users', owner]) !== null) return false;
  if (!/^alarmPhotoFullImage(-[\w-]+)?\.jpg$/.test(file))
    return getAt(root, ['userInfos', uid, 'groups', owner]) !== null;
  const alarm = getAt(root, ['alarms', owner]);
  return alarm === null ? (uploader ?? uid) === uid : childOf(alarm, 'creator') === uid;
}
