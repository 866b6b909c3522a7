import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm';
import type { Group } from '../../model/records/group';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const MINUTE = 60_000;
const inMinutes = (count: number): number => (Math.floor(Date.now() / MINUTE) + count) * MINUTE;
const family = { groupId: '-family', name: 'Family' };

let backend: TestBackend;
let anna: TestPhone;
let ben: TestPhone;
let cleo: TestPhone;

/** Cleo's app is closed: only pushes tell her phone what has changed. */
beforeAll(async () => {
  backend = await startBackend();
  anna = await openUser(backend, 'Anna');
  ben = await openUser(backend, 'Ben');
  cleo = await openUser(backend, 'Cleo');
  await vi.waitUntil(async () => (await read(`userInfos/${idOf(cleo)}/deviceInfo/deviceToken`)) !== null);
  cleo.leaveHome();
  await anna.store.dispatch(anna.sync.addNewGroup({ ...family, members: [person(ben, 'Ben')] }));
  await vi.waitUntil(() => groupOf(anna) && groupOf(ben));
});
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const person = (phone: TestPhone, name: string) => ({ id: idOf(phone), name, mobileNumber: '' });
const groupOf = (phone: TestPhone, groupId = family.groupId): Group | undefined =>
  phone.store.getState().groups.groups.find(({ id }) => id === groupId);
const namesIn = (phone: TestPhone): string[] | undefined =>
  groupOf(phone)
    ?.members.toSorted((a, b) => a.order - b.order)
    .map(({ name }) => name);
const ringOf = (phone: TestPhone, { id }: Alarm): number | undefined => phone.alarmClock.rings.get(id)?.fireDate;
const waitUntilSent = (phone: TestPhone) =>
  vi.waitFor(() => expect(phone.store.getState().pendingActions.pendingActions).toEqual([]));

async function addAlarm(creator: TestPhone, id: string, changes: Partial<Alarm>): Promise<Alarm> {
  const alarm = createTestAlarm({ id, creator: idOf(creator), historyStartDate: inMinutes(-10), ...changes });
  creator.store.dispatch(creator.sync.addAlarm(alarm));
  await waitUntilSent(creator);
  return alarm;
}
const forGroup = (...members: ReturnType<typeof person>[]): Partial<Alarm> => ({
  backupGroup: {
    ...{ id: family.groupId, name: family.name },
    members: members.map((member, index) => createTestParticipant(member.id, { ...member, order: index + 1 })),
  },
});
const once = (date: number): Partial<Alarm> => ({ date, repeatType: '', repeat: '' });

