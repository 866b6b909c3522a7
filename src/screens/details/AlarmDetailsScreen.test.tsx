import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import type { OccurrenceResponse } from '../../model/records/alarmActions';
import type { Contact } from '../../model/records/people';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { addAlarmAcknowledgementAction } from '../../state/actions/alarmActions';
import { removeLocalAlarm, updateAlarms } from '../../state/actions/alarms';
import { setScheduleExactAlarmsEnabled } from '../../state/actions/appState';
import { addContacts } from '../../state/actions/contacts';
import { updateGroup } from '../../state/actions/groups';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { addSystemAlerts } from '../../state/actions/userInfo';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { AlarmDetailsScreen } from './AlarmDetailsScreen';
import { AlarmSubscribersScreen } from './followers/AlarmSubscribersScreen';
import { SpecifySnoozeDurationScreen } from './answers/SpecifySnoozeDurationScreen';

vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));
const { services } = vi.hoisted(() => ({
  services: { permission: 'granted', calendars: [{ allowsModifications: false }] },
}));
vi.mock('../../platform/permissions', () => ({ permissions: { check: async () => services.permission } }));
vi.mock('../../platform/records/calendar', () => ({ calendar: { getCalendars: async () => services.calendars } }));

const at = (time: string) => Date.parse(`2026-06-10T${time}+02:00`);

/** Opens the alarm on a phone without a line. */
async function open(
  userId: string,
  time: string,
  alarm: Alarm,
  given?: [userId: string, response: OccurrenceResponse],
) {
  setWorld(`2026-06-10T${time}+02:00`, userId);
  GlobalConfig.uid = userId;
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(alarm.creator === userId ? updateAlarms([alarm]) : addBackupAlarm(alarm.id, alarm));
  if (given) {
    store.dispatch(addAlarmAcknowledgementAction(alarm, at('08:00'), given[0], at('06:00'), given[1]));
  }
  const stack = await openScreens(store, {
    HomeTabs: null,
    AlarmDetailsScreen,
    AlarmSubscribersScreen,
    SpecifySnoozeDurationScreen,
    RequestPermissionsScreen: null,
  });
  await act(async () => stack.navigate('AlarmDetailsScreen', { alarmId: alarm.id }));
  /** The user's last answer to the occurrence at 8:00. */
  const getAnswer = () => {
    const answers = store.getState().alarmActions.alarmAcknowledgements[alarm.id]?.['2026-06-10 08:00'];
    const last = answers?.[userId]?.at(-1);
    return last && `${last.response}${last.rescheduleAlarm ? '' : ', rings'}`;
  };
  const getPage = () => stack.getCurrentRoute()?.name;
  return { store, getAnswer, getPage, isOpen: () => getPage() === 'AlarmDetailsScreen' };
}

afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

/** Rings at 8:00 for the first time. */
const first = { date: at('08:00') };
const personal = createTestAlarm({ ...first, backupContacts: [createTestParticipant('ben', { order: 1 })], order: 1 });
const group: Alarm = { ...personal, type: 'Group' };
const buddy = createTestAlarm({
  ...first,
  type: 'Recipient',
  recipient: createTestParticipant('ben'),
  recipientAlarmInterval: '0mins',
});

type Row = [
  userId: string,
  time: string,
  taps: string,
  alarm: Alarm,
  given: [userId: string, response: OccurrenceResponse] | undefined,
  answer: string | undefined,
  staysOpen: boolean,
];

