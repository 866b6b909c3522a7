import { picturePath } from '../paths.ts';
import { createPushKey } from '../pushKey.ts';
import type { Alarm } from '../records/alarm.ts';

// A copy of an alarm shows the same file as the original: neither may take it from the other.

type Shown = Pick<Alarm, 'id' | 'alarmPhotoUrl'>;

const encode = (path: string) => encodeURIComponent(path.slice(1));

/** The file in the storage to which an address leads, as addresses write it. */
const findFile = (address: string | null | undefined) => /\/o\/([^/?#]+)/.exec(address ?? '')?.[1];

/** The same file as `picturePath` writes it; nothing for an address that leads elsewhere. */
export function findPhotoPath(address: string | null | undefined): string | undefined {
  const file = findFile(address);
  try {
    return file && `/${decodeURIComponent(file)}`;
  } catch {
    return undefined;
  }
}

const isShownElsewhere = (file: string, alarmId: string, alarms: readonly Shown[]): boolean =>
  alarms.some(({ id, alarmPhotoUrl }) => id !== alarmId && findFile(alarmPhotoUrl) === file);

/** Whether the file behind the address is this alarm's own, and no other of `alarms` shows it. */
export function mayDeletePhoto(address: string, alarmId: string, alarms: readonly Shown[]): boolean {
  const file = findFile(address);
  // Anybody may give an alarm the id of a person or a group, whose picture lies in the same folder then.
  const ownPhotos = encode(picturePath(alarmId, 'alarmPhotoFullImage')).replace(/\.jpg$/, '');
  return file !== undefined && file.startsWith(ownPhotos) && !isShownElsewhere(file, alarmId, alarms);
}

/** Where the alarm's next photo goes. Each has a file of its own: a real project lets nobody replace one. */
export const createPhotoPath = (alarmId: string): string =>
  picturePath(alarmId, `alarmPhotoFullImage-${createPushKey()}`);
