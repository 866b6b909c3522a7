import { afterEach, expect, test } from 'vitest';
import { getColorTheme } from './colorThemes.ts';
import { ALARM_CATEGORY_COLORS } from './constants/alarm.ts';
import { GlobalConfig } from './GlobalConfig.ts';

const { colorScheme } = GlobalConfig;
afterEach(() => {
  GlobalConfig.colorScheme = colorScheme;
});

test('the palette follows the scheme given, else the one in force', () => {
  expect(getColorTheme('autoLight')).toBe(getColorTheme('light'));
  expect(getColorTheme('autoDark')).toBe(getColorTheme('dark'));
  GlobalConfig.colorScheme = 'autoDark';
  expect(getColorTheme()).toBe(getColorTheme('dark'));
  expect(getColorTheme().screenBackgroundColor).toBe('black');
  expect(getColorTheme('light').screenBackgroundColor).toBe('white');
});

test.each(['light', 'dark'] as const)('the %s palette has every colour that a category can take', (scheme) => {
  const ids = getColorTheme(scheme).alarmCategoryColors.map(({ id }) => id);
  expect(ids).toEqual(expect.arrayContaining([...ALARM_CATEGORY_COLORS, 'bloodOrange', 'uncategorized']));
});
