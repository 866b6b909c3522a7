import { describe, expect, test } from 'vitest';
import { readAlarmActions } from './alarmActions.ts';
import { readStoredChecklist } from './checklist.ts';
import { readPush } from './push.ts';
import { parseSystemAlerts, readSystemAlert } from './systemAlert.ts';

test('answers of people whose phone wrote something else do not cost those of the others', () => {
  const done = { timestamp: 5, response: 'Done' };
  const ofBen = { one: done, two: { ...done, response: 'Perhaps' }, three: { response: 'Done' } };
  const value = {
    alarmAcknowledgements: { '2026-06-10 08:00': { ben: ofBen, cleo: 'Done' } },
    alarmStatusChanges: { one: { timestamp: 6, status: false }, two: { timestamp: 7 } },
  };
  expect(readAlarmActions(value)).toStrictEqual({
    alarmAcknowledgements: { '2026-06-10 08:00': { ben: { one: done } } },
    alarmStatusChanges: { one: { timestamp: 6, status: false } },
  });
  expect(readAlarmActions(null)).toStrictEqual({});
});

test.each([
  ['of an alarm', { type: 'alarmDeleted', alarmId: 'a', message: 'Gone' }, { alarmId: 'a', message: 'Gone' }],
  ['without a text', { type: 'alarmDeleted', alarmId: 'a' }, { alarmId: 'a', message: '' }],
  ['with an id that leads elsewhere', { type: 'alarmDeleted', alarmId: 'a/creator' }, { message: '' }],
  ['with an id that is no text', { type: 'alarmDeleted', subscriberAlarmId: ['a'] }, { message: '' }],
])('a push %s', (_, push, read) => {
  expect(readPush(push)).toStrictEqual({ type: 'alarmDeleted', ...read });
});

test.each([null, 'alarmDeleted', {}, { type: 7 }])('no push: %j', (value) => {
  expect(readPush(value)).toBeNull();
});

describe('notices', () => {
  const left = { type: 'leftGroup', data: { name: 'Family', impactedAlarms: [{ name: 'Tea' }] } };

  test.each([
    ['one', JSON.stringify(left), [left]],
    ['a list', JSON.stringify([left, left]), [left, left]],
    ['half a text', '{"type":', null],
    ['no record', 'null', null],
    ['no text', left, null],
  ])('come as a text: %s', (_, text, notices) => {
    expect(parseSystemAlerts(text)).toEqual(notices);
  });

  test.each([
    ['known', left, true],
    ['of an unknown kind', { ...left, type: 'ringtoneDeleted' }, false],
    ['of a kind that every object has', { ...left, type: 'constructor' }, false],
    ['without what its text needs', { ...left, type: 'memberLeftGroup' }, false],
    ['without data', { type: 'leftGroup' }, false],
    ['with an odd list', { ...left, data: { name: 'Family', impactedAlarms: 'Tea' } }, false],
  ])('%s', (_, notice, isUsable) => {
    expect(readSystemAlert(notice)).toBe(isUsable ? notice : null);
  });
});

test('a checklist keeps its good tasks, and shows the ticked ones unless told not to', () => {
  const items = { milk: { id: 'milk', name: 'Milk' }, tea: { name: 'Tea' } };
  expect(readStoredChecklist({ id: 'list', creator: 'anna', items })).toStrictEqual({
    id: 'list',
    creator: 'anna',
    items: { milk: { id: 'milk', name: 'Milk', order: 0, checked: false } },
    lastUpdatedAt: 0,
    showCompletedItems: true,
  });
});
