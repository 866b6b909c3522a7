import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { createAlarmObject } from '../model/alarm/storedForm';
import type { Alarm } from '../model/records/alarm';
import { getNextRingFromPayload } from '../model/rings/nextFromPayload';
import { createTestAlarm, createTestParticipant } from '../model/testing/alarms';
import { getFormattedDateAsStringInTimezone } from '../model/time/texts';
import { closeBackend, idOf, openUser, startBackend, type TestBackend } from '../sync/testing/phone';
import type { OwnNavigation } from '../ui/navigation/stack';

const HOUR = 3_600_000;
const DAY = 24 * HOUR;

/** What has been opened since the test began, with its title. */
const opened: string[] = [];
const stack: OwnNavigation = { dispatch: () => {}, getState: () => Object({ routes: [] }) };
const screens = {
  push: (_stack: unknown, name: string, { title = '' }: { title?: string } = {}) => opened.push(title || name),
  pop: () => {},
};

/** A phone that is where its user lives. */
async function openIn(timezone: string, name: string) {
  const phone = await openUser(backend, name);
  const { session } = await import('../model/session');
  session.timezone = () => timezone;
  await phone.travel(timezone);
  const { limits } = await import('../core/limits');
  const { openLink } = await import('./links');
  const { updateSubscriberAlarm } = await import('../sync/alarms/links/shared');
  const { coverDialogs, uncoverDialogs } = await import('../ui/dialogs/alarmCover');
  const { dispatch, getState } = phone.store;
  return {
    ...phone,
    timezone,
    limits,
    ring: coverDialogs,
    endRing: uncoverDialogs,
    open: (command: string, alarmId: string) =>
      dispatch(openLink(`https://quorel.example?command=${command}&alarmId=${alarmId}`, stack)),
    refresh: (alarmId: string) => dispatch(updateSubscriberAlarm(alarmId)),
    findCopy: (alarmId: string) => getState().alarms.alarms.find(({ parentLink }) => parentLink?.alarmId === alarmId),
    getNotices: () => getState().userInfo.systemAlerts.map(({ type }) => type),
  };
}
type Person = Awaited<ReturnType<typeof openIn>>;

let backend: TestBackend;
let anna: Person;
let ben: Person;

beforeAll(async () => {
  vi.doMock('../ui/navigation/stack', () => screens);
  vi.doMock('../platform/share', () => ({ share: {} }));
  vi.doMock('../platform/notifications/plannedNotifications', () => ({ plannedNotifications: {} }));
  vi.doMock('../sync/alarms/inactive', () => ({}));
  backend = await startBackend();
  anna = await openIn('Europe/Berlin', 'Anna');
  ben = await openIn('America/New_York', 'Ben');
  await write({ [`users/${idOf(ben)}/mobileNumber`]: '1701234567', [`users/${idOf(ben)}/countryCode`]: '49' });
  await vi.waitUntil(() => ben.store.getState().userInfo.mobileNumber);
});
afterAll(async () => {
  await closeBackend(backend);
  ['ui/navigation/stack', 'platform/share', 'sync/alarms/inactive'].forEach((name) => vi.doUnmock(`../${name}`));
});
beforeEach(() => {
  ben.endRing();
  opened.splice(0);
});

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const write = (changes: object) => backend.services.db.ref().update(changes);

let made = 0;
async function add(changes: Partial<Alarm>): Promise<Alarm> {
  const alarm = createTestAlarm({ id: `-alarm${(made += 1)}`, creator: idOf(anna), ...changes });
  anna.store.dispatch(anna.sync.addAlarm(alarm));
  await vi.waitFor(() => expect(anna.store.getState().pendingActions.pendingActions).toEqual([]));
  return alarm;
}
const share = (changes: Partial<Alarm>, relativeTimezone = false) =>
  add({ ...changes, link: { url: `https://link/${made}`, relativeTimezone } });
const edit = (alarm: Alarm, changes: Partial<Alarm>): void => {
  const stored = anna.store.getState().alarms.alarms.find(({ id }) => id === alarm.id);
  anna.store.dispatch(anna.sync.editAlarm({ ...(stored ?? alarm), ...changes }));
};

