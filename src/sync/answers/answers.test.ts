import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { waitForTime } from '../../core/Utils';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { markPendingActionAsSent } from '../../state/actions/pendingActions';
import {
  closeBackend,
  nextMillisecond,
  openPhone,
  startBackend,
  type TestBackend,
  type TestPhone,
  openUser,
} from '../testing/phone';

const MINUTE = 60_000;
const people = ['anna', 'ben', 'cleo'] as const;
type Name = (typeof people)[number];

let backend: TestBackend;
let phones: Record<Name, TestPhone>;

/** Cleo's app is closed: only pushes tell her phone what has changed. */
beforeAll(async () => {
  backend = await startBackend();
  phones = {
    anna: await openUser(backend, 'anna'),
    ben: await openUser(backend, 'ben'),
    cleo: await openUser(backend, 'cleo'),
  };
  const { cleo } = phones;
  await vi.waitUntil(async () => await read(`userInfos/${idOf('cleo')}/deviceInfo/deviceToken`));
  cleo.leaveHome();
});
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const idOf = (name: Name): string => phones[name].GlobalConfig.uid ?? '';
const ringOf = (name: Name, { id }: Alarm) => phones[name].alarmClock.rings.get(id)?.fireDate;
const ringsOf = (alarm: Alarm) => people.map((name) => ringOf(name, alarm));
const waitFor = (check: () => unknown) => vi.waitFor(check);

const waitUntilSent = (name: Name) =>
  waitFor(() => {
    const { pendingActions, softPendingActions } = phones[name].store.getState().pendingActions;
    expect([...pendingActions, ...softPendingActions]).toEqual([]);
  });

const findStored = (name: Name, { id }: Alarm) =>
  phones[name].store.getState().backupAlarms.alarms.find((alarm) => alarm.id === id);

let made = 0;
const inMinutes = (count: number): number => (Math.floor(Date.now() / MINUTE) + count) * MINUTE;
const participant = (name: Name, order?: number) =>
  createTestParticipant(idOf(name), { name, responseStatus: 'Not Responded', ...(order && { order }) });

/** Rings once, in three hours. */
async function addAlarm(changes: Partial<Alarm> = {}, creator: Name = 'anna'): Promise<Alarm> {
  const alarm = createTestAlarm({
    id: `-alarm${(made += 1)}`,
    date: inMinutes(180),
    historyStartDate: inMinutes(-10),
    repeatType: '',
    repeat: '',
    creator: idOf(creator),
    ...changes,
  });
  const { store, sync } = phones[creator];
  store.dispatch(sync.addAlarm(alarm));
  await waitUntilSent(creator);
  return alarm;
}

const both = () => ({ backupContacts: [participant('ben', 1), participant('cleo', 2)] });
const kinds = {
  personal: both,
  group: (): Partial<Alarm> => ({ ...both(), type: 'Group' }),
  buddy: (): Partial<Alarm> => ({ type: 'Recipient', recipient: participant('ben') }),
};
const distances = { personal: [0, 15, 30], group: [0, 0, 0], buddy: [0, -15, undefined] };

async function whileOffline(name: Name, act: (phone: TestPhone) => Promise<void>): Promise<void> {
  const phone = phones[name];
  phone.setLine(false);
  try {
    await act(phone);
  } finally {
    phone.setLine(true);
  }
  await waitUntilSent(name);
}

type Act = () => Promise<void>;

const ways = {
  async online(name: Name, answers: Act[]) {
    for (const answer of answers) {
      await answer();
      await waitUntilSent(name);
    }
  },
  async offline(name: Name, answers: Act[]) {
    await whileOffline(name, async ({ store }) => {
      for (const answer of answers) {
        await answer();
      }
      const { softPendingActions } = store.getState().pendingActions;
      const given = softPendingActions.filter((entry) => entry.name !== 'markAlarmAsDelivered');
      expect(given).toHaveLength(answers.length);
    });
  },
  async 'with the app closed'(name: Name, answers: Act[]) {
    phones[name].leaveHome();
    for (const answer of answers) {
      await answer();
      await phones[name].store.dispatch(phones[name].sync.handlePendingActions());
    }
    await phones[name].openHome();
  },
};

