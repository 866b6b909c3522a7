import { renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import type { Alarm } from '../../../model/records/alarm';
import type { AlarmAcknowledgements } from '../../../model/records/alarmActions';
import { createTestAlarm, createTestParticipant } from '../../../model/testing/alarms';
import { setWorld } from '../../../model/testing/world';
import type { Action } from '../../../state/Action';
import { addAlarmStatusChangeAction } from '../../../state/actions/alarmActions';
import { removeLocalAlarm, updateAlarms } from '../../../state/actions/alarms';
import { addBackupAlarm, removeBackupAlarm } from '../../../state/actions/participantAlarms';
import { batchActions } from '../../../state/actions/root';
import { configureStore } from '../../../state/store';
import { createMemoryStorage } from '../../../state/testing/memoryStorage';
import { useRungAlarm } from './useRungAlarm';
import { useShownAlarm } from '../useShownAlarm';

type Backend = { alarm?: Alarm; answers: AlarmAcknowledgements };
const { line } = vi.hoisted(() => ({ line: { answer: Promise.withResolvers<Backend>().promise } }));
vi.mock('../../../sync/alarms/loading/read', () => ({
  readAlarm: async () => (await line.answer).alarm,
  readAnswers: async () => (await line.answer).answers,
}));
afterEach(() => vi.restoreAllMocks());

const at = (time: string) => Date.parse(`2026-06-${time.replace(' ', 'T')}+02:00`);
const ring = { date: at('10 08:15'), occurrence: at('10 08:00') };

const create = (changes: Partial<Alarm> = {}) =>
  createTestAlarm({ backupContacts: [createTestParticipant('ben', { order: 1 })], ...changes });
const others = (changes?: Partial<Alarm>) => addBackupAlarm('alarm-1', create(changes));
const own = (changes?: Partial<Alarm>) => updateAlarms([create(changes)]);
const once = { repeatType: '', repeat: '', date: ring.occurrence } as const;
const off = { ...once, status: false };
const gone = removeBackupAlarm('alarm-1');
const done: AlarmAcknowledgements = {
  '2026-06-10 08:00': { anna: [{ response: 'Done', timestamp: 1, rescheduleAlarm: true }] },
};

type Row = [user: string, what: string, before: Action, change: Action, shown: string | undefined, backend?: Backend];

const changed = { name: 'Pills', cascadingAlarmInterval: '1hr' } as const;
const switchOff = batchActions(own(off), addAlarmStatusChangeAction('alarm-1', ring.date, false));

test.each<Row>([
  ['ben', 'is changed', others(), others(changed), 'Pills: Skip snooze'],
  ['ben', 'is moved', others(), others({ name: 'Pills', date: at('10 11:00') }), 'Medicine: dismiss'],
  ['ben', 'is off, without a line', others(), gone, 'Medicine: dismiss'],
  ['ben', 'is answered', others(once), gone, 'Medicine: dismiss, Done by anna', { alarm: create(off), answers: done }],
  ['ben', 'is deleted', others(), gone, undefined, { alarm: create({ isDeleted: true }), answers: {} }],
  ['ben', 'is gone for good', others(), gone, undefined, { answers: {} }],
  ['anna', 'is moved', own(once), own({ ...once, date: at('11 08:00') }), 'Medicine: dismiss'],
  ['anna', 'is stored as over', own(once), own({ ...off, name: 'Pills' }), 'Pills: Done Skip snooze'],
  ['anna', 'is switched off', own(once), switchOff, 'Medicine: dismiss'],
  ['anna', 'is deleted', own(), removeLocalAlarm('alarm-1'), undefined],
])("on %s's phone, the page of an alarm that rings and then %s", async (user, _, before, change, expected, backend) => {
  setWorld('2026-06-10T08:20+02:00', user);
  line.answer = backend ? Promise.resolve(backend) : Promise.withResolvers<Backend>().promise;
  const { store } = configureStore({ storage: createMemoryStorage() });
  store.dispatch(before);
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const { result } = await renderHook(() => useRungAlarm(useShownAlarm('alarm-1', ring)), { wrapper });
  store.dispatch(change);
  await waitFor(() => {
    const { alarm, standing } = result.current ?? {};
    const answer = standing?.answer && `, ${standing.answer.response} by ${standing.answeredBy}`;
    expect(alarm && `${alarm.name}: ${standing?.buttons.join(' ')}${answer ?? ''}`).toBe(expected);
    expect(standing?.ring).toBe(expected && ring.date);
  });
});
