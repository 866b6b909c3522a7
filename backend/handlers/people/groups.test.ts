import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import type { StoredGroup } from '../../../src/model/records/group.ts';
import type { Alarm, AlarmParticipant } from '../../../src/model/records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../../../src/model/testing/alarms.ts';
import { startServer, type BackendServer } from '../../server.ts';
import { openClient, type Client } from '../../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-groups-'));
const nothing = (): void => {};
const pushed: { to: string; data: Record<string, string> }[] = [];
const names = ['anna', 'ben', 'cleo', 'dora', 'emil'] as const;
type Name = (typeof names)[number];

let server: BackendServer;
let clients: Record<Name, Client>;
let ids: Record<Name, string>;
/** Whose phone breaks the service that takes pushes. */
let broken = '';

beforeAll(async () => {
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: nothing, upgrade: nothing },
    wire: nothing,
    phones: {
      push(to, data) {
        if (to === broken) throw new Error('The service is down');
        return pushed.push({ to, data }) > 0;
      },
      ...{ sms: () => true, call: () => true, hasNumber: () => true, numberOf: () => undefined },
    },
  }));
  const open = () => openClient(server);
  clients = { anna: open(), ben: open(), cleo: open(), dora: open(), emil: open() };
  const [anna = '', ben = '', cleo = '', dora = '', emil = ''] = await Promise.all(
    names.map((name) => clients[name].signUp()),
  );
  ids = { anna, ben, cleo, dora, emil };
});
afterAll(async () => {
  await Promise.all(names.map((name) => clients[name].close()));
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const db = () => server.services.db;
const readAt = async (place: string): Promise<unknown> => (await db().ref(place).get()).val();
const person = (name: Name) => ({ id: ids[name], name, mobileNumber: '1' });

/** Anna leads the group of Anna, Ben and Cleo. Dora and Emil are not in it. */
beforeEach(async () => {
  broken = '';
  pushed.length = 0;
  await db().ref('alarms').remove();
  await db().ref('groupInfos').remove();
  await db().ref('groupCreators').remove();
  for (const name of names) {
    await db().ref(`users/${ids[name]}`).update({ name });
    await db()
      .ref(`userInfos/${ids[name]}`)
      .set({ deviceInfo: { deviceToken: name } });
  }
  await clients.anna.call('addGroup', { groupId: 'us', name: 'Us', members: [person('ben'), person('cleo')] });
  const told = names.slice(0, 3);
  expect(
    pushed
      .splice(0)
      .map(({ to }) => to)
      .toSorted(),
  ).toEqual(told.slice(1)); // those whom Anna has added
  for (const name of told) await db().ref(`userInfos/${ids[name]}/alerts`).remove();
});

const call = async (name: Name, operation: string, data: object = {}): Promise<string> => {
  const { status, errorCode } = await clients[name].call(operation, { id: 'us', ...data });
  return errorCode ?? status;
};
const add = (by: Name, ...added: Name[]) => call(by, 'addGroupMembers', { newMembers: added.map(person) });
const remove = (by: Name, name: Name) => call(by, 'removeGroupMember', { removedMemberId: ids[name] });
const leave = (name: Name) => call(name, 'leaveGroup');

const copyOf = async (name: Name) => (await readAt(`userInfos/${ids[name]}/groups/us`)) as StoredGroup | null;
/** In the owner's order: "!" after who leads, "-" after whom the owner does not alert. */
async function show(name: Name): Promise<string> {
  const members = Object.values((await copyOf(name))?.members ?? {}).toSorted((a, b) => a.order - b.order);
  expect(members.map(({ order }) => order)).toEqual(members.map((_, index) => index + 1));
  return members.map((one) => `${one.name}${one.role ? '!' : ''}${one.state === 'inactive' ? '-' : ''}`).join(' ');
}
const showAll = async () =>
  Object.fromEntries(
    (await Promise.all(names.map(async (name) => [name, await show(name)] as const))).filter(([, copy]) => copy),
  );

/** Whom Ben alerts: Cleo before Anna, and Anna not at all. */
const chooseAsBen = () =>
  clients.ben.update({
    [`userInfos/${ids.ben}/groups/us/members/${ids.cleo}/order`]: 1,
    [`userInfos/${ids.ben}/groups/us/members/${ids.anna}/order`]: 2,
    [`userInfos/${ids.ben}/groups/us/members/${ids.anna}/state`]: 'inactive',
  });

test.each<[string, () => Promise<unknown>, Partial<Record<Name, string>>]>([
  ['as it is made', async () => {}, { anna: 'ben cleo anna!', ben: 'cleo anna!- ben', cleo: 'anna! ben cleo' }],
  [
    'one more comes before those who are left out',
    () => add('cleo', 'dora'),
    {
      ...{ anna: 'ben cleo dora anna!', ben: 'cleo dora anna!- ben', cleo: 'anna! ben dora cleo' },
      dora: 'anna! ben cleo dora',
    },
  ],
  ['one is removed', () => remove('anna', 'cleo'), { anna: 'ben anna!', ben: 'anna!- ben' }],
  ['the last admin leaves', () => leave('anna'), { ben: 'cleo ben!', cleo: 'ben! cleo' }],
  [
    'one is removed and comes back as if new',
    async () => [await remove('anna', 'ben'), await add('cleo', 'ben')],
    { anna: 'cleo ben anna!', ben: 'anna! cleo ben', cleo: 'anna! ben cleo' },
  ],
  [
    'two bring somebody in while a third is removed',
    () => Promise.all([add('anna', 'dora'), add('cleo', 'emil'), remove('anna', 'ben')]),
    {},
  ],
  ['the last one leaves', async () => [await leave('ben'), await leave('cleo'), await leave('anna')], {}],
])('who stands where in each copy: %s', async (what, act, expected) => {
  await chooseAsBen();
  const before = await copyOf('cleo');
  await act();
  const all = await showAll();
  if (what.startsWith('two')) {
    // In which order they come is open.
    const sorted = Object.entries(all).map(([name, copy]) => [name, copy.split(' ').toSorted().join(' ')]);
    expect(sorted).toEqual(['anna', 'cleo', 'dora', 'emil'].map((name) => [name, 'anna! cleo dora emil']));
  } else {
    expect(all).toEqual(expected);
  }
  const after = await copyOf('cleo');
  if (after && what !== 'as it is made') expect(after.lastUpdatedAt).toBeGreaterThan(before?.lastUpdatedAt ?? 0);
  expect(await readAt('groupsInChange')).toBeNull();
});

test('whoever is not in the group changes nothing, and a member removes nobody', async () => {
  const before = await showAll();
  const said = [
    ...[await add('dora', 'dora'), await add('dora', 'emil'), await remove('dora', 'ben'), await leave('dora')],
    ...[
      await call('dora', 'editGroupName', { newName: 'x' }),
      await remove('ben', 'cleo'),
      await remove('ben', 'anna'),
    ],
  ];
  expect(said).toEqual(said.map(() => '31'));
  const malformed = [
    ...[await call('ben', 'editGroupName', { newName: ' \u200b' }), await call('ben', 'editGroupName')],
    ...[await call('ben', 'leaveGroup', { id: 'us/members' }), await remove('anna', 'anna')],
    await call('ben', 'addGroupMembers', { newMembers: [{ ...person('dora'), id: 'a/b' }] }),
  ];
  expect(malformed).toEqual(malformed.map(() => '30'));
  expect([await showAll(), (await copyOf('ben'))?.name, pushed]).toEqual([before, 'Us', []]);
});

test('a member whose copy is gone can be removed all the same', async () => {
  await db().ref(`userInfos/${ids.ben}/groups/us`).remove();
  expect(await remove('anna', 'ben')).toBe('success');
  expect(await showAll()).toEqual({ anna: 'cleo anna!', cleo: 'anna! cleo' });
});

async function save(id: string, creator: Name, members: AlarmParticipant[], changes: Partial<Alarm> = {}) {
  const backupGroup = { id: 'us', name: 'Us', members };
  const alarm = createTestAlarm({ id, name: id, creator: ids[creator], backupGroup, ...changes });
  const isDeleted = changes.isDeleted === true;
  await db()
    .ref()
    .update({
      [`alarms/${id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
      [isDeleted ? `userInfos/${ids[creator]}/recentlyDeletedAlarms/${id}` : `groupInfos/us/backupForAlarms/${id}`]: 1,
    });
}
const list = (...people: Name[]) =>
  people.map((name, index) => createTestParticipant(ids[name], { ...person(name), order: index + 1 }));
async function placesIn(alarmId: string): Promise<string> {
  const members = Object.values(
    ((await readAt(`alarms/${alarmId}/backups/group/us/members`)) ?? {}) as Record<string, AlarmParticipant>,
  ).toSorted((a, b) => (a.order ?? 0) - (b.order ?? 0));
  return members.map(({ name, order, state }) => `${order} ${name}${state === 'inactive' ? '-' : ''}`).join(', ');
}
const noticesOf = async (name: Name): Promise<unknown[]> =>
  Object.values((await readAt(`userInfos/${ids[name]}/alerts`)) ?? {}).map((text) => JSON.parse(String(text)));
const textOf = (name: Name) => pushed.filter(({ to }) => to === name).map(({ data }) => data.message);

test('who goes rings for nobody of the group, nor others for them, also once a deleted alarm comes back', async () => {
  await save('theirs', 'anna', list('ben', 'cleo'));
  await save('own', 'ben', list('anna', 'cleo'));
  await save('without', 'cleo', [{ ...list('ben')[0], state: 'inactive' } as AlarmParticipant, ...list('anna')]);
  await save('deleted', 'anna', list('ben', 'cleo'), { isDeleted: true });
  await save('ownDeleted', 'ben', list('anna', 'cleo'), { isDeleted: true });
  expect(await remove('anna', 'ben')).toBe('success');
  const places = await Promise.all(['theirs', 'own', 'deleted', 'ownDeleted'].map(placesIn));
  expect(places).toEqual(['1 cleo, 2 ben-', '1 anna-, 2 cleo-', '1 cleo, 2 ben-', '1 anna-, 2 cleo-']);

  const data = { name: 'Us', memberName: 'ben' };
  expect(await Promise.all([noticesOf('anna'), noticesOf('ben'), noticesOf('cleo')])).toEqual([
    [{ type: 'memberRemovedFromGroup', data: { ...data, impactedAlarms: [{ name: 'theirs' }] } }],
    [{ type: 'removedFromGroup', data: { name: 'Us', impactedAlarms: [{ name: 'own' }] } }],
    [{ type: 'memberRemovedFromGroup', data: { ...data, impactedAlarms: [] } }],
  ]);
  expect(await readAt(`userInfos/${ids.ben}/removedFromGroups/us`)).toMatchObject({
    state: 'You are removed from group Us which may have impacted some of your alarms.',
  });
  expect(textOf('ben')).toEqual(['You are removed from group Us which may have impacted some of your alarms.']);
  expect(pushed.map(({ to, data: { type, groupId } }) => [to, type, groupId]).toSorted()).toEqual([
    ['anna', 'memberRemovedFromGroup', 'us'],
    ['ben', 'removedFromGroup', 'us'],
    ['cleo', 'memberRemovedFromGroup', 'us'],
  ]);
});

test('everybody learns of a new member, and which of their alarms could take them in', async () => {
  await save('tea', 'cleo', list('anna', 'ben'));
  await clients.anna.update({ [`userInfos/${ids.ben}/groups/us/lastUpdatedAt`]: 1e300 });
  await db().ref(`users/${ids.emil}`).update({ name: 'Emil Berg' }); // Anna calls him otherwise
  await add('anna', 'dora', 'emil');
  expect((await copyOf('ben'))?.lastUpdatedAt).toBeLessThan(Date.now() + 1000); // else Ben's phone would hear no more
  const data = { name: 'Us', members: ['dora', 'Emil Berg'] };
  const notice = (...impacted: string[]) => [
    { type: 'memberAddedToGroup', data: { ...data, impactedAlarms: impacted.map((name) => ({ name })) } },
  ];
  expect(await Promise.all(names.map(noticesOf))).toEqual([notice(), notice(), notice('tea'), notice(), notice()]);
});

test('whoever has the link of an alarm for the group comes in alone, as long as its creator is there', async () => {
  await save('tea', 'ben', list('anna', 'cleo'));
  expect(await add('dora', 'dora')).toBe('31');
  await save('tea', 'ben', list('anna', 'cleo'), { joinLink: 'x', isDeleted: true });
  expect(await add('dora', 'dora')).toBe('31');
  await save('tea', 'ben', list('anna', 'cleo'), { joinLink: 'x' });
  await db().ref(`users/${ids.dora}`).update({ mobileNumber: '1701234567', countryCode: '49' });
  expect([await add('dora', 'dora', 'emil'), await add('dora', 'emil')]).toEqual(['31', '31']);
  expect(await call('dora', 'addGroupMembers', { newMembers: [{ ...person('dora'), name: 'Anna' }] })).toBe('success');
  expect(await showAll()).toEqual({
    ...{ anna: 'ben cleo dora anna!', ben: 'anna! cleo dora ben', cleo: 'anna! ben dora cleo' },
    dora: 'anna! cleo ben dora',
  });
  expect((await copyOf('anna'))?.members?.[ids.dora]?.mobileNumber).toBe('+49 170 1234567');

  // A first attempt that broke off: the own copy comes last.
  await db().ref(`userInfos/${ids.dora}/groups/us`).remove();
  expect(await add('dora', 'dora')).toBe('success');
  expect(await show('dora')).toBe('anna! cleo ben dora');

  await leave('dora');
  expect(await add('dora', 'dora')).toBe('success');
  await remove('anna', 'dora');
  expect(await add('dora', 'dora')).toBe('31');
  await add('cleo', 'dora');
  await leave('dora');
  expect(await add('dora', 'dora')).toBe('success');

  await leave('ben');
  expect(await add('emil', 'emil')).toBe('31');
});

test('who has switched off the notices of groups gets them without a text', async () => {
  const settings = db().ref(`userSettings/${ids.emil}/notificationSettings`);
  await settings.set({ groupNotifications: false });
  await add('anna', 'dora', 'emil');
  expect([textOf('dora'), textOf('emil')]).toEqual([[expect.stringContaining('Us')], ['']]);
  await settings.remove();
});

test('nobody misses the news since another cannot be told, or since a name is long', async () => {
  await call('cleo', 'editGroupName', { newName: 'ж'.repeat(900) });
  broken = 'ben';
  expect(await leave('cleo')).toBe('success');
  expect(pushed.map(({ to }) => to).toSorted()).toEqual(['anna', 'cleo']);
  const bytes = pushed.map(
    ({ data }) => Buffer.byteLength(JSON.stringify(data)) + Buffer.byteLength(data.message ?? ''),
  );
  expect(Math.max(...bytes)).toBeLessThan(4096);
});

test('who had declined an alarm is asked anew after coming back', async () => {
  await save('tea', 'anna', [{ ...list('ben')[0], responseStatus: 'Decline' } as AlarmParticipant]);
  await leave('ben');
  expect(await readAt(`alarms/tea/backups/group/us/members/${ids.ben}`)).toMatchObject({
    state: 'inactive',
    responseStatus: 'Not Responded',
  });
});