type Operation = (sync: TestPhone['sync'], alarmId: string) => ReturnType<TestPhone['sync']['skipPersonalAlarm']>;
type Answer = { by: Name; give: Operation; word: string; status: boolean; silent: Name[]; told: Name[] };

const takeBack = (answer: Answer, give: Operation, word: string): Answer => ({
  ...answer,
  give,
  word,
  status: true,
  silent: [],
});

const done: Answer = {
  by: 'anna',
  give: (sync, id) => sync.markAlarmAsAcknowledged(id),
  word: 'Done',
  status: false,
  silent: ['anna', 'ben', 'cleo'],
  told: ['ben', 'cleo'],
};
const skipped: Answer = { ...done, give: (sync, id) => sync.skipPersonalAlarm(id), word: 'Skip' };
const skippedByOne: Answer = {
  by: 'ben',
  give: (sync, id) => sync.skipPersonalParticipantAlarm(id),
  word: 'Skip',
  status: true,
  silent: ['ben'],
  told: [],
};
const buddyDone: Answer = {
  by: 'ben',
  give: (sync, id) => sync.markRecipientAlarmAsDone(id),
  word: 'Done',
  status: false,
  silent: ['anna', 'ben'],
  told: ['anna'],
};
const buddySkipped: Answer = { ...buddyDone, give: (sync, id) => sync.skipRecipientAlarm(id), word: 'Skip' };
const notReminded: Answer = {
  by: 'anna',
  give: (sync, id) => sync.skipRecipientCreatorAlarm(id),
  word: 'Skip',
  status: true,
  silent: ['anna'],
  told: [],
};
const confirmed: Answer = {
  by: 'anna',
  give: (sync, id) => sync.markCreatorResponseForSimultaneousAlarm(id, 'Confirm', true),
  word: 'Confirm',
  status: true,
  silent: ['anna'],
  told: ['ben', 'cleo'],
};
const declined: Answer = {
  by: 'ben',
  give: (sync, id) => sync.markParticipantResponseForSimultaneousAlarm(id, 'Decline', true),
  word: 'Decline',
  status: true,
  silent: ['ben'],
  told: ['anna', 'cleo'],
};

const rows: [keyof typeof kinds, Answer[]][] = [
  ['personal', [done, takeBack(done, (sync, id) => sync.markPersonalAlarmAsUndone(id), 'Undone')]],
  [
    'personal',
    [skipped, takeBack(skipped, (sync, id) => sync.markPersonalAlarmAsUnskipped(id), 'PersonalAlarmUnskip')],
  ],
  [
    'personal',
    [
      skippedByOne,
      takeBack(
        skippedByOne,
        (sync, id) => sync.markPersonalParticipantAlarmAsUnskipped(id),
        'PersonalParticipantAlarmUnskip',
      ),
    ],
  ],
  ['buddy', [buddyDone, takeBack(buddyDone, (sync, id) => sync.markRecipientAlarmAsUndone(id), 'Undone')]],
  [
    'buddy',
    [
      buddySkipped,
      takeBack(buddySkipped, (sync, id) => sync.markRecipientAlarmAsUnskipped(id), 'RecipientAlarmUnskip'),
    ],
  ],
  [
    'buddy',
    [
      notReminded,
      takeBack(notReminded, (sync, id) => sync.markRecipientCreatorAlarmAsUnskipped(id), 'RecipientAlarmCreatorUnskip'),
    ],
  ],
  ['group', [confirmed]],
  ['group', [declined]],
];

const getAnswers = (kind: keyof typeof kinds, given: Answer): Answer[] =>
  rows.find(([ofKind, [first]]) => ofKind === kind && first === given)?.[1] ?? [];

const cases = Object.entries(ways).flatMap(([way, give]) =>
  rows.flatMap(([kind, all]) =>
    all.map((last, index) => ({ way, give, kind, last, answers: all.slice(0, index + 1), word: last.word })),
  ),
);