test('a new member rings for the alarms of the group, and who goes is silent; their copies say who is left', async () => {
  // It rings now, and Anna has snoozed it.
  const everyDay = { date: inMinutes(-2), type: 'Group', ...forGroup(person(ben, 'Ben')) } as const;
  const daily = await addAlarm(anna, '-daily', everyDay);
  const personal = await addAlarm(anna, '-personal', { ...once(inMinutes(180)), ...forGroup(person(ben, 'Ben')) });
  await vi.waitFor(() => expect(ringOf(ben, personal)).toBe(personal.date + 15 * MINUTE));
  anna.store.dispatch(anna.sync.snoozeCreatorAlarm(daily.id, 10 * MINUTE, inMinutes(0)));
  await vi.waitFor(() => expect(anna.alarmClock.snoozes.has(daily.id)).toBe(true));
  const snoozed = anna.alarmClock.snoozes.get(daily.id);

  const newcomers = [person(cleo, 'Cleo')];
  await anna.store.dispatch(anna.sync.addGroupMembers({ id: family.groupId, name: family.name }, newcomers));
  anna.store.dispatch(anna.sync.makeGroupMembersActiveInAlarms(family.groupId, newcomers));
  await vi.waitFor(() => {
    expect([namesIn(anna), namesIn(ben)]).toEqual([
      ['Ben', 'Cleo', 'Anna'],
      ['Anna', 'Cleo', 'Ben'],
    ]);
    expect(ringOf(cleo, personal)).toBe(personal.date + 30 * MINUTE);
    expect(ringOf(cleo, daily)).toBeGreaterThan(inMinutes(20 * 60)); // tomorrow, as for everybody
    expect(ringOf(cleo, daily)).toBe(ringOf(ben, daily));
    expect(cleo.pushes.map(({ type }) => type)).toContain('backupAlarmAdded');
  });
  await waitUntilSent(anna);
  expect(await read(`alarms/${daily.id}/lastSnoozeByCreatorOn`)).toEqual(expect.any(Number));
  expect(anna.alarmClock.snoozes.get(daily.id)).toEqual(snoozed);

  await ben.store.dispatch(ben.sync.editGroupName(family.groupId, ' Crew '));
  await vi.waitFor(() => expect([groupOf(anna)?.name, groupOf(ben)?.name]).toEqual(['Crew', 'Crew']));
  expect(await read(`userInfos/${idOf(cleo)}/groups/${family.groupId}/name`)).toBe('Crew');

  // Only Anna may remove others.
  const crew = { id: family.groupId, name: 'Crew' };
  expect(await ben.store.dispatch(ben.sync.removeGroupMember(crew, person(cleo, 'Cleo')))).toBe(false);
  expect(await anna.store.dispatch(anna.sync.removeGroupMember(crew, person(ben, 'Ben')))).toBe(true);
  await vi.waitFor(() => {
    expect([ringOf(ben, personal), ringOf(ben, daily)]).toEqual([undefined, undefined]);
    expect(ringOf(cleo, personal)).toBe(personal.date + 15 * MINUTE);
    expect(namesIn(anna)).toEqual(['Cleo', 'Anna']);
    expect(groupOf(ben)).toMatchObject({ isRemovedGroup: true, members: [], state: expect.stringContaining('Crew') });
  });

  // Cleo's phone, closed, hears that Anna has gone, whose alarms for the group are hers alone from now on.
  expect(await anna.store.dispatch(anna.sync.leaveGroup(crew))).toBe(true);
  await vi.waitFor(() => expect([ringOf(cleo, personal), ringOf(cleo, daily)]).toEqual([undefined, undefined]));
  expect(ringOf(anna, personal)).toBe(personal.date);
  expect(await read(`userInfos/${idOf(cleo)}/groups/${family.groupId}/members`)).toEqual({
    [idOf(cleo)]: { ...person(cleo, 'Cleo'), order: 1, role: 'admin' },
  });
});

test('a closed phone falls silent when its owner is removed, and so do the others for its own alarms', async () => {
  const team = { id: '-team', name: 'Team' };
  const members = [person(cleo, 'Cleo'), person(anna, 'Anna')];
  await ben.store.dispatch(ben.sync.addNewGroup({ groupId: team.id, name: team.name, members }));
  await vi.waitUntil(() => groupOf(anna, team.id));
  const date = inMinutes(180);
  const inTeam = (...people: ReturnType<typeof person>[]): Partial<Alarm> => {
    const { backupGroup } = forGroup(...people);
    return { ...once(date), backupGroup: backupGroup && { ...backupGroup, ...team } };
  };
  const theirs = await addAlarm(ben, '-theirs', inTeam(...members));
  const together = await addAlarm(ben, '-together', { ...inTeam(...members), type: 'Group' });
  const own = await addAlarm(cleo, '-own', inTeam(person(ben, 'Ben'), person(anna, 'Anna')));
  const rings = (phone: TestPhone) => [theirs, together, own].map((alarm) => ringOf(phone, alarm));
  const after = (minutes: number) => date + minutes * MINUTE;
  await vi.waitFor(() => {
    expect(rings(cleo)).toEqual([after(15), after(0), date]);
    expect(rings(anna)).toEqual([after(30), after(0), after(30)]);
  });

  expect(await ben.store.dispatch(ben.sync.removeGroupMember(team, person(cleo, 'Cleo')))).toBe(true);
  await vi.waitFor(() => {
    expect(rings(cleo)).toEqual([undefined, undefined, date]);
    expect(rings(anna)).toEqual([after(15), after(0), undefined]);
    expect(rings(ben)).toEqual([after(0), after(0), undefined]);
  });

  // Whoever leaves hears of it the same way.
  anna.leaveHome();
  expect(await anna.store.dispatch(anna.sync.leaveGroup(team))).toBe(true);
  await vi.waitFor(() => expect(rings(anna)).toEqual([undefined, undefined, undefined]));
  expect(rings(ben)).toEqual([after(0), after(0), undefined]);
});

