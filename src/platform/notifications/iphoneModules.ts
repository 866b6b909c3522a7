import { getCalendars } from 'expo-localization';
import { Linking, NativeModules } from 'react-native';
import type { DeviceState, Modules } from '../modules';
import { findPhoneBookChange } from '../records/phoneBookChange';

const native = NativeModules as Partial<Modules>;

/** What Expo knows of an iPhone. */
const deviceState: Partial<DeviceState> = {
  getTimezone: async () => getCalendars()[0]?.timeZone ?? Intl.DateTimeFormat().resolvedOptions().timeZone,
  is24HourFormat: async () => getCalendars()[0]?.uses24hourClock === true,
  getContactsDelta: async (before, now) => findPhoneBookChange(before, now),
  async openAppSettings() {
    await Linking.openSettings();
    return true;
  },
  async openNotificationSettings() {
    await Linking.openURL('app-settings:notifications');
    return true;
  },
};

/** A function that the native layer lacks fails when it is called, and nothing before that. */
const find = <Name extends keyof Modules>(name: Name, known: Partial<Modules[Name]> = {}): Modules[Name] =>
  new Proxy(known, {
    get: (_, operation) =>
      Reflect.get(native[name] ?? {}, operation) ??
      Reflect.get(known, operation) ??
      (() => Promise.reject(new Error(`This iPhone has no ${name}.${String(operation)}.`))),
  }) as Modules[Name];

/** All others are Android's. */
export const iphoneModules = {
  DeviceState: find('DeviceState', deviceState),
  AudioManager: find('AudioManager'),
  ShortcutModule: find('ShortcutModule'),
  CriticalAlertModule: find('CriticalAlertModule'),
} as Modules;