test.each(cases)('$kind alarm, answered $way: $word by $last.by', async ({ give, kind, answers, last }) => {
  const alarm = await addAlarm(kinds[kind]());
  const dates = distances[kind].map((distance) =>
    distance === undefined ? undefined : alarm.date + distance * MINUTE,
  );
  const getExpected = ({ silent }: Answer) =>
    dates.map((date, index) => (silent.some((name) => name === people[index]) ? undefined : date));
  await waitFor(() => expect(ringsOf(alarm)).toEqual(dates));
  people.forEach((name) => phones[name].pushes.splice(0));

  const { by } = last;
  const { store, sync } = phones[by];
  const acts = answers.map((answer) => async () => {
    await store.dispatch(answer.give(sync, alarm.id));
    expect(ringOf(by, alarm)).toBe(getExpected(answer)[people.indexOf(by)]);
  });
  await give(by, acts);
  await waitUntilSent(by);
  await waitFor(() => expect(ringsOf(alarm)).toEqual(getExpected(last)));
  expect(await read(`alarms/${alarm.id}/status`)).toBe(last.status);
  expect(people.filter((name) => phones[name].pushes.length > 0)).toEqual(last.told);
  const given = Object.values((await read(`alarmActions/${alarm.id}/alarmAcknowledgements`)) ?? {});
  expect(Object.values(given[0][idOf(by)])).toMatchObject(answers.map(({ word }) => ({ response: word })));
});

const DAY = 24 * 60 * MINUTE;
const daily: Partial<Alarm> = { repeatType: 'days', repeat: '1' };

/** One answer stands, another one is given and taken back. */
const pairs: [keyof typeof kinds, stands: Answer, takenBack: Answer][] = [
  ['personal', skippedByOne, done],
  ['personal', skippedByOne, skipped],
  ['personal', done, skippedByOne],
  ['buddy', notReminded, buddyDone],
  ['buddy', notReminded, buddySkipped],
  ['buddy', buddyDone, notReminded],
];

/** The last word of a person on an alarm, as the two open phones know it. */
const wordsHeard = ({ id }: Alarm, by: Name) =>
  (['anna', 'ben'] as const).map((name) => {
    const [answers] = Object.values(phones[name].store.getState().alarmActions.alarmAcknowledgements[id] ?? {});
    return answers?.[idOf(by)]?.at(-1)?.response;
  });

test.each(
  pairs.flatMap(([kind, stands, other]) => [
    { kind, stands, other, how: 'once', repetition: {}, interval: undefined },
    { kind, stands, other, how: 'daily', repetition: daily, interval: DAY },
  ]),
)(
  "$kind alarm, $how: $stands.word by $stands.by stands when $other.by's $other.word is taken back",
  async ({ kind, stands, other, repetition, interval }) => {
    const alarm = await addAlarm({ ...kinds[kind](), ...repetition });
    const expectRings = (silent: Name[] = []) =>
      expect(ringsOf(alarm)).toEqual(
        people.map((name, index) => {
          const distance = distances[kind][index];
          const next = silent.includes(name) ? interval : 0;
          return distance === undefined || next === undefined ? undefined : alarm.date + distance * MINUTE + next;
        }),
      );
    await waitFor(() => expectRings());
    const answers = [stands, ...getAnswers(kind, other)];
    for (const { by, give, silent } of answers) {
      await phones[by].store.dispatch(give(phones[by].sync, alarm.id));
      await waitFor(() => expectRings([...stands.silent, ...silent]));
    }
    const last = answers.at(-1)?.word;
    await waitFor(() => expect(wordsHeard(alarm, other.by)).toEqual([last, last]));
    expectRings(stands.silent);
  },
);

const snoozesOf = ({ id }: Alarm) =>
  (['anna', 'ben'] as const).map((name) => phones[name].alarmClock.snoozes.get(id)?.fireDate);

