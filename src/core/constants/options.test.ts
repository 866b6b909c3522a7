import { afterEach, expect, test, vi } from 'vitest';

afterEach(() => {
  vi.resetModules();
});

test('labels and permissions are those of the phone at the start', async () => {
  vi.resetModules();
  const { phone } = await import('../phone.ts');
  const { addTranslation } = await import('../I18n.ts');
  Object.assign(phone, { os: 'ios', locales: ['es-MX'] });
  addTranslation('es', { onceOnly: 'Una vez', iosChangeAppLanguageInstruction1: 'Abre los ajustes' });

  const { ONE_TIME_ALARM_STRING } = await import('./alarm.ts');
  const { CHANGE_APP_LANGUAGE_INSTRUCTIONS, Permissions, RecipientAlarmIntervals } = await import('./options.ts');
  phone.locales = ['en-US'];

  expect(ONE_TIME_ALARM_STRING).toBe('Una vez');
  expect(CHANGE_APP_LANGUAGE_INSTRUCTIONS[0]).toBe('Abre los ajustes');
  expect(Permissions).toMatchObject({ CALENDAR: 'calendars', RECEIVE_SMS: '' });
  expect(RecipientAlarmIntervals['2hr']).toEqual({
    label: '2 hours after',
    value: 7_200_000,
    alarmDetailsDisplayString: '2 hours after buddy',
  });
});
