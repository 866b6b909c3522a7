import { afterAll, afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { phone } from '../../core/phone';
import { getOwnNextRing, hasAlarmExpired } from '../../model/alarm/currentOccurrence';
import type { Alarm } from '../../model/records/alarm';
import type { OccurrenceResponse } from '../../model/records/alarmActions';
import { getNextRingFromPayload } from '../../model/rings/nextFromPayload';
import { getOwnRingDate } from '../../model/rings/rings';
import { session } from '../../model/session';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { setWorld } from '../../model/testing/world';
import type { RingRequest } from '../../platform/modules';
import type { SliceAction } from '../../state/Action';
import {
  addAlarmAcknowledgementAction,
  addAlarmStatusChangeAction,
  removeAlarmAcknowledgementActions,
} from '../../state/actions/alarmActions';
import { removeLocalAlarm, updateAlarms } from '../../state/actions/alarms';
import { addBackupAlarm, removeBackupAlarm } from '../../state/actions/participantAlarms';
import { batchActions, resetApp } from '../../state/actions/root';
import { addBlockedContacts, setUserName } from '../../state/actions/userInfo';
import { setMuteAlarms, setRingParticipantAlarmsByDefault } from '../../state/actions/userSettings';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { cancelAllNotifications } from './AlarmManager';
import { followRings, setAllRings } from './followRings';

/** The phone's alarm clock. */
const clock = vi.hoisted(() => {
  const main = new Map<string, RingRequest>();
  const snoozes = new Map<string, RingRequest>();
  const calls: string[] = [];
  const operations: Record<string, (argument: never) => unknown> = {
    scheduleAlarm(ring: RingRequest) {
      if (ring.alarmName === 'Broken') {
        throw new Error('This alarm cannot be set');
      }
      main.set(ring.alarmId, ring);
    },
    scheduleSnoozeAlarm: (ring: RingRequest) => snoozes.set(ring.alarmId, ring),
    ringInstantAlarm: (ring: RingRequest) => main.set(ring.alarmId, ring),
    cancelAlarm: (id: string) => [main.delete(id), snoozes.delete(id)],
    cancelOnlyAlarm: (id: string) => main.delete(id),
    cancelSnoozeAlarm: (id: string) => snoozes.delete(id),
    cancelAllAlarms: () => [main.clear(), snoozes.clear()],
  };
  const module = new Proxy(
    {},
    {
      get: (_, name: string) => (argument: never) => {
        calls.push(name);
        operations[name]?.(argument);
      },
    },
  );
  return { main, snoozes, calls, module };
});
const storage = vi.hoisted(() => ({ current: {} }));
vi.mock('../../platform/device', () => ({ device: { getPackageId: () => 'app.quorel' } }));
vi.mock('../../platform/notifications/plannedNotifications', () => ({ plannedNotifications: {} }));
vi.mock('../../platform/phone', () => ({ modules: { AlarmManagerModule: clock.module } }));
vi.mock('../../platform/storage/StorageManager', () => ({
  StorageManager: new Proxy({}, { get: (_, name) => Reflect.get(storage.current, name) }),
}));

let stored = createMemoryStorage();

beforeEach(() => {
  stored = createMemoryStorage();
  storage.current = stored;
  clock.main.clear();
  clock.snoozes.clear();
  clock.calls.length = 0;
});
afterEach(() => vi.restoreAllMocks());
afterAll(() => void vi.resetModules()); // other tests play the phone in another way

const at = (time: string) => Date.parse(`2026-06-${time.replace(' ', 'T')}+02:00`);
/** Day and time in Berlin, "10 08:00". */
const show = (time: number | undefined) =>
  time === undefined ? undefined : new Date(time + 7_200_000).toISOString().slice(8, 16).replace('T', ' ');
const now = (time: string, user = 'anna') => setWorld(`2026-06-${time.replace(' ', 'T')}+02:00`, user);
const shown = (id = 'alarm-1') => [show(clock.main.get(id)?.fireDate), show(clock.snoozes.get(id)?.fireDate)];

/** When lists and pages say that the alarm rings next, and whether it has. */
const read = ({ store }: Awaited<ReturnType<typeof start>>) => {
  const { alarms, backupAlarms, alarmActions } = store.getState();
  const [alarm] = [...alarms.alarms, ...backupAlarms.alarms];
  const answers = alarmActions.alarmAcknowledgements;
  return alarm && [show(getOwnNextRing(alarm, answers)?.date), hasAlarmExpired(alarm, answers)];
};

/** The app, or a background task without it, after the phone had closed it. */
async function start(begin = setAllRings) {
  const app = configureStore({ storage: stored });
  await begin(app);
  return app;
}

const own = (changes: Partial<Alarm> = {}) => updateAlarms([createTestAlarm(changes)]);
const ben = createTestParticipant('ben', { order: 1, responseStatus: 'Accept' });
const cleo = createTestParticipant('cleo', { order: 2, responseStatus: 'Accept' });
/** Anna's alarm as it lies on Cleo's phone. */
const others = (changes: Partial<Alarm> = {}) =>
  addBackupAlarm('alarm-1', createTestAlarm({ backupContacts: [ben, cleo], responseStatus: 'Accept', ...changes }));
const unanswered = { responseStatus: 'Not Responded' } as const;
/** Cleo rings at 8:00, and later at 8:15. */
const buddy: Partial<Alarm> = {
  type: 'Recipient',
  recipientAlarmInterval: '30mins',
  recipient: cleo,
  backupContacts: [],
  ...{ repeatType: '', repeat: '', date: at('10 08:30') },
};
const later: Partial<Alarm> = { recipientAlarmInterval: '15mins', ...unanswered };
const done = (occurrence: string, answeredAt = occurrence) =>
  addAlarmAcknowledgementAction(createTestAlarm(), at(occurrence), 'anna', at(answeredAt), 'Done');

describe('the phone holds', () => {
  test.each<[what: string, user: string, time: string, changes: SliceAction[], main: string | undefined]>([
    ['an own alarm', 'anna', '10 07:00', [own()], '10 08:00'],
    ['the next one after an answer in advance', 'anna', '10 07:00', [own(), done('10 08:00', '10 06:59')], '11 08:00'],
    ['one answered by a clock that was ahead then', 'anna', '10 07:00', [own(), done('10 08:00')], '10 08:00'],
    ['none that is off', 'anna', '10 07:00', [own(), own({ status: false })], undefined],
    ['none that is deleted', 'anna', '10 07:00', [own(), removeLocalAlarm('alarm-1')], undefined],
    ['none that is over', 'anna', '10 07:00', [own(), own({ repeatType: '' })], undefined],
    ['no instant alarm of its own', 'anna', '10 07:00', [own({ creationMode: 'instantAlarm' })], undefined],
    ['the own turn once the creator has rung', 'cleo', '10 08:05', [others()], '10 08:30'],
    [
      'the usual interval where none is stored',
      'cleo',
      '10 08:05',
      [others({ cascadingAlarmInterval: null })],
      '10 08:30',
    ],
    ['none that the creator has answered', 'cleo', '10 08:05', [others(), done('10 08:00')], '11 08:30'],
    ['one not answered yet', 'cleo', '10 08:05', [others(unanswered)], '10 08:30'],
    [
      'none not answered yet, if so set',
      'cleo',
      '10 08:05',
      [others(unanswered), setRingParticipantAlarmsByDefault(false)],
      undefined,
    ],
    ['one accepted all the same', 'cleo', '10 08:05', [setRingParticipantAlarmsByDefault(false), others()], '10 08:30'],
    [
      'none twice who declines after it and accepts',
      'cleo',
      '10 08:35',
      [others(), others({ responseStatus: 'Decline' }), others({ backupContacts: [ben, { ...cleo, order: 3 }] })],
      '11 08:45',
    ],
    [
      'one moved after the ring that a buddy declined',
      'cleo',
      '10 08:05',
      [others(buddy), others({ ...buddy, responseStatus: 'Decline' }), others({ ...buddy, ...later })],
      '10 08:15',
    ],
    [
      'none of an occurrence before the alarm was switched off and on',
      'cleo',
      '10 08:05',
      [others(), others({ date: at('11 08:00') }), addAlarmStatusChangeAction('alarm-1', at('10 08:04'), true)],
      '11 08:30',
    ],
    ['none declined', 'cleo', '10 08:05', [others(), others({ responseStatus: 'Decline' })], undefined],
    ['none of a group without the user', 'cleo', '10 08:05', [others(), others({ state: 'inactive' })], undefined],
    ['none of somebody blocked', 'cleo', '10 08:05', [others(), addBlockedContacts(['anna'])], undefined],
    ["nobody's instant alarm", 'cleo', '10 07:00', [others({ creationMode: 'instantAlarm' })], undefined],
    ['none that the user was taken out of', 'cleo', '10 07:00', [others(), removeBackupAlarm('alarm-1')], undefined],
  ])('%s', async (_, user, time, changes, main) => {
    now(time, user);
    const app = await start(followRings);
    const { store, persistor } = app;
    for (const change of changes) {
      store.dispatch(change);
    }
    expect(shown()).toEqual([main, undefined]);
    if (main) {
      expect(read(app)?.[0]).toBe(main);
    }

    await persistor.written();
    clock.main.clear();
    await start();
    expect(shown()).toEqual([main, undefined]);
  });
});

test('stays silent for what was skipped in advance, though the phone believes that its clock is still days ahead', async () => {
  now('10 07:00');
  vi.spyOn(session, 'clockDifference').mockReturnValue(-2 * MSEC_IN_DAY);
  const { store } = await start();
  store.dispatch(own());
  store.dispatch(done('10 08:00', '09 20:00'));
  expect(shown()).toEqual(['11 08:00', undefined]);
});

test('a ring under way stays where it is, and is shown there, with the app open or closed, and the phone finds the next one by itself', async () => {
  now('10 07:00', 'cleo');
  const first = await start();
  first.store.dispatch(others());
  await first.persistor.written();

  now('10 08:20', 'cleo');
  const task = await start(followRings);
  task.store.dispatch(
    others({
      backupContacts: [
        { ...cleo, order: 1 },
        { ...ben, order: 2 },
      ],
    }),
  );
  expect(shown()).toEqual(['10 08:30', undefined]);
  expect(read(task)).toEqual(['10 08:30', false]);
  await task.persistor.written();

  clock.main.clear();
  session.ringUnderWay = () => undefined;
  expect(read(await start())).toEqual(['10 08:30', false]);
  expect(shown()).toEqual(['10 08:30', undefined]);
  const ring = clock.main.get('alarm-1');
  expect(show(ring?.occurrenceDate)).toBe('10 08:00');
  expect(show(ring && getNextRingFromPayload(ring, ring.fireDate)?.alarmDate)).toBe('11 08:15');

  now('10 08:31', 'cleo');
  expect(read(await start())).toEqual(['11 08:15', true]);
  expect(show(getOwnRingDate(createTestAlarm(), at('10 08:00')))).toBe('10 08:30');
});

test('only what changes reaches the phone, at once and once for a batch, until the app is opened anew', async () => {
  now('10 07:00');
  const { store, persistor } = await start();
  clock.calls.length = 0;
  store.dispatch(batchActions(own(), own({ id: 'alarm-2' }), own({ name: 'Pills' })));
  expect(clock.calls).toEqual(['scheduleAlarm', 'scheduleAlarm']);
  store.dispatch(setUserName('Anna'));
  store.dispatch(own({ name: 'Pills', lastSeenAt: 1 }));
  expect(clock.calls).toHaveLength(2);
  await setAllRings({ store, persistor });
  expect(clock.calls).toHaveLength(4);
});

test('one alarm that cannot be set silences no other', async () => {
  const recordError = vi.spyOn(phone.crashRecorder, 'recordError');
  now('10 07:00');
  const { store } = await start();
  store.dispatch(batchActions(own({ name: 'Broken' }), own({ id: 'alarm-2' })));
  expect(shown('alarm-2')).toEqual(['10 08:00', undefined]);
  expect(recordError).toHaveBeenCalledTimes(1);
});

const snoozed = (time: string, minutes: number) => ({ lastSnoozeOn: at(time), lastSnoozeFor: minutes * 60_000 });

describe('a snooze', () => {
  const holdSnooze = (fireDate: string) => {
    const ring = clock.main.get('alarm-1');
    return ring && clock.snoozes.set(ring.alarmId, { ...ring, fireDate: at(fireDate) });
  };

  test('goes on when the alarm is changed, and ends when it is moved or gone', async () => {
    now('10 08:35', 'cleo');
    const { store } = await start();
    store.dispatch(others());
    holdSnooze('10 08:40');
    store.dispatch(others({ name: 'Pills' }));
    expect(shown()).toEqual(['11 08:30', '10 08:40']);
    store.dispatch(others({ date: at('10 09:00') }));
    expect(shown()).toEqual(['10 09:30', undefined]);
    holdSnooze('10 08:40');
    store.dispatch(removeBackupAlarm('alarm-1'));
    expect(shown()).toEqual([undefined, undefined]);
    expect(clock.calls.at(-1)).toBe('removeAlarmSnoozeCounts');
  });

  test('that ends after the next ring is set beside it, for the occurrence that was snoozed', async () => {
    now('10 08:35', 'cleo');
    const { store } = await start();
    store.dispatch(others({ backupContacts: [{ ...cleo, ...snoozed('10 08:31', 25 * 60) }] }));
    expect(shown()).toEqual(['11 08:30', '11 09:31']);
    expect(show(clock.snoozes.get('alarm-1')?.occurrenceDate)).toBe('10 08:00');
  });

  test('outlives the answer to a later ring, and is left to the phone if it was made there', async () => {
    now('10 08:35', 'cleo');
    const { store } = await start();
    store.dispatch(others());
    store.dispatch(others({ backupContacts: [{ ...cleo, ...snoozed('10 08:31:27', 10) }] }));
    expect(clock.calls).not.toContain('scheduleSnoozeAlarm');
    store.dispatch(others({ backupContacts: [{ ...cleo, ...snoozed('10 08:31', 25 * 60) }] }));
    now('11 08:35', 'cleo');
    store.dispatch(done('11 08:00'));
    expect(shown()).toEqual(['12 08:30', '11 09:31']);
  });

  test('is set again with all else that the store holds when the phone has lost its rings', async () => {
    now('10 08:05');
    const { store } = await start();
    store.dispatch(own({ lastSnoozeByCreatorOn: at('10 08:01'), lastSnoozeByCreatorFor: 600_000 }));
    store.dispatch(own({ id: 'alarm-2' }));
    cancelAllNotifications();
    expect(shown()).toEqual(['11 08:00', '10 08:11']);
    expect(shown('alarm-2')).toEqual(['11 08:00', undefined]);
  });
});

const answer = (user: string, occurrence: string, response: OccurrenceResponse, time = '10 08:32') =>
  addAlarmAcknowledgementAction(createTestAlarm(), at(occurrence), user, at(time), response);

const ofCleo = { backupContacts: [ben, { ...cleo, ...snoozed('10 08:31', 10) }] };

test.each<[what: string, changes: SliceAction[], snooze: string | undefined, main?: string]>([
  ['as long as nobody answers', [], '10 08:41'],
  ["the creator's answer ends it", [answer('anna', '10 08:00', 'Done')], undefined],
  ['one to another occurrence does not', [answer('anna', '09 08:00', 'Done')], '10 08:41'],
  ["nor another participant's", [answer('ben', '10 08:00', 'Skip')], '10 08:41'],
  ['the own one does', [answer('cleo', '10 08:00', 'Skip')], undefined],
  [
    'it stays over when another rule clears all answers',
    [answer('anna', '10 08:00', 'Done'), removeAlarmAcknowledgementActions('alarm-1')],
    undefined,
  ],
  [
    'it returns when the answer is taken back',
    [answer('anna', '10 08:00', 'Done'), answer('anna', '10 08:00', 'Undone', '10 08:33')],
    '10 08:41',
  ],
  [
    "it does not return with the creator's journey",
    [
      answer('anna', '10 08:00', 'Done'),
      others({ ...ofCleo, date: at('09 14:00'), creatorTimezone: 'America/New_York' }),
    ],
    undefined,
    '11 14:30',
  ],
])('a snooze, with the app open and closed: %s', async (_, changes, expected, main = '11 08:30') => {
  now('10 08:31', 'cleo');
  for (const isOpen of [true, false]) {
    const app = await start();
    app.store.dispatch(others());
    app.store.dispatch(others(ofCleo));
    await app.persistor.written();
    const { store, persistor } = isOpen ? app : await start(followRings);
    changes.forEach((change) => store.dispatch(change));
    expect(shown()).toEqual([main, expected]);
    store.dispatch(removeBackupAlarm('alarm-1'));
    store.dispatch(removeAlarmAcknowledgementActions('alarm-1'));
    await persistor.written();
  }
});

const once = { repeatType: '', repeat: '', date: at('10 08:00') } as const;
const instant = { ...once, creationMode: 'instantAlarm', responseStatus: 'Not Responded' } as const;

const ruleFromTomorrow = own({ date: at('11 08:00'), repeat: '2' });

test.each<[what: string, user: string, before: SliceAction, changes: SliceAction[], isStopped: boolean]>([
  ['its answer', 'anna', own(), [answer('anna', '10 08:00', 'Done', '10 08:00')], true],
  ["its creator's answer", 'ben', others({ date: at('01 07:45') }), [answer('anna', '10 07:45', 'Done')], true],
  ['an answer in advance to the next one', 'anna', own(), [answer('anna', '11 08:00', 'Skip')], false],
  ['its answer with another rule', 'anna', own(), [ruleFromTomorrow, answer('anna', '10 08:00', 'Done')], true],
  ['being moved', 'anna', own(), [own({ date: at('10 11:00') })], true],
  ['having no next ring', 'anna', own(once), [own({ ...once, name: 'Pills' })], false],
  ['being stored as over', 'anna', own(once), [own({ ...once, status: false })], false],
  [
    'being switched off',
    'anna',
    own(once),
    [own({ ...once, status: false }), addAlarmStatusChangeAction('alarm-1', at('10 08:00'), false)],
    true,
  ],
  ['being marked as delivered', 'ben', others(instant), [others({ ...instant, lastUpdatedAt: 1 })], false],
  ['being declined', 'ben', others(instant), [others({ ...instant, responseStatus: 'Decline' })], true],
])('an alarm that rings at this moment, and %s', async (_, user, before, changes, isStopped) => {
  now('10 07:59', user);
  const { store, persistor } = await start();
  store.dispatch(before);
  now('10 08:00', user);
  clock.calls.length = 0;
  await setAllRings({ store, persistor }); // as when the user opens the app
  expect(clock.calls).not.toContain('cancelAlarm');
  store.dispatch(batchActions(...changes));
  expect(clock.calls.includes('cancelAlarm')).toBe(isStopped);
});

test('an alarm that got another rule while it rang falls silent with its answer', async () => {
  now('10 07:59');
  const { store, persistor } = await start();
  store.dispatch(own());
  now('10 08:01');
  store.dispatch(ruleFromTomorrow);
  await persistor.written();
  const task = await start(followRings);
  expect(clock.calls).not.toContain('cancelAlarm');
  task.store.dispatch(answer('anna', '10 08:00', 'Done'));
  expect(clock.calls).toContain('cancelAlarm');
  expect(shown()).toEqual(['11 08:00', undefined]);
});

test('another account on the same phone hears its own alarms only', async () => {
  now('10 07:00');
  const { store } = await start();
  store.dispatch(batchActions(own(), own({ id: 'alarm-2' })));
  now('10 07:00', '');
  cancelAllNotifications();
  clock.calls.length = 0;
  store.dispatch(resetApp());
  now('10 07:00', 'cleo');
  store.dispatch(others());
  expect(shown()).toEqual(['10 08:30', undefined]);
  expect(clock.calls).toEqual(['scheduleAlarm']);
});

test('the phone is muted only as long as the store says so, whatever became of the store', async () => {
  now('10 07:00');
  const { store, persistor } = await start();
  store.dispatch(setMuteAlarms(true));
  await persistor.written();
  await start(followRings);
  await persistor.purge();
  await start(followRings);
  expect(clock.calls).toEqual(['unmuteAlarms', 'muteAlarms', 'unmuteAlarms']);
});
