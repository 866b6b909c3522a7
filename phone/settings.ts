/** What the owner of the phone can set: in its settings, or from a test with `phone.set({ ... })`. */
import { olderTimezoneNames } from '../src/model/time/timezoneNames.ts';
import type { PermissionStatus } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';
import { defaultPermissions, type PermissionName } from './permissionNames.ts';

export type RingerMode = 'normal' | 'vibrate' | 'silent';

export type Settings = {
  os: 'android' | 'ios';
  offline: boolean;
  timezone: string;
  hours24: boolean;
  dark: boolean;
  language: string;
  fontScale: number;
  ringerMode: RingerMode;
  /** Of all but alarms, which bring their own; from 0 to 1. */
  volume: number;
  permissions: Record<PermissionName, PermissionStatus>;
};

export type Change = Partial<Omit<Settings, 'permissions'>> & { permissions?: Partial<Settings['permissions']> };

export type SettingsStore = {
  readonly now: Settings;
  set(change: Change): void;
  /** Called after each change with what was changed. */
  onChange(listener: (change: Change) => void): void;
};

/** Browsers know some zones by older names than phones do. */
const mainName = (timezone: string): string => olderTimezoneNames[timezone] ?? timezone;
export const allTimezones = (): string[] => Intl.supportedValuesOf('timeZone').map(mainName);

/** `used`: somebody is signed in on this phone already and has allowed what alarms need. */
export function openSettings(memory: Memory, used: boolean): SettingsStore {
  const { timeZone, hourCycle } = new Intl.DateTimeFormat(navigator.language, { hour: 'numeric' }).resolvedOptions();
  const fresh: Settings = {
    os: 'android',
    offline: false,
    timezone: mainName(timeZone),
    hours24: hourCycle === 'h23' || hourCycle === 'h24',
    dark: matchMedia('(prefers-color-scheme: dark)').matches,
    language: navigator.language,
    fontScale: 1,
    ringerMode: 'normal',
    volume: 0.8,
    permissions: defaultPermissions(used),
  };
  const kept = memory.read<Change>('settings', {});
  let now: Settings = { ...fresh, ...kept, permissions: { ...fresh.permissions, ...kept.permissions } };
  memory.write('settings', now);
  const listeners: ((change: Change) => void)[] = [];
  return {
    get now() {
      return now;
    },
    set(change) {
      now = { ...now, ...change, permissions: { ...now.permissions, ...change.permissions } };
      memory.write('settings', now);
      for (const listener of listeners) listener(change);
    },
    onChange: (listener) => void listeners.push(listener),
  };
}

/** The time of day as the phone's owner reads it. */
export function timeOf(time: number, { language, timezone, hours24 }: Settings): string {
  const hourCycle = hours24 ? 'h23' : 'h12';
  return new Intl.DateTimeFormat(language, {
    timeZone: timezone,
    hour: 'numeric',
    minute: '2-digit',
    hourCycle,
  }).format(time);
}
