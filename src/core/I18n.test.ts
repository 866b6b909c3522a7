import { afterEach, describe, expect, test } from 'vitest';
import { en } from '../i18n/en.ts';
import { languages } from '../i18n/languages.ts';
import { NotificationKeys } from './constants/notification.ts';
import { addTranslation, getText, I18n, loadTranslation } from './I18n.ts';
import { phone } from './phone.ts';
import { getPushText } from './texts/pushText.ts';

// Languages that do not exist, so that other tests in this process keep theirs
addTranslation('xa', { done: 'Hecho', numAlarms: { zero: 'Nada', one: 'Una', other: '{{count}} alarmas' } });
addTranslation('xb-BR', { done: 'Feito' });

describe('the language', () => {
  const locales = phone.locales;
  afterEach(() => {
    phone.locales = locales;
  });

  test.each([
    { phone: ['xb-BR'], locale: 'xb-BR', done: 'Feito' },
    { phone: ['xb-AO', 'xb-BR'], locale: 'xb-AO', done: 'Done' },
    { phone: ['xa-419'], locale: 'xa-419', done: 'Hecho' },
    { phone: ['xa-Latn-MX'], locale: 'xa-Latn-MX', done: 'Hecho' },
    { phone: ['zh-CN', 'xa'], locale: 'zh-CN', done: 'Done' },
    { phone: [], locale: 'en', done: 'Done' },
  ])('of a phone that prefers $phone is $locale', ({ phone: preferred, locale, done }) => {
    phone.locales = preferred;
    expect(I18n.currentLocale()).toBe(locale);
    expect(I18n.t('done')).toBe(done);
  });

  test.each([
    [['es-MX'], 'es'],
    [['pt-PT'], 'pt-PT'],
    [['pt-BR', 'en-US'], 'pt-BR'],
    [['pt-AO'], 'en'],
    [['pt'], 'en'],
    [['ru-BY'], 'ru'],
    [['sv-SE', 'ru-RU'], 'en'],
    [['zh-CN'], 'en'],
    [['en-GB'], 'en'],
    [[], 'en'],
  ])('of the texts on a phone that prefers %s is %s', async (preferred, language) => {
    phone.locales = preferred;
    await loadTranslation(I18n.currentLocale());
    expect(I18n.textLanguage()).toBe(language);
    const table = language === 'en' ? en : await languages[language]?.();
    expect(I18n.t('alarms')).toBe(table?.alarms ?? en.alarms);
  });

  test('falls back to English key by key', () => {
    phone.locales = ['xa-US'];
    expect(I18n.t('numAlarms', { count: 2 })).toBe('2 alarmas');
    expect(I18n.t('showingAlarmsForDate', { date: '1.2.' })).toBe('Showing alarms for 1.2.');
  });
});

describe('a text', () => {
  test.each([
    ['numAlarms', { count: 0 }, 'No alarms'],
    ['numAlarms', { count: 1 }, '1 alarm'],
    ['numAlarms', { count: 7 }, '7 alarms'],
    ['enabledAlarmsCount', { count: 0 }, '0 alarms enabled.'],
    ['hoursString', { count: 0 }, ''],
    ['quickAlarmName', { count: 2, hours: 1, minutes: 30 }, '1 hour 30 min reminder'],
    ['quickAlarmName', { count: 0, minutes: 45 }, '45 min reminder'],
    ['ownAlarmOccurrenceDone', { count: 1, timeString: '8:00', dateString: 'May 1' }, 'Marked done at 8:00 on May 1'],
    ['ownAlarmOccurrenceDone', { count: 5, timeString: '8:00', dateString: 'May 1' }, 'Marked done at 8:00 on May 1'],
    ['numAlarms', {}, ' alarms'],
    ['nPeopleFollowingAlarm', { count: 3, link: 'https://x' }, '3 people are following this alarm.'],
    ['welcomeUser', { name: '{{name}} $& $1' }, 'Welcome {{name}} $& $1'],
    ['noSuchKey', { count: 1 }, 'noSuchKey'],
    ['constructor', {}, 'constructor'],
  ])('%s with %j', (key, values, text) => {
    expect(getText('en-GB', key, values)).toBe(text);
  });

  test('fills a name wherever it stands', () => {
    const text = I18n.t('changeGroupMemberStateText', { count: 1, memberName: 'Ben', groupName: 'Choir' });
    expect(text.match(/Ben/g)).toHaveLength(2);
    expect(text).not.toContain('{{');
  });

  test('is checked by the compiler', () => {
    const variant = 'Ios' as 'Android' | 'Ios';
    expect(I18n.t(`alarmDuration${variant}`, { durationString: '1 hour' })).toContain('1 hour');
    // @ts-expect-error a key that does not exist
    I18n.t('noSuchKey');
    // @ts-expect-error no name to welcome
    I18n.t('welcomeUser');
    // @ts-expect-error another value than the text asks for
    I18n.t('welcomeUser', { username: 'Anna' });
    // @ts-expect-error no count to choose the form by
    I18n.t('numAlarms');
  });
});

test('every notification key has a text, and only pushes are worded by the backend', () => {
  expect(Object.keys(NotificationKeys).filter((key) => !Object.hasOwn(en, key))).toEqual([]);
  const data = { type: 'backupResponded', participantName: 'Ben', alarmName: 'Run' };
  expect(getPushText('xx-DE', 'ParticipantAlarmAcceptedNotification', data)).toBe('Ben accepted "Run".');
  expect(getPushText('xx-DE', 'welcomeUser', data)).toBeUndefined();
});
