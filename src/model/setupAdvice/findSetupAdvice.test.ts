import { expect, test } from 'vitest';
import { addTranslation, getText } from '../../core/I18n.ts';
import { phone } from '../../core/phone.ts';
import type { TextKey } from '../../i18n/en.ts';
import { findSetupAdvice } from './findSetupAdvice.ts';

test.each<[maker: string, model: string, apiLevel: number, instructions: TextKey | undefined, buttons: string[]]>([
  ['Xiaomi', 'Redmi 9', 29, 'xiaomiSetupInstructions', ['Enable Autostart']],
  ['Xiaomi', 'Mi A2 Lite', 29, undefined, []],
  ['Xiaomi Communications', 'Redmi 9', 29, undefined, []], // the maker's whole name counts
  ['OPPO', 'A5', 27, 'oppo8AndLowerSetupInstructions', ['Enable Autostart']],
  ['OPPO', 'A5', 28, 'oppoSetupInstructions', ['Enable Autostart']],
  ['vivo', 'Y20', 27, 'vivo8AndLowerSetupInstructions', ['Enable Autostart', 'Battery Usage']],
  ['vivo', 'Y20', 31, 'vivoSetupInstructions', ['Enable Autostart', 'Battery Usage']],
  ['HUAWEI', 'P9', 25, 'huawei7AndLowerAdditionalSetupInstructions', ['Protected Apps']],
  ['HUAWEI', 'P9', 26, 'huaweiAdditionalSetupInstructions', ['Manage App Launch']],
  ['Meizu', 'M6', 25, 'meizuSetupInstructions', []],
  ['TECNO MOBILE LIMITED', 'KC8', 29, 'tecnoSetupInstructions', []],
  ['INFINIX', 'X650', 29, 'infinixSetupInstructions', []],
  ['asus', 'ASUS_X00TD', 28, 'asusSetupInstructions', ['Enable Autostart']],
  ['asus', 'Nexus 7', 23, undefined, []],
  ['HMD Global', 'Nokia 7', 27, 'nokia8AndLowerAdditionalSetupInstructions', ['Enable Autostart']],
  ['hmd global', 'Nokia 7', 28, 'nokiaAdditionalSetupInstructions', ['Restricted Apps']],
  ['samsung', 'SM-A515F', 23, undefined, []],
  ['samsung', 'SM-A515F', 26, 'samsungAdditionalSetupInstructions', ['Unmonitored Apps']],
  ['samsung', 'SM-A515F', 28, undefined, []],
  ['samsung', 'SM-A515F', 29, undefined, []],
  ['samsung', 'SM-A515F', 30, 'samsungAdditionalSetupInstructionsAndroid11AndAbove', []],
  ['LENOVO', 'K8', 26, 'lenovoSetupInstructions', []],
  ['Google', 'Pixel 7', 34, undefined, []],
])('advice for a %s %s with API level %i', (manufacturer, model, apiLevel, instructions, buttons) => {
  const advice = findSetupAdvice({ os: 'android', manufacturer, model, apiLevel }, 'en');
  const { website } = phone.build;
  expect(advice?.instructions).toBe(instructions && getText('en', instructions, { website }));
  expect(advice?.actions?.buttons.map(({ buttonName }) => buttonName) ?? []).toEqual(buttons);
});

test('advice speaks the language of the phone', () => {
  addTranslation('xc', { setBannerStyle: 'Bannière', openSettings: 'Ouvrir' });
  const ofPhone = (apiLevel: number) =>
    findSetupAdvice({ os: 'ios', manufacturer: 'Apple', model: 'iPhone', apiLevel }, 'xc-CH');
  expect(ofPhone(15)).toMatchObject({ title: 'Bannière', actions: { buttons: [{ buttonName: 'Ouvrir' }] } });
  expect(ofPhone(15)?.instructions).toMatch(/ios-15$/);
  expect(ofPhone(16)?.instructions).toMatch(/ios$/);
});