/** When the phone rings in the course of a year, by what its alarm clock knows. */
function getRings({ alarmClock }: Person, alarmId: string): number[] {
  const rings: number[] = [];
  let ring = alarmClock.rings.get(alarmId);
  while (ring && ring.alarmDate < Date.now() + 400 * DAY) {
    rings.push(ring.alarmDate);
    const next = getNextRingFromPayload(ring, 0);
    ring = next && { ...ring, ...next };
  }
  return rings;
}
/** As the clocks there show them. In the first days one zone may be ahead of the other. */
function getClockTimes(person: Person, alarmId: string): string[] {
  const show = (time: number, timezone: string) => getFormattedDateAsStringInTimezone(time, timezone);
  const [from, to] = [2, 390].map((days) => show(Date.now() + days * DAY, 'UTC'));
  const times = getRings(person, alarmId).map((ring) => show(ring, person.timezone));
  return times.filter((time) => time > (from ?? '') && time < (to ?? ''));
}

const at = (time: string) => Date.parse(`2026-06-01T${time}+02:00`); // a Monday
/** In New York the first rings on Sundays, and is moved to Tuesdays. */
const weekly = {
  date: at('00:30'),
  dateString: '2026-06-01 00:30',
  repeatType: 'daysOfWeek',
  repeat: 'every_mon',
} as const;
const hourly = {
  date: at('09:00'),
  dateString: '2026-06-01 09:00',
  repeatType: 'everyNHours',
  repeat: '9:0:17:0:2:every_mon,every_fri',
} as const;

test.each([
  ['weekly', 'moments', weekly, { repeat: 'every_tue', date: at('00:30') + DAY, dateString: '2026-06-02 00:30' }],
  ['weekly', 'clock times', weekly, { repeat: 'every_tue', date: at('00:30') + DAY, dateString: '2026-06-02 00:30' }],
  ['hourly', 'moments', hourly, { repeat: '9:0:17:0:3:every_wed' }],
  ['hourly', 'clock times', hourly, { repeat: '9:0:17:0:3:every_wed' }],
] as const)(
  'a %s alarm from Berlin rings in New York at the same %s, also after a change',
  async (_, what, rule, change) => {
    const shared = await share(rule, what === 'clock times');
    await ben.open('subscribeToAlarm', shared.id);
    expect(opened).toEqual(['You are all set!']);
    const { id = '' } = ben.findCopy(shared.id) ?? {};
    const getTimes = what === 'moments' ? getRings : getClockTimes;
    const expectSameTimes = async () => {
      await vi.waitFor(() => expect(getTimes(ben, id)).toEqual(getTimes(anna, shared.id)));
      expect(getTimes(ben, id).length).toBeGreaterThan(50);
    };
    await expectSameTimes();
    const before = getRings(ben, id);
    // The creator hears of it, and only then has somebody to tell.
    await vi.waitFor(() => {
      expect(anna.pushes.filter(({ alarmId }) => alarmId === shared.id)).toMatchObject([
        { type: 'alarmSubscribed', subscriberName: 'Ben' },
      ]);
      expect(anna.store.getState().alarms.alarms.find((alarm) => alarm.id === shared.id)?.link?.subscribers).toEqual({
        [idOf(ben)]: id,
      });
    });

    edit(shared, change);
    await vi.waitFor(() => expect(ben.getNotices()).toEqual(['subscribedAlarmEdited']));
    expect(getRings(ben, id)).toEqual(before);
    await ben.refresh(id);
    await expectSameTimes();
    expect([getRings(ben, id)[5] === before[5], ben.getNotices()]).toEqual([false, []]);

    anna.store.dispatch(anna.sync.deleteAlarm(shared.id));
    await vi.waitFor(() => expect(ben.getNotices()).toEqual(['subscribedAlarmDeleted']));
    ben.store.dispatch(ben.sync.deleteSubscriberAlarm(id));
    await vi.waitFor(() => expect([getRings(ben, id), ben.getNotices()]).toEqual([[], []]));
  },
);

test('a change that is ignored leaves the copy, and one that cannot be read its notice', async () => {
  const shared = await share({});
  await ben.open('subscribeToAlarm', shared.id);
  const { id = '' } = ben.findCopy(shared.id) ?? {};
  await vi.waitFor(async () => expect(await read(`alarms/${shared.id}/link/subscribers`)).toEqual({ [idOf(ben)]: id }));
  edit(shared, { name: 'Tea' });
  await vi.waitFor(() => expect(ben.getNotices()).toHaveLength(1));
  ben.store.dispatch(ben.sync.removeNoticesAbout(id));
  expect([ben.getNotices(), ben.findCopy(shared.id)?.name]).toEqual([[], 'Medicine']);

  edit(shared, { name: 'Coffee' });
  await vi.waitFor(() => expect(ben.getNotices()).toHaveLength(1));
  ben.setNetwork(false);
  await ben.refresh(id);
  expect([ben.getNotices().length, ben.alerts.at(-1)]).toEqual([1, expect.stringContaining('Device is offline')]);
  await ben.open('subscribeToAlarm', shared.id);
  expect([opened.length, ben.alerts.at(-1)]).toEqual([1, expect.stringContaining('Device is offline')]);
  ben.setNetwork(true);
  await ben.refresh(id);
  expect([ben.getNotices(), ben.findCopy(shared.id)?.name]).toEqual([[], 'Coffee']);
});

