import type { PermissionStatus } from '../../src/platform/services.ts';

/** What the app may ask for while it runs, and how the question ends: "Allow Quorel to ...?" */
export const askable = {
  POST_NOTIFICATIONS: 'send you notifications',
  CRITICAL_ALERTS: 'send you critical alerts',
  READ_CONTACTS: 'access your contacts',
  CAMERA: 'take pictures',
  READ_MEDIA_IMAGES: 'access photos on this device',
  READ_MEDIA_AUDIO: 'access music on this device',
  READ_EXTERNAL_STORAGE: 'access files on this device',
  RECEIVE_SMS: 'view text messages',
  READ_CALENDAR: 'access your calendar',
  WRITE_CALENDAR: 'change your calendar',
} as const;

/** What belongs to the phone's settings, to which the app can lead. */
export const special = {
  EXACT_ALARMS: 'ring alarms at the exact time',
  FULL_SCREEN: 'show alarms on the full screen',
  POP_UPS: 'show alarms as pop-ups',
  LOCK_SCREEN: 'show alarms on the lock screen',
  NO_BATTERY_OPTIMIZATION: 'always run in the background',
  DRAW_OVER_APPS: 'display over other apps',
  DO_NOT_DISTURB: 'ring during Do Not Disturb',
  BACKGROUND_REFRESH: 'refresh itself in the background',
} as const;

type AskableName = keyof typeof askable;
export type PermissionName = AskableName | keyof typeof special;

export const permissionNames = Object.keys({ ...special, ...askable }) as PermissionName[];

/** The same permissions under the names that iOS gives them. */
const iosNames: Record<string, AskableName> = {
  contacts: 'READ_CONTACTS',
  camera: 'CAMERA',
  photoLibrary: 'READ_MEDIA_IMAGES',
  mediaLibrary: 'READ_MEDIA_AUDIO',
  calendars: 'READ_CALENDAR',
};

const onlyIos: PermissionName[] = ['CRITICAL_ALERTS', 'BACKGROUND_REFRESH', 'READ_MEDIA_IMAGES'];
const onIos: PermissionName[] = ['POST_NOTIFICATIONS', ...onlyIos, ...Object.values(iosNames)];

/** Whether there is such a thing to allow on that phone. */
export const isKnownTo = (os: 'android' | 'ios', name: PermissionName): boolean =>
  os === 'ios' ? onIos.includes(name) : !onlyIos.includes(name);

export function askableName(permission: string): AskableName | undefined {
  return iosNames[permission] ?? (Object.keys(askable) as AskableName[]).find((name) => name === permission);
}

export function defaultPermissions(used: boolean): Record<PermissionName, PermissionStatus> {
  const allowedAtOnce: PermissionName[] = [
    'EXACT_ALARMS',
    'FULL_SCREEN',
    'POP_UPS',
    'LOCK_SCREEN',
    'BACKGROUND_REFRESH',
  ];
  const allowedWithUse: PermissionName[] = ['POST_NOTIFICATIONS', 'CRITICAL_ALERTS', 'NO_BATTERY_OPTIMIZATION'];
  const allowed = used ? [...allowedAtOnce, ...allowedWithUse] : allowedAtOnce;
  const statuses = permissionNames.map((name) => [name, allowed.includes(name) ? 'granted' : 'denied']);
  return Object.fromEntries(statuses) as Record<PermissionName, PermissionStatus>;
}
