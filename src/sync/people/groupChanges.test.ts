import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm';
import type { Group } from '../../model/records/group';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import {
  closeBackend,
  closePhones,
  idOf,
  openUser,
  startBackend,
  type TestBackend,
  type TestPhone,
} from '../testing/phone';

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
afterAll(async () => {
  await closePhones();
  await closeBackend(backend);
});

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const person = (phone: TestPhone, name: string) => ({ id: idOf(phone), name, mobileNumber: '' });
const groupOf = (phone: TestPhone): Group | undefined =>
  phone.store.getState().groups.groups.find(({ id }) => id === family.groupId);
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
  const daily = await addAlarm(anna, '-daily', { date: inMinutes(-2), ...forGroup(person(ben, 'Ben')) });
  const personal = await addAlarm(anna, '-personal', { ...once(inMinutes(180)), ...forGroup(person(ben, 'Ben')) });
  await vi.waitFor(() => expect(ringOf(ben, personal)).toBe(personal.date + 15 * MINUTE));
  anna.store.dispatch(anna.sync.snoozeCreatorAlarm(daily.id, 10 * MINUTE, inMinutes(0)));

  const newcomers = [person(cleo, 'Cleo')];
  await anna.store.dispatch(anna.sync.addGroupMembers({ id: family.groupId, name: family.name }, newcomers));
  anna.store.dispatch(anna.sync.makeGroupMembersActiveInAlarms(family.groupId, newcomers));
  await vi.waitFor(() => {
    expect([namesIn(anna), namesIn(ben)]).toEqual([
      ['Ben', 'Cleo', 'Anna'],
      ['Anna', 'Cleo', 'Ben'],
    ]);
    expect(ringOf(cleo, personal)).toBe(personal.date + 30 * MINUTE);
    expect(ringOf(cleo, daily)).toBeDefined();
    expect(cleo.pushes.map(({ type }) => type)).toContain('backupAlarmAdded');
  });
  await waitUntilSent(anna);
  expect(await read(`alarms/${daily.id}/lastSnoozeByCreatorOn`)).toEqual(expect.any(Number));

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
