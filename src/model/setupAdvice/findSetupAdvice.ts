import { getText } from '../../core/I18n.ts';
import { phone } from '../../core/phone.ts';
import type { TextKey } from '../../i18n/en.ts';
import type { SetupAdvice } from '../records/user.ts';
import { applyFilters, type DeviceFilter } from './deviceFilter.ts';
import { androidEntries, iosEntries } from './entries.ts';

export type Device = {
  os: 'android' | 'ios';
  manufacturer: string;
  model: string;
  /** Of Android, or the version of iOS. */
  apiLevel: number;
};

/** What the phone's owner should change so that alarms ring, in the language of `locale`. Most phones need nothing. */
export function findSetupAdvice(device: Device, locale: string): SetupAdvice | undefined {
  const [maker, model] = [device.manufacturer.toLowerCase(), device.model.toLowerCase()];
  const entries = device.os === 'ios' ? iosEntries : androidEntries.filter(({ makers }) => makers.includes(maker));
  const fits = (filter: DeviceFilter): boolean => applyFilters(filter, model, device.apiLevel);
  const found = entries.find(({ includes, excludes = {} }) => (includes ? fits(includes) : !fits(excludes)));
  if (!found) {
    return undefined;
  }
  const { title = 'yourAlarmsMayNotRing', instructions, buttons } = found;
  const t = (key: TextKey): string => getText(locale, key, { website: phone.build.website });
  const translated = buttons?.map((button) => ({ ...button, buttonName: t(button.buttonName) }));
  return { title: t(title), instructions: t(instructions), ...(translated && { actions: { buttons: translated } }) };
}
