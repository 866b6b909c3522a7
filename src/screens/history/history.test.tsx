import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmAcknowledgements, OccurrenceResponse } from '../../model/records/alarmActions';
import { session } from '../../model/session';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import { addAlarmAcknowledgementAction, addAlarmStatusChanges } from '../../state/actions/alarmActions';
import { updateAlarms } from '../../state/actions/alarms';
import { setConnectionStatus } from '../../state/actions/appState';
import { addBackupAlarm } from '../../state/actions/participantAlarms';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { AlarmPreviousOccurrencesScreen } from './AlarmPreviousOccurrencesScreen';

vi.mock('../../platform/network', () => ({ network: { isConnected: async () => false } }));
let hasLine = true;
vi.mock('../../cloud/TaskManager', () => ({
  addHttpsCloudTask: async () => {
    if (!hasLine) throw new Error('The backend cannot be reached');
    return { alarmOccurrences: JSON.stringify(Array.from({ length: 9 })) };
  },
}));

const at = (time: string) => Date.parse(`2026-06-${time}+02:00`);
const switches = [
  { timestamp: at('08T07:00'), status: false },
  { timestamp: at('08T09:00'), status: true },
];
const older = Promise.withResolvers<AlarmAcknowledgements>();
vi.mock('../../sync/alarms/loading/read', async (load) => ({
  ...(await load<typeof import('../../sync/alarms/loading/read')>()),
  readOlderAnswers: () => older.promise,
  readAllStatusChanges: async () => switches,
}));

afterEach(() => {
  GlobalConfig.uid = undefined;
  vi.restoreAllMocks();
});

type Answer = [userId: string, response: OccurrenceResponse, time: string];

/** The history of an alarm that rings for its creator each day at 8:00, on 10 June. */
async function open(userId: string, alarm: Alarm, answer?: Answer) {
  setWorld('2026-06-10T09:00+02:00', userId);
  GlobalConfig.uid = userId;
  vi.spyOn(session, 'timeFormat').mockReturnValue('24Hour');
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(alarm.creator === userId ? updateAlarms([alarm]) : addBackupAlarm(alarm.id, alarm));
  store.dispatch(addAlarmStatusChanges(alarm.id, switches.slice(-1)));
  if (answer) {
    const [by, response, time] = answer;
    store.dispatch(addAlarmAcknowledgementAction(alarm, at('09T08:00'), by, at(time), response));
  }
  const stack = await openScreens(store, { HomeTabs: null, AlarmPreviousOccurrencesScreen });
  await act(async () => stack.navigate('AlarmPreviousOccurrencesScreen', { alarmId: alarm.id }));
  return store;
}

const personal = createTestAlarm({ backupContacts: [createTestParticipant('ben', { order: 1 })], order: 1 });
const group: Alarm = { ...personal, type: 'Group' };
const buddy = createTestAlarm({
  type: 'Recipient',
  recipient: createTestParticipant('ben'),
  recipientAlarmInterval: '30mins',
});
const NONE = 'No actions available for this occurrence.';
const DONE_OR_SKIP = 'Mark Alarm as Done, Skip Alarm';

type Row = [userId: string, alarm: Alarm, answer: Answer | undefined, row: string, choice: string];

test.each<Row>([
  ['anna', personal, undefined, '9 Jun, 8:00: Not responded', DONE_OR_SKIP],
  ['anna', personal, ['anna', 'Done', '09T08:05'], '9 Jun, 8:00: Marked done at 8:05', 'Skip Alarm'],
  ['anna', personal, ['anna', 'Skip', '10T00:05'], '9 Jun, 8:00: Skipped at 0:05 on 10 Jun 2026', 'Mark Alarm as Done'],
  ['ben', personal, undefined, "9 Jun, 8:15: Anna didn't respond", NONE],
  ['ben', personal, ['anna', 'Done', '09T08:05'], '9 Jun, 8:15: Marked done by Anna at 8:05', NONE],
  ['ben', personal, ['ben', 'Skip', '09T08:05'], '9 Jun, 8:15: Skipped at 8:05', NONE],
  [
    'anna',
    group,
    ['ben', 'Decline', '09T08:05'],
    '9 Jun, 8:00: Not responded',
    'Confirm Participation, Decline Participation',
  ],
  ['ben', group, ['ben', 'Decline', '09T08:05'], '9 Jun, 8:00: Declined at 8:05', 'Confirm Participation'],
  ['anna', buddy, undefined, "9 Jun, 8:00: Ben didn't respond", NONE],
  ['anna', buddy, ['anna', 'Skip', '09T08:05'], '9 Jun, 8:00: Skipped at 8:05', NONE],
  ['ben', buddy, undefined, '9 Jun, 7:30: Not responded', DONE_OR_SKIP],
])('%s looks back at a past occurrence', async (userId, alarm, answer, row, choice) => {
  await open(userId, alarm, answer);
  const [time = '', status = ''] = row.split(/: (?=\D)/);
  expect(await screen.findByText(time)).toBeTruthy();
  expect(screen.getAllByText(status)[0]).toBeTruthy();
  await fireEvent.press(screen.getByRole('button', { name: time }));
  for (const text of choice.split(', ')) {
    expect(await screen.findByText(text)).toBeTruthy();
  }
});

test('a later answer changes the row, also after the clock was set back, and the summary stays as it was', async () => {
  await open('anna', personal, ['anna', 'Done', '10T09:30']);
  expect(await screen.findByText(/ Repeats every day 8 missed out of last 9$/)).toBeTruthy();
  expect(screen.getAllByText('Disabled for this occurrence')).toHaveLength(1);
  await fireEvent.press(screen.getByRole('button', { name: '9 Jun, 8:00' }));
  await act(async () => fireEvent.press(await screen.findByText('Skip Alarm')));
  expect(await screen.findByText('Skipped at 9:30 on 10 Jun 2026')).toBeTruthy();
  expect(screen.getByText(/8 missed out of last 9$/)).toBeTruthy();
});

test('a history that was opened without a line has its summary once there is one', async () => {
  hasLine = false;
  const store = await open('anna', personal);
  expect(await screen.findByText(/ Computing summary for alarm history\.\.\.$/)).toBeTruthy();
  hasLine = true;
  await act(async () => store.dispatch(setConnectionStatus(true)));
  expect(await screen.findByText(/ 9 missed out of last 9$/)).toBeTruthy();
});

test('nothing is said of older occurrences until their answers have been read', async () => {
  const begin = Date.parse('2026-04-15T08:00+02:00');
  const times = { date: begin, firstAlarmDate: begin, historyStartDate: begin - 1 };
  await open('anna', { ...personal, ...times, repeatType: 'weeks', repeat: '1' });
  expect(await screen.findByText('15 Apr, 8:00')).toBeTruthy();
  const countOpen = () => screen.getAllByText('Not responded').length;
  expect(countOpen()).toBe(3);
  expect(screen.getByText(/ Computing summary for alarm history\.\.\.$/)).toBeTruthy();
  const answer = { timestamp: begin + 60_000, response: 'Done', rescheduleAlarm: true } as const;
  await act(async () => older.resolve({ '2026-04-15 08:00': { anna: [answer] } }));
  expect(await screen.findByText('Marked done at 8:01')).toBeTruthy();
  expect(countOpen()).toBe(7);
  expect(screen.getByText(/ 8 missed out of last 9$/)).toBeTruthy();
});