test.each<Row>([
  ['anna', '07:00', 'Done, OK', personal, undefined, 'Done', false],
  ['anna', '07:00', 'Done, Cancel', personal, undefined, undefined, true],
  ['anna', '08:05', 'Done', personal, undefined, 'Done', false],
  ['anna', '08:05', 'Skip', personal, undefined, 'Skip', false],
  ['anna', '07:00', 'Undo, Yes, OK', personal, ['anna', 'Done'], 'Done', true],
  ['ben', '07:00', 'Skip', personal, undefined, 'Skip', false],
  ['ben', '07:00', 'Skip, OK', personal, ['anna', 'Skip'], undefined, true],
  ['ben', '07:00', 'Confirm, Yes', group, undefined, 'Confirm, rings', false],
  ['ben', '07:00', 'Confirm, No', group, undefined, 'Confirm', false],
  ['ben', '07:00', 'Confirm', group, ['ben', 'Decline'], 'Confirm', false],
  ['ben', '07:00', 'Decline, OK', group, ['ben', 'Decline'], 'Decline', true],
  ['ben', '07:00', 'Undo, Yes', buddy, ['ben', 'Skip'], 'RecipientAlarmUnskip', false],
  ['anna', '07:00', 'Skip, OK', buddy, undefined, 'Skip', false],
])('%s at %s without a line: %s', async (userId, time, taps, alarm, given, answer, staysOpen) => {
  const page = await open(userId, time, alarm, given);
  await tap(...taps.split(', '));
  await expect.poll(page.isOpen).toBe(staysOpen);
  expect(page.getAnswer()).toBe(answer);
});

test('who skipped is named', async () => {
  await open('ben', '07:00', personal, ['anna', 'Skip']);
  await tap('Skip');
  expect(await screen.findByText('Anna has skipped the alarm.')).toBeTruthy();
});

test.each([
  ['Snooze, 30 minutes', {}, 1_800_000],
  ['Snooze, Choose a different duration, 15, 20, Snooze', {}, 1_200_000],
  ['Snooze, Stop Snooze', { lastSnoozeByCreatorOn: at('08:02'), lastSnoozeByCreatorFor: 600_000 }, null],
  ['Snooze, OK', { lastSnoozeByCreatorOn: at('08:02'), lastSnoozeByCreatorFor: 600_000 }, 600_000],
])('%s closes the page', async (taps, snooze, length) => {
  const { store, isOpen } = await open('anna', '08:05', { ...personal, ...snooze });
  await tap(...taps.split(', '));
  expect(isOpen()).toBe(false);
  expect(store.getState().alarms.alarms[0]?.lastSnoozeByCreatorFor).toBe(length);
});

test('nobody is asked to remind somebody who has just answered', async () => {
  const { store } = await open('ben', '08:20', personal);
  await screen.findByText(/remind/i);
  await act(async () =>
    store.dispatch(addAlarmAcknowledgementAction(personal, at('08:00'), 'anna', at('08:20'), 'Done')),
  );
  expect(screen.queryByText(/remind/i)).toBeNull(); // at once: the other changes of a burst are not waited for
});

test('a declined alarm can be accepted, and stays open', async () => {
  const declined = createTestParticipant('ben', { order: 1, responseStatus: 'Decline' });
  const { isOpen } = await open('ben', '07:00', { ...group, backupContacts: [declined], responseStatus: 'Decline' });
  await tap('Accept Alarm');
  expect(await screen.findByText('Confirm')).toBeTruthy();
  expect(isOpen()).toBe(true);
});

test('an alarm that is switched on asks for what it lacks to ring, also with an end ahead', async () => {
  const daily = { repeatType: 'days', repeat: '1', endDate: at('08:00') + 864e6 } as const;
  const { store, getPage } = await open('anna', '07:00', { ...personal, ...daily, status: false });
  store.dispatch(setScheduleExactAlarmsEnabled(false));
  await tap('Enable Alarm');
  await expect.poll(getPage).toBe('RequestPermissionsScreen');
});

test('an alarm that goes while its page is open leaves a way back', async () => {
  const { store, isOpen } = await open('anna', '07:00', personal);
  await act(async () => store.dispatch(removeLocalAlarm(personal.id)));
  await tap('Go Back');
  expect(isOpen()).toBe(false);
});