test.each([
  ['personal', done, {}],
  ['personal', done, daily],
  ['buddy', buddyDone, {}],
  ['buddy', buddyDone, daily],
] as const)(
  '%s alarm: "Done" ends all snoozes, and they go on when it is taken back',
  async (kind, first, repetition) => {
    const past = { date: inMinutes(-20), historyStartDate: inMinutes(-60) };
    const alarm = await addAlarm({ ...kinds[kind](), ...past, ...repetition });
    await waitFor(() => expect(findStored('ben', alarm)).toBeDefined());
    const { anna, ben } = phones;
    anna.store.dispatch(anna.sync.snoozeCreatorAlarm(alarm.id, 60 * MINUTE));
    ben.store.dispatch(ben.sync.snoozeParticipantAlarm(alarm.id, 60 * MINUTE));
    await Promise.all([waitUntilSent('anna'), waitUntilSent('ben')]);
    const running = snoozesOf(alarm);
    expect(running).not.toContain(undefined);
    for (const { by, give, word } of getAnswers(kind, first)) {
      await phones[by].store.dispatch(give(phones[by].sync, alarm.id));
      await waitFor(() => expect(snoozesOf(alarm)).toEqual(word === 'Done' ? [undefined, undefined] : running));
    }
  },
);

test('a buddy who is done with one time switches off no other that is set at the same moment', async () => {
  const { anna, ben } = phones;
  const date = inMinutes(20); // the buddy has rung
  const [later, alarms] = [date + 180 * MINUTE, [] as Alarm[]];
  for (const head of Array.from({ length: 15 }, (_, index) => (index % 3) - 1)) {
    const alarm = await addAlarm({ ...kinds.buddy(), date });
    await waitFor(() => expect(findStored('ben', alarm)).toBeDefined());
    const answer = () => ben.store.dispatch(ben.sync.markRecipientAlarmAsDone(alarm.id, date));
    const move = () => anna.store.dispatch(anna.sync.editAlarm({ ...alarm, date: later }));
    void (head > 0 ? answer() : move());
    await waitForTime(Math.abs(head)); // between these two each phone has read the alarm, and not yet written it
    void (head > 0 ? move() : answer());
    await Promise.all([waitUntilSent('anna'), waitUntilSent('ben')]);
    alarms.push(alarm);
  }
  await waitFor(() => expect(alarms.map((alarm) => ringOf('anna', alarm))).toEqual(alarms.map(() => later)));
});

test.each([
  ['is on again', {}, true],
  ['stays off if its creator has switched it off', { switch: { timestamp: Date.now(), status: false } }, false],
])('an alarm that was moved while an answer came whose phone was then killed %s', async (_, switches, status) => {
  const { store, sync, setNetwork } = phones.ben;
  const alarm = await addAlarm(kinds.buddy());
  await waitFor(() => expect(findStored('ben', alarm)).toBeDefined());
  setNetwork(false);
  await store.dispatch(sync.markRecipientAlarmAsDone(alarm.id));
  const entry = store
    .getState()
    .pendingActions.softPendingActions.find(({ name }) => name === 'markRecipientAlarmDone');
  store.dispatch(markPendingActionAsSent(entry?.id ?? ''));
  const moved = { date: alarm.date + MINUTE, status: false };
  await backend.services.db.ref(`alarms/${alarm.id}`).update(moved);
  await backend.services.db.ref(`alarmActions/${alarm.id}/alarmStatusChanges`).set(switches);
  setNetwork(true);
  await store.dispatch(sync.handlePendingActions());
  expect(await read(`alarms/${alarm.id}/status`)).toBe(status);
});

const answersBy = async (name: Name, { id }: Alarm): Promise<string[]> => {
  const stored: Record<string, Record<string, object>> = Object(await read(`alarmActions/${id}/alarmAcknowledgements`));
  return Object.values(stored).flatMap((byUser) =>
    Object.values(byUser[idOf(name)] ?? {}).map(({ response }) => response),
  );
};

