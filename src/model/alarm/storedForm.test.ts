import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { defaultAlarmRingtone } from '../../core/sounds.ts';
import { session } from '../session.ts';
import { createTestAlarm, createTestParticipant } from '../testing/alarms.ts';
import { setWorld } from '../testing/world.ts';
import { getDefaultRingerSettings } from './ringerSettings.ts';
import { createAlarm, createAlarmObject, createBackupGroupFromGroupObject } from './storedForm.ts';

beforeEach(() => setWorld('2026-06-10T09:00+02:00'));
afterEach(() => vi.restoreAllMocks());

const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept' });
const cleo = createTestParticipant('cleo', { order: 2, state: 'inactive' });
const family = { id: 'family', name: 'Family', members: [ben, cleo] };

describe('the stored form', () => {
  test.each([
    ['without participants', createTestAlarm()],
    ['with contacts', createTestAlarm({ backupContacts: [ben, cleo] })],
    ['with a group', createTestAlarm({ type: 'Group', backupGroup: family })],
    ['with a buddy', createTestAlarm({ type: 'Recipient', recipientAlarmInterval: '15mins', recipient: ben })],
  ])('of an alarm %s gives the same alarm back', (_, alarm) => {
    expect(createAlarm(createAlarmObject(alarm))).toEqual(alarm);
  });

  test('with a zone newer than those of this phone rings by its offset', () => {
    const given = { creatorTimezone: 'Europe/Atlantis', creatorTimezoneOffset: 180 };
    const alarm = createAlarm(createAlarmObject(createTestAlarm(given)));
    expect(alarm?.creatorTimezone).toBe('Etc/GMT+3');
  });

  test('leaves out what belongs to this phone alone', () => {
    const stored = createAlarmObject({
      ...createTestAlarm({ backupContacts: [ben] }),
      persistedOnline: false,
      alarmCategory: 'myAlarm',
      responseStatus: 'Accept',
      order: 1,
      state: 'active',
      blocked: false,
      lastExpiredAt: 1,
      lastSeenAt: 1,
    });
    expect(stored).toEqual(createAlarmObject(createTestAlarm({ backupContacts: [ben] })));
    expect(Object.keys(stored)).not.toContain('persistedOnline');
  });

  test("carries the signed-in user's own entry to the alarm", () => {
    const stored = createAlarmObject(createTestAlarm({ backupContacts: [createTestParticipant('ben')] }));
    expect(createAlarm(stored)).not.toHaveProperty('order');
    setWorld('2026-06-10T09:00+02:00', 'ben');
    expect(createAlarm(stored)).toMatchObject({ order: 0, state: 'active', blocked: false });
  });
});

describe('what comes from the database', () => {
  test.each(['id', 'name', 'status', 'date', 'repeatType', 'repeat'])('gives no alarm without its %s', (field) => {
    expect(createAlarm({ ...createAlarmObject(createTestAlarm()), [field]: null })).toBeUndefined();
  });

  test.each([null, undefined, 'text', 7, [], { date: 'soon' }])('gives no alarm when it is %j', (record) => {
    expect(createAlarm(record)).toBeUndefined();
  });

  test.each([
    ['endDate', 'soon'],
    ['endDate', 1e300],
    ['creatorTimezone', 7],
    ['creatorTimezoneOffset', 1e300],
    ['cascadingAlarmInterval', '7mins'],
    ['preReminderDuration', 'none'],
    ['ringerSettings', 'loud'],
    ['link', { subscribers: 7 }],
    ['alarmPhotoUrl', {}],
  ])('gives an alarm without its %s when that is %j: it must still ring', (field, value) => {
    const stored = createAlarmObject(createTestAlarm());
    const alarm = createAlarm({ ...stored, [field]: value });
    expect(alarm).toEqual(createAlarm({ ...stored, [field]: undefined }));
    expect(alarm).toMatchObject({ id: 'alarm-1', status: true });
  });

  test.each([
    ['id', 'a/b'],
    ['date', 1e300],
    ['repeatType', 'fullMoon'],
    ['creator', 'users/anna'],
  ])('gives no alarm whose %s is %j', (field, value) => {
    expect(createAlarm({ ...createAlarmObject(createTestAlarm()), [field]: value })).toBeUndefined();
  });

  test('keeps what can be read of participants and ringer settings', () => {
    const stored = createAlarmObject(createTestAlarm());
    const contacts = { ben: { id: 'ben', order: 'first', responseStatus: 'Accept', ringerSettings: { volume: 5 } } };
    const ringerSettings = { volume: 30, alarmRingtone: 'summer_soft' };
    expect(createAlarm({ ...stored, backups: { contacts }, ringerSettings })).toMatchObject({
      backupContacts: [
        { id: 'ben', name: '', mobileNumber: '', responseStatus: 'Accept', ringerSettings: { volume: 5 } },
      ],
      ringerSettings: { ...getDefaultRingerSettings(), volume: 30 },
    });
  });

  test('leaves out what the database would not take back', () => {
    const more = { more: 1 };
    const ringerSettings = { ...getDefaultRingerSettings(), alarmRingtone: defaultAlarmRingtone };
    const images = { avatarThumbnailUrl: 'x' };
    const parentLink = { url: 'x', alarmId: 'a', creatorName: 'x', creatorId: 'b' };
    const enterpriseAlertIncident = { enterpriseAccountId: 'x', alertId: 'x', incidentId: 'x' };
    const alarm = createTestAlarm({
      ringerSettings,
      parentLink,
      enterpriseAlertIncident,
      recipient: { ...ben, images },
    });
    const record = {
      ...createAlarmObject(alarm),
      ringerSettings: { ...ringerSettings, ...more, alarmRingtone: { ...defaultAlarmRingtone, ...more } },
      parentLink: { ...parentLink, ...more },
      enterpriseAlertIncident: { ...enterpriseAlertIncident, ...more },
      recipient: { ...ben, ...more, images: { ...images, ...more } },
    };
    expect(createAlarm(record)).toEqual(createAlarm(createAlarmObject(alarm)));
  });

  test('leaves out what would move a ring out of the calendar', () => {
    const entry = { id: 'anna', name: 'Anna', mobileNumber: '' };
    const far = { order: 1e12, lastSnoozeFor: 1e300, preReminderDuration: 1e300 };
    const record = {
      ...createAlarmObject(createTestAlarm()),
      preReminderDuration: 1e300,
      lastSnoozeByCreatorFor: 1e300,
    };
    const alarm = createAlarm({ ...record, backups: { contacts: { anna: { ...entry, ...far } } } });
    expect(alarm?.backupContacts).toEqual([entry]);
    expect([alarm?.preReminderDuration, alarm?.lastSnoozeByCreatorFor]).toEqual([undefined, undefined]);
  });

  test('counts contacts before a group, and nobody without an id', () => {
    const logEvent = vi.spyOn(session, 'logEvent');
    const stored = createAlarmObject(createTestAlarm());
    const group = { family: { name: 'Family', members: { cleo } } };
    const alarm = createAlarm({ ...stored, backups: { contacts: { ben, nobody: { ...cleo, id: '' } }, group } });
    expect(alarm).toMatchObject({ backupGroup: null, backupContacts: [ben] });
    expect(logEvent.mock.calls).toEqual([['invalidContactParticipant']]);
  });

  test('gives active members alone when asked to', () => {
    const members = { ben, cleo };
    expect(createBackupGroupFromGroupObject({ family: { name: 'Family', members } }, true)?.members).toEqual([ben]);
  });
});