test('an alarm that was made or changed before its creator heard who has left keeps nobody waiting', async () => {
  const band = { id: '-band', name: 'Band' };
  const members = [person(ben, 'Ben'), person(cleo, 'Cleo')];
  await anna.store.dispatch(anna.sync.addNewGroup({ groupId: band.id, name: band.name, members }));
  const { backupGroup } = forGroup(...members);
  const inBand = { ...once(inMinutes(180)), backupGroup: backupGroup && { ...backupGroup, ...band } };
  const changed = await addAlarm(anna, '-changed', inBand);
  await anna.store.dispatch(anna.sync.removeGroupMember(band, person(ben, 'Ben')));
  const added = await addAlarm(anna, '-added', inBand);
  anna.store.dispatch(anna.sync.editAlarm({ ...changed, name: 'Tea' }));
  await waitUntilSent(anna);
  const after = added.date + 15 * MINUTE;
  await vi.waitFor(() => expect([added, changed].map((alarm) => ringOf(cleo, alarm))).toEqual([after, after]));
  expect([added, changed].map((alarm) => ringOf(ben, alarm))).toEqual([undefined, undefined]);

  // Ben, who is out, rings alone for what he makes for it.
  const bens = await addAlarm(ben, '-bens', inBand);
  expect([ben, cleo].map((phone) => ringOf(phone, bens))).toEqual([bens.date, undefined]);
});

test('an admin says who may alert a member, also when somebody has no copy of the group; others may not', async () => {
  const choir = '-choir';
  await anna.store.dispatch(
    anna.sync.addNewGroup({ groupId: choir, name: 'Choir', members: [person(ben, 'Ben'), person(cleo, 'Cleo')] }),
  );
  await backend.services.db.ref(`userInfos/${idOf(cleo)}/groups/${choir}`).remove();
  const others = [person(cleo, 'Cleo'), person(anna, 'Anna')];
  const states = await anna.sync.readMemberStates(choir, idOf(ben), others);
  expect(states).toEqual([{ id: idOf(anna), name: 'Anna', state: 'active' }]);

  const asInactive = others.map(({ id, name }) => ({ id, name, state: 'inactive' as const }));
  const stateForBen = () => read(`userInfos/${idOf(anna)}/groups/${choir}/members/${idOf(ben)}/state`);
  await ben.store.dispatch(ben.sync.updateMemberState(choir, idOf(ben), asInactive));
  expect([ben.progress.at(-1), await stateForBen()]).toEqual(['error', null]);
  await anna.store.dispatch(anna.sync.updateMemberState(choir, idOf(ben), asInactive));
  expect([anna.progress.at(-1), await stateForBen()]).toEqual(['error', 'inactive']); // only Cleo's is refused
  expect(await read(`userInfos/${idOf(cleo)}/groups/${choir}`)).toBeNull();
});

test('whoever was removed and comes back keeps the group', async () => {
  const duo = { id: '-duo', name: 'Duo' };
  const bens = person(ben, 'Ben');
  await anna.store.dispatch(anna.sync.addNewGroup({ groupId: duo.id, name: duo.name, members: [bens] }));
  await vi.waitUntil(() => groupOf(ben, duo.id));
  await anna.store.dispatch(anna.sync.removeGroupMember(duo, bens));
  await vi.waitUntil(() => groupOf(ben, duo.id)?.isRemovedGroup);
  await anna.store.dispatch(anna.sync.addGroupMembers(duo, [bens]));
  await vi.waitUntil(() => !groupOf(ben, duo.id)?.isRemovedGroup);
  await ben.sync.readMemberStates(duo.id, idOf(anna), [bens]); // what the phone asked before has been answered
  expect(groupOf(ben, duo.id)?.members).toHaveLength(2);
});