test('whoever follows over a line that dies hears of what was changed meanwhile', async () => {
  const shared = await share({});
  const stop = ben.store.subscribeToEach(() => {
    if (ben.findCopy(shared.id)) {
      stop();
      ben.setNetwork(false);
    }
  });
  await ben.open('subscribeToAlarm', shared.id);
  edit(shared, { date: shared.date + HOUR, dateString: '' });
  await vi.waitFor(() => expect(anna.store.getState().pendingActions.pendingActions).toEqual([]));
  expect(await read(`alarms/${shared.id}/link/subscribers`)).toBeNull();
  ben.setNetwork(true);
  void ben.store.dispatch(ben.sync.handleAllPendingActions());
  await vi.waitFor(() => expect(ben.getNotices()).toEqual(['subscribedAlarmEdited']));
  const { id = '' } = ben.findCopy(shared.id) ?? {};
  await ben.refresh(id);
  await vi.waitFor(() => expect(getRings(ben, id)).toEqual(getRings(anna, shared.id)));
});

test('a copy that is snoozed rings again after an update, unless it has another time', async () => {
  const shared = await share({});
  await ben.open('subscribeToAlarm', shared.id);
  const { id = '', date = 0 } = ben.findCopy(shared.id) ?? {};
  await vi.waitUntil(() => read(`alarms/${id}`));
  await write({ [`alarms/${id}/date`]: date - 2 * DAY }); // else it has not rung yet
  await vi.waitUntil(() => ben.findCopy(shared.id)?.date !== date);
  ben.store.dispatch(ben.sync.snoozeCreatorAlarm(id, HOUR));
  const isSnoozed = () => ben.alarmClock.snoozes.has(id);
  await vi.waitUntil(isSnoozed);
  const update = async (changes: Partial<Alarm>) => {
    edit(shared, changes);
    await vi.waitUntil(() => ben.getNotices().length > 0);
    await ben.refresh(id);
    await vi.waitFor(() => expect(ben.store.getState().pendingActions.pendingActions).toEqual([]));
  };
  await update({ name: 'Tea' });
  expect([ben.findCopy(shared.id)?.name, isSnoozed()]).toEqual(['Tea', true]);
  for (const status of [false, true]) {
    ben.store.dispatch(ben.sync.updateAlarmStatus(id, status));
    expect(isSnoozed()).toBe(false);
  }

  ben.store.dispatch(ben.sync.snoozeCreatorAlarm(id, HOUR));
  await update({ date: shared.date + HOUR, dateString: '' });
  expect(isSnoozed()).toBe(false);
  ben.store.dispatch(ben.sync.updateAlarmStatus(id, false));
  for (const hours of [2, 3]) {
    await update({ date: shared.date + hours * HOUR, dateString: '' });
    expect(ben.findCopy(shared.id)?.status).toBe(false);
    const switches = Object.values((await read(`alarmActions/${id}/alarmStatusChanges`)) ?? {});
    const getHeard = () => ben.store.getState().alarmActions.alarmStatusChanges[id]?.slice(-1);
    await vi.waitFor(() => expect(getHeard()).toEqual(switches));
  }
});

test('a follower hears that a journey moves the alarm of its creator, unless the copy goes by clock times', async () => {
  const [shared, relative] = [await share(weekly), await share(weekly, true)];
  for (const { id } of [relative, shared]) {
    await ben.open('subscribeToAlarm', id);
    await vi.waitUntil(() => read(`alarms/${id}/link/subscribers`));
  }
  const { id = '' } = ben.findCopy(shared.id) ?? {};
  for (const timezone of ['Asia/Tokyo', 'Europe/Berlin']) {
    await anna.travel(timezone);
    await vi.waitFor(() => expect(ben.getNotices()).toEqual(['subscribedAlarmEdited']));
    await ben.refresh(id);
    await vi.waitFor(() => expect(getRings(ben, id)).toEqual(getRings(anna, shared.id)));
    expect(ben.getNotices()).toEqual([]);
  }
});

