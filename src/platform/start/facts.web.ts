/** Tells the core what phone and build it runs on. The entry imports this before anything else. */
import { phone } from '../../core/phone';
import { readBuildSettings } from './buildSettings';
import { link, remote } from '../link';
import type { PhoneServices } from '../services';

const { os, locales, fontScale, dark, build } = structuredClone(link.facts);
const reports = remote<PhoneServices['crashRecorder']>('crashRecorder');

Object.assign(phone, { os, locales, fontScale, dark, production: !__DEV__ });
phone.firstWeekday = (new Intl.Locale(locales[0] ?? 'en').getWeekInfo?.().firstDay ?? 7) % 7; // not every browser knows
Object.assign(phone.build, build, readBuildSettings(phone.production));
phone.crashRecorder = {
  recordError: (error) => reports.recordError(error.message, error.stack ?? ''),
  log: (text) => reports.log(text),
};