test.each([
  { way: 'online', kind: 'group', answer: declined, left: [], rings: [0, 0] },
  { way: 'offline', kind: 'group', answer: declined, left: [], rings: [0, 0] },
  // The backend never hears that he had declined, and leaves him in his place.
  {
    way: 'offline',
    kind: 'personal',
    answer: skippedByOne,
    left: ['Skip'],
    rings: [DAY + 30 * MINUTE, DAY + 15 * MINUTE],
  },
] as const)(
  'who accepts a $kind alarm $way has no "Decline" ahead any more: $answer.word',
  async ({ way, kind, answer, left, rings: [ring, settledRing] }) => {
    const alarm = await addAlarm({ ...kinds[kind](), ...daily });
    await waitFor(() => expect(ringsOf(alarm)).not.toContain(undefined));
    await phones.cleo.store.dispatch(answer.give(phones.cleo.sync, alarm.id));
    await waitUntilSent('cleo');

    const { store, sync } = phones.ben;
    const respond = (response: 'Accept' | 'Decline') => () =>
      store.dispatch(sync.setBackupResponseStatusForAlarm(alarm.id, response));
    const actAll = async () => {
      for (const act of [respond('Accept'), () => store.dispatch(answer.give(sync, alarm.id)), respond('Decline')]) {
        await act();
        await (way === 'online' && waitUntilSent('ben'));
      }
      await respond('Accept')();
      expect(ringOf('ben', alarm)).toBe(alarm.date + ring);
    };
    await (way === 'offline' ? whileOffline('ben', actAll) : actAll());
    await waitUntilSent('ben');
    expect([await answersBy('ben', alarm), await answersBy('cleo', alarm)]).toEqual([left, [answer.word]]);
    expect(await read(`alarms/${alarm.id}/backups/contacts/${idOf('ben')}/responseStatus`)).toBe('Accept');
    await waitFor(() => expect(ringOf('ben', alarm)).toBe(alarm.date + settledRing));
  },
);

test('a buddy can take an answer back until the own ring, also on a phone that was off meanwhile', async () => {
  const alarm = await addAlarm(kinds.buddy());
  const answer = async ({ give }: Answer) => {
    await phones.ben.store.dispatch(give(phones.ben.sync, alarm.id));
    await waitUntilSent('ben');
  };
  const restart = async (isStored: (key: string) => boolean) => {
    const { ben } = phones;
    await ben.persistor.written();
    await ben.close();
    const texts = Object.entries(ben.storage.texts).filter(([key]) => isStored(key));
    phones.ben = await openPhone(backend, { ...Object.fromEntries(texts), uid: ben.GlobalConfig.uid });
    await phones.ben.openHome();
  };
  const [, undone] = getAnswers('buddy', buddyDone);
  await waitFor(() => expect(ringOf('ben', alarm)).toBeDefined());
  await answer(buddyDone);
  await waitFor(() => expect(ringsOf(alarm)).toEqual([undefined, undefined, undefined]));
  expect(findStored('ben', alarm)).toMatchObject({ status: false });
  await restart((key) => !key.startsWith('root'));
  expect(findStored('ben', alarm)).toMatchObject({ status: false });
  await answer(undone ?? buddyDone);
  await waitFor(() => expect(ringsOf(alarm)).toEqual([alarm.date, alarm.date - 15 * MINUTE, undefined]));

  await answer(buddySkipped);
  expect(findStored('ben', alarm)).toMatchObject({ status: false });
  vi.useFakeTimers({ toFake: ['Date'], shouldAdvanceTime: true, now: alarm.date - 15 * MINUTE });
  await restart(() => true);
  await waitFor(() => expect(findStored('ben', alarm)).toBeUndefined());
  vi.useRealTimers();
});

test('marked done offline and switched on again, an alarm rings tomorrow, also for who had declined', async () => {
  const declined = { ...participant('cleo', 2), responseStatus: 'Decline' as const };
  const backupContacts = [participant('ben', 1), declined];
  const alarm = await addAlarm({ backupContacts, date: inMinutes(-5), creatorTimezone: 'Etc/UTC' });
  await whileOffline('anna', async ({ store, sync }) => {
    await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id));
    store.dispatch(sync.updateAlarmStatus(alarm.id, true));
  });
  const date = alarm.date + 24 * 60 * MINUTE;
  await waitFor(() => expect(ringsOf(alarm)).toEqual([date, date + 15 * MINUTE, date + 30 * MINUTE]));
  expect(await read(`alarms/${alarm.id}/status`)).toBe(true);
});

test('an alarm that was done ahead of time rings once it is restored, also without a line', async () => {
  const alarm = await addAlarm();
  const { store, sync } = phones.anna;
  await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id));
  store.dispatch(sync.deleteAlarm(alarm.id));
  await waitFor(() => expect(store.getState().alarms.recentlyDeletedAlarms.map(({ id }) => id)).toContain(alarm.id));
  await waitUntilSent('anna');
  await whileOffline('anna', async () => {
    store.dispatch(sync.restoreAlarm(alarm.id));
    expect(ringOf('anna', alarm)).toBe(alarm.date);
  });
  expect(ringOf('anna', alarm)).toBe(alarm.date);
});