test('a link that is tapped twice brings one alarm, and a deleted one is followed without a word', async () => {
  const shared = await share({});
  await Promise.all([ben.open('subscribeToAlarm', shared.id), ben.open('subscribeToAlarm', shared.id)]);
  await anna.open('subscribeToAlarm', shared.id);
  expect(opened).toEqual(['You are all set!', 'Duplicate Alarm', 'Duplicate Alarm']);

  const deleted = await share({});
  anna.store.dispatch(anna.sync.deleteAlarm(deleted.id));
  await vi.waitUntil(() => read(`alarms/${deleted.id}/link/deletedByCreator`));
  await ben.open('subscribeToAlarm', deleted.id);
  const queue = () => ben.store.getState().pendingActions.pendingActions;
  await vi.waitFor(() => expect(queue()).toEqual([]));
  expect(opened.at(-1)).toBe('You are all set!');
  expect(anna.pushes.filter(({ alarmId }) => alarmId === deleted.id)).toEqual([]);
});

test('the link that started the app brings no second alarm when Android hands it over again', async () => {
  const { share } = await import('../platform/share');
  const { openInitialLink } = await import('./links');
  const start = async (address: string | null): Promise<number> => {
    ben.GlobalConfig.initialDeepLinkHandled = false;
    share.getInitialLink = async () => address;
    await ben.store.dispatch(openInitialLink(stack));
    return ben.store.getState().alarms.alarms.filter(({ name }) => name === 'Webinar').length;
  };
  const link = `https://quorel.example?command=newAlarm&name=Webinar&timestamp=${Date.now() + DAY}`;
  expect([await start(link), await start(link), await start(null), await start(link)]).toEqual([1, 1, 1, 2]);

  const gone = 'https://quorel.example?command=subscribeToAlarm&alarmId=-gone';
  opened.splice(0);
  await start(gone);
  await start(gone);
  expect(opened).toHaveLength(2); // whoever taps again is answered again
});

test.each(['before', 'after'])('nothing opens while an alarm rings that began %s the answer came', async (when) => {
  const [earlier, shared] = [await share({}), await share({})];
  await ben.open('subscribeToAlarm', earlier.id);
  if (when === 'before') {
    ben.ring();
  }
  const stop = ben.store.subscribeToEach(() => ben.findCopy(shared.id) && ben.ring());
  const answer = ben.open('subscribeToAlarm', shared.id);
  for (const id of [earlier.id, earlier.id]) {
    await ben.refresh(ben.findCopy(id)?.id ?? ''); // the second one asks later, and so is answered later
  }
  await vi.waitUntil(() => when === 'before' || ben.findCopy(shared.id));
  stop();
  expect([opened, ben.findCopy(shared.id) !== undefined]).toEqual([['You are all set!'], when === 'after']);
  ben.endRing();
  await answer;
  expect(opened).toHaveLength(2);
});

const group = { id: '-us', name: 'Us' };
const member = () => createTestParticipant(idOf(cleo), { order: 1 });
let cleo: Person;

test.each([
  ['through its group', () => ({ backupGroup: { ...group, members: [member()] } }), 'backups/group/-us/members'],
  ['without a group', () => ({ backupContacts: [member()] }), 'backups/contacts'],
])('whoever joins a group alarm %s rings at its next occurrence, and knows the others', async (_, choose, place) => {
  cleo ??= await openIn('Europe/Berlin', 'Cleo');
  await write({ [`connections/${idOf(ben)}`]: null });
  await anna.store.dispatch(anna.sync.addNewGroup({ groupId: group.id, name: group.name, members: [member()] }));
  const alarm = await add({ type: 'Group', joinLink: 'x', ...choose() });
  await cleo.open('joinAlarm', alarm.id);
  await Promise.all([ben.open('joinAlarm', alarm.id), ben.open('joinAlarm', alarm.id)]);
  expect(opened).toEqual(['PhoneNumberRequiredScreen', 'You are all set!', 'Duplicate Alarm']);
  await vi.waitFor(() => expect(getRings(ben, alarm.id)).toEqual(getRings(anna, alarm.id)));
  expect(getRings(ben, alarm.id).length).toBeGreaterThan(300);
  expect(await read(`alarms/${alarm.id}/${place}/${idOf(ben)}`)).toMatchObject({
    ...{ id: idOf(ben), name: 'Ben', responseStatus: 'Accept', order: 1 },
  });
  expect(await read(`userInfos/${idOf(ben)}/backupForAlarms/${alarm.id}`)).toBe(alarm.date);
  await vi.waitFor(async () => {
    const known = Object.keys((await read(`connections/${idOf(ben)}`)) ?? {});
    expect(known.toSorted()).toEqual([idOf(anna), idOf(cleo)].toSorted());
  });
});

