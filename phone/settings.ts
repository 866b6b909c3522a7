/** What the owner of the phone can set: in its settings, or from a test with `phone.set({ ... })`. */
import { countHours } from '../src/model/time/clocks.ts';
import { getMainName, getOwnTimezone } from '../src/model/time/ownTimezone.ts';
import { isTimezone } from '../src/model/time/zones.ts';
import type { PermissionStatus } from '../src/platform/services.ts';
import type { Memory } from './memory.ts';
import { defaultPermissions, type PermissionName } from './services/permissionNames.ts';

export type RingerMode = 'normal' | 'vibrate' | 'silent';

type System = {
  os: 'android' | 'ios';
  maker: string;
  model: string;
  /** Android's API level, or the version of iOS. */
  systemVersion: number;
};

export type Settings = System & {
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

export const allTimezones = (): string[] => Intl.supportedValuesOf('timeZone').map(getMainName);

const usual: Record<System['os'], System> = {
  android: { os: 'android', maker: 'Browser', model: 'Phone', systemVersion: 34 },
  ios: { os: 'ios', maker: 'Apple', model: 'iPhone', systemVersion: 18 },
};
/** No other maker has iOS, and its versions count differently. */
const withSystem = (change: Change): Change => (change.os ? { ...usual[change.os], ...change } : change);

const merge = <Some extends Change>(settings: Some, change: Change): Some => ({
  ...settings,
  ...change,
  permissions: { ...settings.permissions, ...change.permissions },
});

/** `used`: somebody is signed in on this phone already and has allowed what alarms need. */
export function openSettings(memory: Memory, used: boolean): SettingsStore {
  const { timeZone, hourCycle } = new Intl.DateTimeFormat(navigator.language, { hour: 'numeric' }).resolvedOptions();
  const fresh: Settings = {
    ...usual.android,
    offline: false,
    timezone: getOwnTimezone(timeZone, new Date()),
    hours24: hourCycle === 'h23' || hourCycle === 'h24',
    dark: matchMedia('(prefers-color-scheme: dark)').matches,
    language: navigator.language,
    fontScale: 1,
    ringerMode: 'normal',
    volume: 0.8,
    permissions: defaultPermissions(used),
  };
  /** Only what was changed here: all else follows the browser. */
  let changed = withSystem(memory.read<Change>('settings', {}));
  if (changed.timezone && !isTimezone(changed.timezone)) delete changed.timezone; // it would stop the phone at each start
  let now = merge(fresh, changed);
  const listeners: ((change: Change) => void)[] = [];
  return {
    get now() {
      return now;
    },
    set(choice) {
      const change = withSystem(choice);
      now = merge(now, change);
      changed = merge(changed, change);
      memory.write('settings', changed);
      for (const listener of listeners) listener(change);
    },
    onChange: (listener) => void listeners.push(listener),
  };
}

/** The time of day as the phone's owner reads it. */
export function timeOf(time: number, { language, timezone, hours24 }: Settings): string {
  return new Intl.DateTimeFormat(language, {
    timeZone: timezone,
    hour: 'numeric',
    minute: '2-digit',
    ...countHours(language, !hours24),
  }).format(time);
}