test('an answer that comes late leaves the alarm as its creator has switched it meanwhile', async () => {
  const on = await addAlarm(both());
  await whileOffline('anna', async ({ store, sync }) => {
    await store.dispatch(sync.markAlarmAsAcknowledged(on.id));
    store.dispatch(sync.updateAlarmStatus(on.id, true));
  });
  await waitFor(() => expect(ringsOf(on)).toEqual([0, 15, 30].map((distance) => on.date + distance * MINUTE)));

  const { anna } = phones;
  const off = await addAlarm(kinds.buddy());
  await waitFor(() => expect(ringOf('ben', off)).toBeDefined());
  await whileOffline('ben', async ({ store, sync }) => {
    anna.store.dispatch(anna.sync.updateAlarmStatus(off.id, false));
    await waitUntilSent('anna');
    await store.dispatch(sync.markRecipientAlarmAsDone(off.id));
    await store.dispatch(sync.markRecipientAlarmAsUndone(off.id));
  });
  expect(await read(`alarms/${off.id}/status`)).toBe(false);
});

test.each([
  ['rings once', {}, undefined],
  ['repeats', { repeatType: 'days', repeat: '1' } as const, 24 * 60 * MINUTE],
])(
  'an alarm under way that %s is settled by its creator, and goes on when that is taken back',
  async (_, repetition, interval) => {
    const alarm = await addAlarm({ ...both(), date: inMinutes(-5), ...repetition });
    const today = [alarm.date + 15 * MINUTE, alarm.date + 30 * MINUTE];
    const others = () => ringsOf(alarm).slice(1);
    const { store, sync } = phones.anna;
    const settle = async (shown?: number) => {
      await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id, shown));
      await waitFor(() => expect(others().some((date) => date && date <= alarm.date + 30 * MINUTE)).toBe(false));
      expect(ringOf('anna', alarm)).toBe(interval && alarm.date + interval);
    };
    await waitFor(() => expect(others()).toEqual(today));
    await settle();
    await store.dispatch(sync.markPersonalAlarmAsUndone(alarm.id));
    await waitFor(() => expect(others()).toEqual(today));
    await settle();
    await settle(alarm.date); // a second tap on the same page
  },
);

test('a quick reminder goes once its answer is written, unless that was taken back before', async () => {
  const alarm = await addAlarm({ ...both(), creationMode: 'quickAlarm' });
  await whileOffline('anna', async ({ store, sync }) => {
    await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id));
    await store.dispatch(sync.markPersonalAlarmAsUndone(alarm.id));
  });
  expect(await read(`alarms/${alarm.id}/status`)).toBe(true);
  await phones.anna.store.dispatch(phones.anna.sync.skipPersonalAlarm(alarm.id));
  await waitUntilSent('anna');
  expect(await read(`alarms/${alarm.id}`)).toBeNull();
  await waitFor(() => expect(ringsOf(alarm)).toEqual([undefined, undefined, undefined]));
});

test('the history of an alarm begins anew, and its answers go on counting', async () => {
  const alarm = await addAlarm({ ...both(), repeatType: 'days', repeat: '1' });
  const { store, sync } = phones.anna;
  await store.dispatch(sync.markAlarmAsAcknowledged(alarm.id));
  const begin = Date.now();
  store.dispatch(sync.deleteAlarmHistory(alarm.id));
  await waitUntilSent('anna');
  expect(await read(`alarms/${alarm.id}/historyStartDate`)).toBeGreaterThanOrEqual(begin);
  expect(ringOf('anna', alarm)).toBe(alarm.date + 24 * 60 * MINUTE);
});