test('whom its creator takes out of a group alarm comes back by the creator, and not by the link', async () => {
  const contacts = [cleo, ben].map((person) => createTestParticipant(idOf(person), { order: 1 }));
  const alarm = await add({ type: 'Group', joinLink: 'x', backupContacts: contacts });
  const keep = async (backupContacts: typeof contacts, isInside: boolean) => {
    anna.store.dispatch(anna.sync.editAlarm({ ...alarm, backupContacts }, false));
    await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id) === isInside);
  };
  await vi.waitUntil(() => ben.alarmClock.rings.has(alarm.id));
  await keep(contacts.slice(0, 1), false);
  await ben.open('joinAlarm', alarm.id);
  expect([opened, ben.progress.at(-1)]).toEqual([[], 'error']);
  await keep(contacts, true);
});

test('whoever has left the group of an alarm can join both again', async () => {
  const left = { id: '-left', name: 'Left' };
  const members = [createTestParticipant(idOf(ben), { order: 1 })];
  await anna.store.dispatch(anna.sync.addNewGroup({ groupId: left.id, name: left.name, members }));
  const alarm = await add({ type: 'Group', joinLink: 'x', backupGroup: { ...left, members } });
  const rings = () => ben.alarmClock.rings.has(alarm.id);
  await vi.waitUntil(rings);
  await ben.store.dispatch(ben.sync.leaveGroup(left));
  await vi.waitUntil(() => !rings());
  await ben.open('joinAlarm', alarm.id);
  expect([opened, rings()]).toEqual([['You are all set!'], true]);
});

const open = { type: 'Group', joinLink: 'x' } as const;
const past = { date: Date.now() - HOUR, dateString: '', repeatType: '', repeat: '' } as const;
const ended = { endDate: Date.now() - HOUR };
const link = { url: 'https://elsewhere' };

test.each<[what: string, command: string, changes: Partial<Alarm>]>([
  ['following an alarm that is not shared', 'subscribeToAlarm', {}],
  ['following a past one', 'subscribeToAlarm', { ...past, link }],
  ['following one that has ended', 'subscribeToAlarm', { ...ended, link }],
  ['joining an alarm that is not open', 'joinAlarm', { type: 'Group' }],
  ['joining a personal one', 'joinAlarm', { joinLink: 'x' }],
  ['joining one that is off', 'joinAlarm', { ...open, status: false }],
  ['joining a deleted one', 'joinAlarm', { ...open, isDeleted: true }],
  ['joining a past one', 'joinAlarm', { ...open, ...past }],
  ['joining one that has ended', 'joinAlarm', { ...open, ...ended }],
  ['joining one that is gone', 'joinAlarm', { id: '-gone' }],
])('nothing comes of %s', async (_, command, changes) => {
  const alarm = createTestAlarm({ id: '-bad', creator: idOf(anna), ...changes });
  await write({ 'alarms/-bad': JSON.parse(JSON.stringify(createAlarmObject({ ...alarm, id: '-bad' }))) });
  const look = async () => [await read('alarms/-bad'), ben.store.getState().alarms, ben.store.getState().backupAlarms];
  const before = await look();
  await ben.open(command, alarm.id);
  expect(opened).toEqual(['Oops!']);
  expect(await look()).toEqual(before);
});

test('nobody joins the alarm of somebody blocked, which would not ring, or gets more alarms than a phone may hold', async () => {
  const [alarm, shared] = [await add(open), await share({})];
  const blocked = `userInfos/${idOf(ben)}/blockedContacts/${idOf(anna)}`;
  await write({ [blocked]: true });
  await vi.waitUntil(() => ben.store.getState().userInfo.blockedContacts.length > 0);
  await ben.open('joinAlarm', alarm.id);
  await write({ [blocked]: null });

  ben.limits.maxAllowedAlarms = -1;
  await ben.open('subscribeToAlarm', shared.id);
  ben.limits.maxAllowedAlarms = 500;
  expect([opened, ben.findCopy(shared.id)]).toEqual([['Oops!', 'Alarm Limit Reached'], undefined]);
});

test('a join that is refused says so, and nothing else', async () => {
  const backupGroup = { id: '-elsewhere', name: 'Elsewhere', members: [createTestParticipant(idOf(anna))] };
  const alarm = createTestAlarm({ id: '-refused', creator: idOf(anna), ...open, backupGroup });
  await write({ 'alarms/-refused': JSON.parse(JSON.stringify(createAlarmObject(alarm))) });
  await ben.open('joinAlarm', alarm.id);
  expect([opened, ben.progress.at(-1)]).toEqual([[], 'error']);
  expect(await read(`userInfos/${idOf(ben)}/backupForAlarms/${alarm.id}`)).toBeNull();
});