test('a group has the name that it was given since, as long as the phone knows it', async () => {
  const members = [createTestParticipant('ben', { order: 1 })];
  const { store } = await open('ben', '07:00', { ...group, backupGroup: { id: 'band', name: 'The band', members } });
  expect(await screen.findByText('Group: The band')).toBeTruthy();
  const trio = { id: 'band', name: 'The trio', creator: 'anna', lastUpdatedAt: 1 };
  await act(async () => void store.dispatch(updateGroup('band', trio)));
  expect(await screen.findByText('Group: The trio')).toBeTruthy();
});

test('followers are named if they are contacts, in the order of the language', async () => {
  const subscribers = { emil: 'copy-1', ben: 'copy-2', nobody: 'copy-3', elodie: 'copy-4' };
  const { store } = await open('anna', '07:00', { ...personal, link: { url: 'https://own', subscribers } });
  const know = (id: string, name: string): Contact => ({ id, name, mobileNumber: '1', source: 'quorel' });
  const contacts = [know('emil', 'emil'), know('cleo', 'Cleo'), know('elodie', 'Élodie'), know('ben', 'Ben')];
  store.dispatch(addContacts(contacts));
  await tap('4 people are following this alarm.');
  const texts = screen.getAllByText(/^(Ben|Cleo|Élodie|emil|1 more follower not in your contacts)$/);
  expect(texts.map(({ props }) => props.children).slice(-4)).toEqual([
    'Ben',
    'Élodie',
    'emil',
    '1 more follower not in your contacts',
  ]);
  await tap('Close');
  expect(screen.queryByText('Alarm Followers')).toBeNull();
});

const parentLink = { url: 'https://link', alarmId: 'shared', creatorName: 'Ben', creatorId: 'ben' };

test.each([
  ['Yes, update', ['subscribedAlarmEdited'], 1, 1], // the followed alarm can't be read here
  ['No, ignore', ['subscribedAlarmEdited'], 1, 0],
  ['Yes, delete', ['subscribedAlarmEdited', 'subscribedAlarmDeleted'], 0, 0],
] as const)('a followed alarm has changed: "%s" leads back at once', async (button, types, alarmsLeft, noticesLeft) => {
  const { store, isOpen } = await open('anna', '07:00', { ...personal, parentLink });
  expect(screen.getByText('You are following this alarm from Ben.')).toBeTruthy();
  expect(screen.queryByText('No, ignore')).toBeNull();
  const notices = types.map((type) => ({ id: type, type, message: '', subscriberAlarmId: personal.id }));
  await act(async () => store.dispatch(addSystemAlerts(notices)));
  await tap(button);
  expect(isOpen()).toBe(false);
  const { alarms, userInfo } = store.getState();
  expect([alarms.alarms.length, userInfo.systemAlerts.length]).toEqual([alarmsLeft, noticesLeft]);
});

test.each([
  ['Delete Alarm', []],
  ['Disable Alarm', [false]],
])('%s closes the page', async (entry, left) => {
  const { store, isOpen } = await open('anna', '07:00', personal);
  await fireEvent.press(screen.getByLabelText('More'));
  await tap(entry, 'Yes');
  expect(isOpen()).toBe(false);
  expect(store.getState().alarms.alarms.map(({ status }) => status)).toEqual(left);
});

test.each([
  [/"Repeat" setting is not supported/, { repeatType: 'everyMHoursNMinutes', repeat: '2:0' }, 'granted'],
  [/doesn't have permission to access calendar/, {}, 'blocked'],
  [/^No calendars found/, {}, 'granted'],
] as const)('an export that cannot be says why: %s', async (reason, changes, permission) => {
  services.permission = permission;
  await open('anna', '07:00', { ...personal, ...changes });
  await fireEvent.press(screen.getByLabelText('More'));
  await tap('Export to Calendar');
  expect(await screen.findByText(reason)).toBeTruthy();
});