test('a new history ends no snooze, takes away no notice, and no follower hears of it', async () => {
  const link = { url: 'https://link', subscribers: { dora: '-copy' } };
  const alarm = await addAlarm({ ...daily, link, date: inMinutes(-20) });
  const { store, sync } = phones.anna;
  store.dispatch(sync.snoozeCreatorAlarm(alarm.id, 60 * MINUTE));
  const [snooze] = snoozesOf(alarm);
  const data = { subscriberAlarmId: alarm.id, alarmName: 'Medicine', alarmCreatorName: 'Ben' };
  const notice = JSON.stringify({ type: 'subscribedAlarmEdited', data });
  await backend.services.db.ref(`userInfos/${idOf('anna')}/alerts/-followed`).set(notice);
  const hasNotice = () =>
    store.getState().userInfo.systemAlerts.some(({ subscriberAlarmId }) => subscriberAlarmId === alarm.id);
  await waitFor(() => expect(hasNotice()).toBe(true));

  store.dispatch(sync.deleteAlarmHistory(alarm.id));
  await waitUntilSent('anna');
  expect(snooze).toBeGreaterThan(Date.now());
  expect(snoozesOf(alarm)[0]).toBe(snooze);
  expect(hasNotice()).toBe(true);
  expect(await read('userInfos/dora/alerts')).toBeNull();
});

/** Who rings in which place. Dora and Emil have no phone. */
const placesOf = async ({ id }: Alarm): Promise<string> => {
  const contacts = Object.values((await read(`alarms/${id}/backups/contacts`)) ?? {});
  return contacts
    .toSorted((a, b) => a.order - b.order)
    .map(({ name }) => name)
    .join(' ');
};
const four = () => ({
  backupContacts: [
    createTestParticipant('dora', { name: 'dora', order: 1 }),
    participant('ben', 2),
    participant('cleo', 3),
    createTestParticipant('emil', { name: 'emil', order: 4 }),
  ],
});

test('who declines goes to the end, and the others move up, also on phones that are closed', async () => {
  const alarm = await addAlarm(four());
  const { store, sync, pushes } = phones.ben;
  const respond = async (response: 'Accept' | 'Decline') => {
    await store.dispatch(sync.setBackupResponseStatusForAlarm(alarm.id, response));
    await waitUntilSent('ben');
  };
  await waitFor(() => expect(ringOf('cleo', alarm)).toBe(alarm.date + 45 * MINUTE));
  phones.anna.pushes.splice(0);
  await respond('Decline');
  expect(await placesOf(alarm)).toBe('dora cleo emil ben');
  await waitFor(() => expect(ringsOf(alarm)).toEqual([alarm.date, undefined, alarm.date + 30 * MINUTE]));
  expect(phones.cleo.pushes.at(-1)).toMatchObject({ type: 'backupAlarmAdded', message: '' });
  expect(phones.anna.pushes).toMatchObject([{ type: 'backupResponded' }]);

  pushes.splice(0);
  await respond('Accept');
  expect(await placesOf(alarm)).toBe('dora cleo emil ben');
  await waitFor(() => expect(ringOf('ben', alarm)).toBe(alarm.date + 60 * MINUTE));
});

test('two who decline offline leave no gap, and a button of an invitation counts like the first answer', async () => {
  const alarm = await addAlarm(four());
  await waitFor(() => expect([ringOf('ben', alarm), ringOf('cleo', alarm)]).not.toContain(undefined));
  const decline = ({ store, sync }: TestPhone) =>
    store.dispatch(sync.setBackupResponseStatusForAlarm(alarm.id, 'Decline', true));
  await whileOffline('ben', async (phone) => {
    await decline(phone);
    await nextMillisecond();
    await whileOffline('cleo', decline); // later, and back first
  });
  expect(await placesOf(alarm)).toBe('dora emil ben cleo');
  expect(ringsOf(alarm)).toEqual([alarm.date, undefined, undefined]);
  await whileOffline('ben', decline);
  expect(await placesOf(alarm)).toBe('dora emil cleo ben');

  const knownOrder = () =>
    findStored('ben', alarm)
      ?.backupContacts.map(({ name, order }) => `${order} ${name}`)
      .sort();
  await waitFor(() => expect(knownOrder()).toEqual(['1 dora', '2 emil', '3 cleo', '4 ben']));
  const third = alarm.date + 45 * MINUTE;
  await whileOffline('ben', async ({ store, sync }) => {
    await store.dispatch(sync.setBackupResponseStatusForAlarm(alarm.id, 'Accept'));
    expect(ringOf('ben', alarm)).toBe(third); // before the backend has given it that place
  });
  expect(await placesOf(alarm)).toBe('dora emil ben cleo');
  await waitFor(() => expect(ringOf('ben', alarm)).toBe(third));
});

