/** Tells the core what phone and build it runs on. The entry imports this before anything else. */
import { getRandomValues } from 'expo-crypto';
import { getCalendars, getLocales } from 'expo-localization';
import { Appearance, NativeModules, PixelRatio, Platform } from 'react-native';
import { phone } from '../../core/phone';
import { readBuildSettings } from './buildSettings';
import type { ReportModules } from '../modules';

phone.os = Platform.OS === 'ios' ? 'ios' : 'android';
phone.locales = getLocales().map((locale) => locale.languageTag);
phone.firstWeekday = (getCalendars()[0].firstWeekday ?? 1) - 1;
phone.fontScale = PixelRatio.getFontScale();
phone.dark = Appearance.getColorScheme() === 'dark';
phone.production = !__DEV__;
Object.assign(phone.build, readBuildSettings(phone.production));

const { CrashRecorderModule: recorder, AnalyticsModule: analytics } = NativeModules as Partial<ReportModules>;
phone.crashRecorder = {
  recordError: ({ name, message, stack = '' }) => recorder?.recordError(`${name}: ${message}`, stack),
  log: (text) => recorder?.log(text),
};
phone.countEvent = analytics && ((name, parameters) => analytics.logEvent(name, parameters));

// The script engine of phones has none. Ids and every call to the backend need it.
if (!('crypto' in globalThis)) {
  Object.assign(globalThis, { crypto: { getRandomValues } });
}