test('of two who answer in the same millisecond both are seen', async () => {
  const alarm = await addAlarm(both());
  const lastUpdatedAt = Date.now() + 1;
  const place = backend.services.db.ref(`alarms/${alarm.id}`);
  for (const name of ['ben', 'cleo'] as const) {
    await place.update({ [`backups/contacts/${idOf(name)}/responseStatus`]: 'Accept', lastUpdatedAt });
  }
  const stored = () => phones.anna.store.getState().alarms.alarms.find(({ id }) => id === alarm.id);
  await waitFor(() =>
    expect(stored()?.backupContacts.map(({ responseStatus }) => responseStatus)).toEqual(['Accept', 'Accept']),
  );
});

test('what cannot be answered leaves nothing behind', async () => {
  const theirs = await addAlarm(kinds.buddy());
  await vi.waitUntil(async () => (await read(`alarms/${theirs.id}/recipient/deliveredOn`)) !== null);
  const { store, sync, alerts, GlobalConfig } = phones.anna;
  const before = await read('/');
  alerts.splice(0);
  for (const id of ['', 'gone', '../users', 'a/b', theirs.id]) {
    await store.dispatch(sync.markAlarmAsAcknowledged(id));
    await store.dispatch(sync.markPersonalParticipantAlarmAsUnskipped(id));
    await store.dispatch(sync.setBackupResponseStatusForAlarm(id, 'Accept'));
  }
  const { uid } = GlobalConfig;
  GlobalConfig.uid = undefined;
  await store.dispatch(sync.skipRecipientCreatorAlarm(theirs.id));
  GlobalConfig.uid = uid;
  expect(alerts).toHaveLength(16);
  expect(store.getState().pendingActions.softPendingActions).toEqual([]);
  expect(store.getState().alarmActions.alarmAcknowledgements).not.toHaveProperty([theirs.id]);
  expect(await read('/')).toEqual(before);
});

test('nobody accepts an alarm that does not ring for them, but may decline it', async () => {
  const alarm = await addAlarm({ backupContacts: [{ ...participant('ben', 1), state: 'inactive' }] });
  const { store, sync, alerts } = phones.ben;
  const answer = async (response: 'Accept' | 'Decline') => {
    await store.dispatch(sync.setBackupResponseStatusForAlarm(alarm.id, response));
    await waitUntilSent('ben');
    return await read(`alarms/${alarm.id}/backups/contacts/${idOf('ben')}/responseStatus`);
  };
  expect([await answer('Accept'), alerts.at(-1)]).toEqual(['Not Responded', "Alarm doesn't exist."]);
  expect(await answer('Decline')).toBe('Decline');
});

test('missed alarms of all kinds are marked as complete at once, without a line, and others hear of it', async () => {
  const past = { date: inMinutes(-90), historyStartDate: inMinutes(-100) };
  const anna = participant('anna', 1);
  const missed = [
    await addAlarm({ ...kinds.personal(), ...past }),
    await addAlarm({ ...kinds.group(), ...past, ...daily }),
    await addAlarm({ ...kinds.buddy(), ...past }),
    await addAlarm({ ...past, backupContacts: [anna] }, 'ben'),
    await addAlarm({ ...past, type: 'Group', backupContacts: [anna] }, 'ben'),
    await addAlarm({ ...past, ...daily, type: 'Recipient', recipient: anna }, 'ben'),
  ];
  await waitFor(() => missed.slice(3).forEach((alarm) => expect(findStored('anna', alarm)).toBeDefined()));
  await whileOffline('anna', async ({ store, sync }) => store.dispatch(sync.completeMissedAlarms()));
  const words = ['Done', 'Confirm', 'Skip', 'Skip', 'Confirm', 'Done'];
  await waitFor(() =>
    expect(missed.map((alarm) => wordsHeard(alarm, 'anna'))).toEqual(words.map((word) => [word, word])),
  );
});
