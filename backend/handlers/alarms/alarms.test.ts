import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import * as S from 'firebase/storage';
import { afterAll, afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { createAlarmObject } from '../../../src/model/alarm/storedForm.ts';
import type { Alarm } from '../../../src/model/records/alarm.ts';
import { createTestAlarm, createTestParticipant } from '../../../src/model/testing/alarms.ts';
import { createFirebaseObjectForDeleteAlarm } from '../../../src/model/writes/deleteAlarm.ts';
import { clock } from '../../clock.ts';
import { startServer, type BackendServer } from '../../server.ts';
import { openClient, type Client, type Reply } from '../../tests/client.ts';
import { mendRecords } from '../mendRecords.ts';
import { tellOfPictures } from '../people/pictureStamps.ts';
import { change } from '../read.ts';
import { removeDeletedAlarms } from './removeDeletedAlarms.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-alarms-'));
const nothing = (): void => {};
const pushed: { to: string; data: Record<string, string> }[] = [];
const people = ['anna', 'ben', 'cleo', 'dora'] as const;
type Name = (typeof people)[number];

let server: BackendServer;
let clients: Record<Name, Client>;
let ids: Record<Name, string>;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: nothing, upgrade: nothing },
    wire: nothing,
    phones: {
      push: (to, data) => pushed.push({ to, data }) > 0,
      sms: () => true,
      call: () => true,
      hasNumber: () => true,
      numberOf: () => undefined,
    },
  }));
  const open = () => openClient(server);
  clients = { anna: open(), ben: open(), cleo: open(), dora: open() };
  const [anna, ben, cleo, dora] = await Promise.all(people.map((name) => clients[name].signUp()));
  ids = { anna: anna ?? '', ben: ben ?? '', cleo: cleo ?? '', dora: dora ?? '' };
});

const db = () => server.services.db;
const readAt = async (place: string): Promise<unknown> => (await db().ref(place).get()).val();

/** Everybody has a name, a number and a phone, and knows nobody. */
beforeEach(async () => {
  pushed.length = 0;
  const places = ['alarms', 'connections', 'recentlyDeletedAlarms', 'userSettings', 'textsTo'];
  await db()
    .ref()
    .update(Object.fromEntries(places.map((place) => [place, null])));
  for (const name of people) {
    await db().ref(`users/${ids[name]}`).update({ name, mobileNumber: '1', countryCode: '49' });
    await db()
      .ref(`userInfos/${ids[name]}`)
      .set({ deviceInfo: { deviceToken: name } });
  }
});

afterEach(() => {
  clock.turned = 0;
});

afterAll(async () => {
  await Promise.all(people.map((name) => clients[name].close()));
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

/** An alarm of Anna's with Ben, unless told otherwise. */
async function save(changes: Partial<Alarm> = {}): Promise<Alarm> {
  const backupContacts = [createTestParticipant(ids.ben)];
  const alarm = createTestAlarm({ creator: ids.anna, creatorName: 'Anna', backupContacts, ...changes });
  await db()
    .ref()
    .update({
      [`alarms/${alarm.id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
      [`userInfos/${alarm.creator}/alarms/${alarm.id}`]: alarm.date,
    });
  return alarm;
}

const outcomeOf = async (reply: Promise<Reply>): Promise<string> => {
  const { status, errorCode } = await reply;
  return errorCode ?? status;
};

const push = (from: Name, to: Name, notificationKey: string, userInfo: object): Promise<string> =>
  outcomeOf(clients[from].call('sendPushNotification', { uid: ids[to], notification: { notificationKey, userInfo } }));

test('a push goes only to somebody who has to do with the sender, and is of the kind that its key says', async () => {
  await save();
  await save({
    id: 'copy',
    creator: ids.cleo,
    backupContacts: [],
    parentLink: { url: 'x', alarmId: 'alarm-1', creatorName: 'Anna', creatorId: ids.anna },
  });
  const added = { type: 'participantAlarmDeleted', alarmId: 'alarm-1', alarmName: 'Tea', alarmCreatorName: 'Anna' };
  expect(await push('anna', 'ben', 'AddedAsBackupNotification', { ...added, alarm: 'Forged' })).toBe('success');
  expect(pushed).toEqual([
    {
      to: 'ben',
      data: {
        ...added,
        type: 'backupAlarmAdded',
        alarm: expect.stringContaining('"name":"Medicine"'),
        category: '',
        message: 'Anna added you as a participant to "Tea".',
      },
    },
  ]);

  const said = [
    await push('dora', 'ben', 'AddedAsBackupNotification', added),
    await push('anna', 'dora', 'AddedAsBackupNotification', added),
    await push('anna', 'ben', 'AddedAsBackupNotification', { ...added, alarmId: 'alarms/alarm-1' }),
    await push('anna', 'ben', 'toString', added),
    await push('anna', 'cleo', 'SubscribedAlarmEditedNotification', { subscriberAlarmId: 'copy' }),
    await push('ben', 'cleo', 'SubscribedAlarmEditedNotification', { subscriberAlarmId: 'copy' }),
    await push('anna', 'dora', 'SubscribedAlarmEditedNotification', { subscriberAlarmId: 'copy' }),
  ];
  expect(said).toEqual(['23', '23', '23', '23', 'success', '23', '23']);

  // A connection that is blocked can't speak by an alarm that has nothing to do with the two.
  await save({ id: 'elsewhere', creator: ids.cleo, backupContacts: [] });
  await db()
    .ref()
    .update({
      [`connections/${ids.ben}/${ids.dora}`]: { name: 'Dora' },
      [`userInfos/${ids.ben}/blockedContacts/${ids.dora}`]: true,
    });
  expect(await push('dora', 'ben', 'AddedAsBackupNotification', { ...added, alarmId: 'elsewhere' })).toBe('23');

  const removed = { alarmName: 'x'.repeat(50_000), alarmId: 'alarm-1' };
  await db().ref(`connections/${ids.dora}/${ids.anna}`).set({ name: 'Anna' });
  expect(await push('anna', 'dora', 'RemovedAsBackupNotification', removed)).toBe('success');
  expect(JSON.stringify(pushed.at(-1)).length).toBeLessThan(1000);
});

test('a push brings the alarm as it is now, and however large that is, it has room', async () => {
  const crowd = Array.from({ length: 50 }, (_, place) => createTestParticipant(`person${place}`));
  const backupGroup = { id: 'all', name: 'All', members: [...crowd, createTestParticipant(ids.ben)] };
  const texts = { alarmId: 'alarm-1', alarmName: '"'.repeat(200), alarmCreatorName: 'Ä'.repeat(200) };
  await save({ backupGroup, backupContacts: [], notes: 'x'.repeat(5000) });
  expect(await push('anna', 'ben', 'AddedAsParticipantNotification', texts)).toBe('success');
  const { alarm = '', message = '' } = pushed[0]?.data ?? {};
  expect(JSON.parse(alarm).backups.group.all.members).toEqual({ [ids.ben]: expect.objectContaining({ id: ids.ben }) });
  expect(Buffer.byteLength(JSON.stringify(pushed[0]?.data) + message)).toBeLessThan(4000);

  await save({ notes: 'Two pills' });
  await push('anna', 'ben', 'ParticipantAlarmEnabled', { alarmId: 'alarm-1' });
  expect(JSON.parse(pushed[1]?.data.alarm ?? '')).toMatchObject({ notes: 'Two pills' });
  await push('anna', 'ben', 'ParticipantAlarmDeleted', { alarmId: 'alarm-1' });
  await push('ben', 'anna', 'AddedAsParticipantNotification', { alarmId: 'alarm-1', alarm: 'Forged' });
  expect(pushed.slice(2).map(({ data }) => data.alarm)).toEqual([undefined, undefined]);
});

test('a kind of notice that its receiver has switched off arrives without a text', async () => {
  await save();
  const settings = { alarmsfromOthersNotifications: false };
  await db().ref(`userSettings/${ids.ben}/notificationSettings`).set(settings);
  const data = { alarmId: 'alarm-1', participantName: 'Anna' };
  expect(await push('anna', 'ben', 'ParticipantAlarmDeleted', data)).toBe('success');
  expect(await push('anna', 'ben', 'NewAlarmMessage', data)).toBe('success');
  expect(pushed.map((each) => each.data.message)).toEqual(['', 'Anna (): ']);
});

test("a push speaks its receiver's language, not the sender's", async () => {
  await save();
  await db().ref(`userInfos/${ids.anna}/deviceLocale`).set('en-GB');
  await db().ref(`userInfos/${ids.ben}/deviceLocale`).set('de-AT');
  const data = { alarmId: 'alarm-1', alarmName: 'Tee', alarmCreatorName: 'Anna' };
  expect(await push('anna', 'ben', 'ParticipantAlarmDeleted', data)).toBe('success');
  expect(pushed[0]?.data.message).toBe('Anna hat "Tee" gelöscht.');
});

test('a stranger is heard 50 times a day, and sets rings as often as need be; a contact is always heard', async () => {
  await save();
  const data = { alarmId: 'alarm-1', alarmName: 'Tea' };
  const pushMany = async (count: number): Promise<number> => {
    for (let turn = 0; turn < count; turn++) expect(await push('anna', 'ben', 'NewAlarmMessage', data)).toBe('success');
    return pushed.splice(0).filter(({ data: { message } }) => message !== '').length;
  };
  expect([await pushMany(60), await pushMany(2)]).toEqual([50, 0]);
  await clients.anna.call('notifyParticipantsOfTimezoneChange', { participantIds: JSON.stringify([ids.ben]) });
  expect(pushed.splice(0)).toMatchObject([{ data: { type: 'creatorTimezoneChanged', message: '' } }]);
  expect(await readAt(`userInfos/${ids.ben}/alerts`)).toBeNull();
  await db().ref(`userInfos/${ids.ben}/contacts/${ids.anna}`).set({ id: ids.anna });
  expect(await pushMany(2)).toBe(2);
  await db().ref(`userInfos/${ids.ben}/contacts`).remove();
  clock.turned += 24 * 3600_000;
  expect(await pushMany(1)).toBe(1);
});

test('people of one alarm, group or contact list get to know one another, and only contacts the number', async () => {
  const connect = (...names: Name[]): Promise<string> =>
    outcomeOf(clients.anna.call('addConnections', { uids: names.map((name) => ids[name]).join() }));
  const known = async (): Promise<string[]> => {
    const nameOf = (id: string) => people.find((name) => ids[name] === id);
    return Object.entries((await readAt('connections')) ?? {})
      .map(([uid, others]) => `${nameOf(uid)}: ${Object.keys(others).map(nameOf).toSorted().join()}`)
      .toSorted();
  };
  await save();
  expect(await connect('ben', 'cleo')).toBe('31');
  expect(await connect('ben', 'cleo', 'anna')).toBe('success');
  expect(await known()).toEqual(['anna: ben', 'ben: anna']);

  await db()
    .ref(`userInfos/${ids.anna}/groups/-family/members`)
    .set({ [ids.anna]: { order: 1 }, [ids.cleo]: { order: 2 } });
  await db().ref(`userInfos/${ids.anna}/contacts/${ids.dora}`).set({ name: 'Dora' });
  await connect('ben', 'cleo', 'dora', 'anna');
  expect(await known()).toEqual(['anna: ben,cleo,dora', 'ben: anna', 'cleo: anna', 'dora: anna']);
  expect(await readAt(`connections/${ids.dora}/${ids.anna}`)).toEqual({
    name: 'anna',
    mobileNumber: '1',
    countryCode: '49',
  });
  const withoutNumber = { mobileNumber: '', countryCode: '' };
  expect(await readAt(`connections/${ids.ben}/${ids.anna}`)).toEqual({ name: 'anna', ...withoutNumber });
  expect(await readAt(`connections/${ids.anna}/${ids.dora}`)).toEqual({ name: 'dora', ...withoutNumber });
});

test('a phone learns which of its alarms are gone', async () => {
  await save();
  const ask = (alarmIds: string) => clients.ben.call('findDeletedAlarms', { alarmIds });
  expect(await ask('["alarm-1","gone"]')).toEqual({ status: 'success', deletedAlarmIds: ['gone'] });
  expect(await ask('gone')).toMatchObject({ status: 'failure' });
});

test('whoever has only the link of an alarm learns all but telephone numbers', async () => {
  const unnamed = { name: '+49 151 1', mobileNumber: '+49 151 1' };
  const { id, name } = await save({ backupContacts: [createTestParticipant(ids.ben, unnamed)] });
  const group = { id: 'us', name: 'Us', members: [createTestParticipant(ids.ben)] };
  await save({ id: 'grouped', backupContacts: [], backupGroup: group });
  const numbers = /\+49/;
  for (const alarmId of [id, 'grouped']) {
    expect(JSON.stringify(await readAt(`alarms/${alarmId}`))).toMatch(numbers);
    const told = await clients.dora.call('readSharedAlarm', { alarmId });
    expect(told.result?.alarm).toMatchObject({ id: alarmId, name, creatorName: 'Anna' });
    expect(JSON.stringify(told)).toContain(ids.ben);
    expect(JSON.stringify(told)).not.toMatch(numbers);
    await expect(clients.dora.read(`alarms/${alarmId}`)).rejects.toThrow('denied');
  }
  expect(await clients.dora.call('readSharedAlarm', { alarmId: 'gone' })).toMatchObject({ result: { alarm: null } });
});

test('the occurrences of an alarm are counted for those who take part, no more than a page of its history at once', async () => {
  const [start, now] = [Date.parse('2026-01-01T08:00Z'), Date.parse('2026-06-01T08:00Z')];
  const times = { date: start, firstAlarmDate: start, historyStartDate: start - 1, creatorTimezone: 'UTC' };
  await save({ ...times, repeatType: 'everyMHoursNMinutes', repeat: '1:0' });
  const count = async (name: Name, startTime: unknown, endTime: unknown) => {
    const request = { alarmId: 'alarm-1', startTime, endTime };
    const reply = await clients[name].call('getPreviousOccurrencesOfAlarmBetweenTime', request);
    return reply.errorCode ?? JSON.parse(Object(reply).alarmOccurrences).length;
  };
  const day = 24 * 3600_000;
  expect([
    await count('anna', now - 2 * day, now),
    await count('ben', 0, now),
    await count('ben', 0, start),
    await count('ben', now - day, 'now'),
    await count('dora', now - day, now),
  ]).toEqual([48, 720, 0, '30', '31']);
});

test("a creator's new zone reaches alarms without one, and those who take part in alarms that moved", async () => {
  const declined = createTestParticipant(ids.dora, { responseStatus: 'Decline' });
  await save({ creatorTimezone: undefined, backupContacts: [createTestParticipant(ids.ben), declined] });
  await save({
    id: 'pinned',
    name: 'Pinned',
    timezoneSetting: 'explicit',
    backupContacts: [createTestParticipant(ids.cleo)],
  });
  expect(await outcomeOf(clients.anna.call('updateCreatorTimezoneForAlarms', { timezone: 'Nowhere' }))).toBe('30');
  await clients.anna.call('updateCreatorTimezoneForAlarms', { timezone: 'Asia/Tokyo' });
  expect(await readAt('alarms/alarm-1')).toMatchObject({ creatorTimezone: 'Asia/Tokyo', creatorTimezoneOffset: -540 });
  expect(await readAt('alarms/pinned/creatorTimezone')).toBe('Europe/Berlin');

  const participantIds = JSON.stringify([ids.ben, ids.cleo, ids.dora]);
  const notify = (change: object) =>
    clients.anna.call('notifyParticipantsOfTimezoneChange', { participantIds, currentTimezoneOffset: -540, ...change });
  await notify({ isDstChange: false, dstStart: true });
  await notify({ isDstChange: true, dstStart: true, movedAlarmIds: '["alarm-1","pinned"]' });
  await notify({ isDstChange: true, dstStart: false, movedAlarmIds: '["pinned"]' });
  const pushes = pushed.map(({ to, data: { type, creatorId, message } }) => [to, type, creatorId, message]);
  expect(pushes.filter(([to]) => to === 'dora').map(([, , , message]) => message)).toEqual(['', '', '']);
  expect(pushes.filter(([to]) => to !== 'dora')).toEqual([
    ['ben', 'creatorTimezoneChanged', ids.anna, expect.stringMatching(/^anna moved to a different time zone/)],
    ['ben', 'creatorTimezoneChanged', ids.anna, expect.stringMatching(/^anna started observing/)],
    ['ben', 'creatorTimezoneChanged', ids.anna, ''], // none of Ben's rings has moved, and yet his phone must know
  ]);
  const notices = Object.values((await readAt(`userInfos/${ids.ben}/alerts`)) ?? {}).map((text) => JSON.parse(text));
  const data = { creatorName: 'anna', impactedAlarmNames: ['Medicine'] };
  expect(notices).toEqual([
    { type: 'creatorTimezoneChanged', data },
    { type: 'dstChanged', data, dstStart: true },
  ]);
  expect(await readAt(`userInfos/${ids.dora}/alerts`)).toBe(null);

  await db().ref('alarms/alarm-1/name').set('x'.repeat(100_000));
  await notify({ isDstChange: true });
  await notify({ isDstChange: true });
  expect(JSON.stringify(await readAt(`userInfos/${ids.ben}/alerts`)).length).toBeLessThan(1000);
});

test('a picture that changes a hundred times is told of twice, and a time beyond all calendars hides nobody else', async () => {
  const images = { avatarThumbnailUpdatedOn: 1.7e308, avatarFullImageUpdatedOn: 1.7e308 };
  await db().ref(`userInfos/${ids.cleo}/images`).set(images);
  await db().ref(`userInfos/${ids.dora}/images`).set({ avatarThumbnailUpdatedOn: 5 });
  await db()
    .ref(`connections/${ids.ben}`)
    .set({ [ids.cleo]: { name: 'Cleo' }, [ids.dora]: { name: 'Dora' } });
  const stamps = `userInfos/${ids.ben}/pictureStamps`;
  const heard: unknown[] = [];
  db()
    .ref(stamps)
    .on('value', (list) => heard.push(list.val()));
  await vi.waitUntil(() => heard.length === 1);
  expect(await clients.ben.call('followPictures', {})).toEqual({ status: 'success' });
  db().ref(stamps).off();
  expect(heard).toEqual([null, { [ids.cleo]: 0, [ids.dora]: 5 }]); // all in one piece: there may be a thousand

  const written = vi.spyOn(server.database, 'onWritten');
  const tellOfPicture = tellOfPictures(db());
  await Promise.all(Array.from({ length: 100 }, () => tellOfPicture(ids.dora)));
  const tellingsOf = (uid: string) => written.mock.calls.filter(([place]) => place.join('/') === `${stamps}/${uid}`);
  expect(tellingsOf(ids.dora)).toHaveLength(2);

  await db().ref(stamps).remove();
  written.mockClear().mockImplementation(([, , , person]) => {
    const times = tellingsOf(ids.cleo).length;
    if (person !== ids.cleo || times > 3) return;
    server.database.write(['userInfos', ids.cleo, 'images'], { avatarFullImageUpdatedOn: times }, 'backend');
  });
  await clients.ben.call('followPictures', {});
  expect([tellingsOf(ids.cleo).length, tellingsOf(ids.dora).length]).toEqual([4, 1]); // nobody is told of anew for her
  written.mockRestore();
});

test('participants are put in order by those who take part, also by two at once', async () => {
  const people = [ids.ben, ids.cleo, 'emil'].map((id, index) =>
    createTestParticipant(id, {
      order: index + 1,
      responseStatus: id === 'emil' ? 'Accept' : 'Decline',
      seenOn: 9 - index,
    }),
  );
  await save({ backupContacts: people });
  const savedAt = await readAt('alarms/alarm-1/lastUpdatedAt');
  const order = (name: Name, alarmId: string) => outcomeOf(clients[name].call('orderParticipants', { alarmId }));
  expect([await order('dora', 'alarm-1'), await order('ben', 'gone'), await order('ben', 'a/b')]).toEqual([
    '31',
    '31',
    '31',
  ]);
  // Meanwhile the alarm is there for everybody else, such as a push that is about it.
  const meanwhile = Array.from({ length: 20 }, () => order('cleo', 'alarm-1'));
  expect(new Set(await Promise.all([order('ben', 'alarm-1'), ...meanwhile]))).toEqual(new Set(['success']));
  const places = async () => {
    const contacts = await readAt('alarms/alarm-1/backups/contacts');
    return Object.values(contacts ?? {})
      .map(({ id, order: place }) => `${place} ${id}`)
      .toSorted();
  };
  expect(await places()).toEqual(['1 emil', `2 ${ids.cleo}`, `3 ${ids.ben}`]);

  const changedAt = await readAt('alarms/alarm-1/lastUpdatedAt');
  expect(changedAt).toBeGreaterThan(Number(savedAt)); // or phones would keep the copy that they have
  await order('ben', 'alarm-1');
  expect(await readAt('alarms/alarm-1/lastUpdatedAt')).toBe(changedAt);
});

test('an alarm without a time of change, or work that fails half-way, stops no change of anybody', async () => {
  await save({ lastUpdatedAt: undefined });
  await db().ref(`userInfos/${ids.ben}/backupForAlarms/alarm-1`).set(1);
  expect(await outcomeOf(clients.ben.call('blockExistingAlarms', { contactId: ids.anna }))).toBe('success');
  const record = await readAt('alarms/alarm-1');
  expect(record).toMatchObject({
    lastUpdatedAt: expect.any(Number),
    backups: { contacts: { [ids.ben]: { blocked: true } } },
  });

  const fail = (before: unknown) => {
    if (before) throw new Error('Half-way');
    return before;
  };
  await expect(change(db(), 'alarms/alarm-1', fail)).rejects.toThrow('Half-way');
  await change(db(), 'alarms/alarm-1', (before) => before && { ...before, order: NaN });
  expect(await readAt('alarms/alarm-1')).toEqual(record);
});

test('nobody keeps a change out of a record by writing into it without end', async () => {
  await save();
  let count = 0;
  await change(db(), 'alarms/alarm-1', (before) => {
    server.database.write(['alarms', 'alarm-1', 'notes'], { '': `${++count}` }, 'backend');
    return before && { ...before, name: 'New' };
  });
  expect(await readAt('alarms/alarm-1')).toMatchObject({ name: 'New', notes: `${count}` });
});

test.each([
  ['long', ['x'.repeat(768)]],
  ['long, since it takes half an emoji for a whole one', [`${'x'.repeat(740)}\ud800`]],
  ['deep', Array<string>(29).fill('x')],
])('nobody stops the changes of all others by a path that is for the official client too %s', async (_, keys) => {
  await save();
  const place = ['alarms', 'alarm-1', 'status', ...keys];
  server.database.write(place, { '': { x: 1 } }, 'backend'); // as it may be there from before the rules refused it
  await change(db(), 'alarms/alarm-1', (before) => before && { ...before, name: 'New' });
  expect(await readAt('alarms/alarm-1/name')).toBe('New');
});

test('an organisation learns who answered the alarm of its incident, and when first', async () => {
  const incident = { enterpriseAccountId: 'acme', alertId: 'fire', incidentId: 'one' };
  await save({ enterpriseAlertIncident: incident });
  await db().ref(`userInfos/${ids.ben}/backupForAlarms/alarm-1`).set(1);
  const acknowledge = (name: Name, changes: object = {}) =>
    outcomeOf(clients[name].call('handleAlertIncidentAcknowledged', { ...incident, acknowledgedAt: 5, ...changes }));
  const said = [
    await acknowledge('dora'),
    await acknowledge('ben', { incidentId: 'two' }),
    await acknowledge('ben', { incidentId: '../x' }),
    await acknowledge('ben'),
    await acknowledge('ben', { acknowledgedAt: 7 }),
  ];
  expect(said).toEqual(['31', '31', '30', 'success', 'success']);
  const known = { acknowledgements: { [ids.ben]: { name: 'ben', acknowledgedAt: 5 } } };
  expect(await readAt('alertIncidents')).toEqual({ acme: { fire: { one: known } } });
});

test('what stops phones and was stored before the rules refused it goes, and old alarms name their group', async () => {
  const group = { id: 'us', name: 'Us', members: [createTestParticipant(ids.ben)] };
  const { id } = await save({ backupContacts: [], backupGroup: group });
  await db().ref(`alarms/${id}/groupId`).remove();
  expect(await clients.dora.read(`alarms/${id}`)).toMatchObject({ id });
  const places = ['alarms', `alarms/${id}`, `alarms/${id}/backups/group`, `userInfos/${ids.ben}/backupForAlarms`];
  for (const place of places) await db().ref(`${place}/hasOwnProperty`).set(1);
  const outOfReach = ['alarms', 'odd', 'status', 'x'.repeat(760)]; // for the official client
  server.database.write(outOfReach, { hasOwnProperty: 1 }, 'backend');
  await mendRecords(server.services);
  server.database.write(outOfReach, { '': null }, 'backend');
  expect(JSON.stringify(server.database.root)).not.toContain('hasOwnProperty');
  expect(await readAt(`alarms/${id}/groupId`)).toBe('us');
  await expect(clients.dora.read(`alarms/${id}`)).rejects.toThrow('denied');
});

test('deleted alarms go for good after 30 days; what others follow keeps its record', async () => {
  const share = async (id: string, subscribers = {}) => {
    const url = `https://quorel.example/link/${id}`;
    const link = `https://quorel.example?command=subscribeToAlarm&alarmId=${id}`;
    const texts = {
      pages: { android: 'a', ios: 'i', other: 'o' },
      social: { title: 'Tea', description: '', image: '' },
    };
    await db()
      .ref()
      .update({ [`shortLinks/${id}`]: { shortLink: url, link, ...texts }, [`links/${id}`]: { dynamicLink: url } });
    return { link: { url, subscribers } };
  };
  const readLinks = async () =>
    [await readAt('shortLinks'), await readAt('links')].map((links) => Object.keys(links ?? {}));
  const photos: string[] = [];
  const saveWithPhoto = async (id: string, changes: Parameters<typeof save>[0] = {}) => {
    const place = S.ref(clients.anna.storage, `/images/${id}/alarmPhotoFullImage.jpg`);
    await S.uploadBytes(place, Buffer.from('photo'), { contentType: 'image/jpeg' });
    const alarmPhotoUrl = await S.getDownloadURL(place);
    photos.push(alarmPhotoUrl);
    return save({ ...changes, id, alarmPhotoUrl });
  };
  const alarms = [
    await saveWithPhoto('alarm-1'),
    await saveWithPhoto('shared', await share('shared', { [ids.cleo]: 'copy' })),
    await saveWithPhoto('unfollowed', await share('unfollowed')),
    await saveWithPhoto('restored', await share('restored')),
  ];
  for (const alarm of alarms) {
    await clients.anna.update(createFirebaseObjectForDeleteAlarm(alarm, { time: clock.now() }).own);
  }
  await db().ref('alarms/restored/isDeleted').remove();
  const due = (): Promise<unknown> => readAt('recentlyDeletedAlarms');
  clock.turned += 29 * 24 * 3600_000;
  await removeDeletedAlarms(server.services);
  expect(Object.keys((await due()) ?? {})).toHaveLength(4);
  expect(await readLinks()).toEqual(Array(2).fill(['restored', 'shared', 'unfollowed']));

  clock.turned += 2 * 24 * 3600_000;
  await vi.waitUntil(async () => (await due()) === null);
  const left = await readAt('alarms');
  expect(left).toEqual({ shared: expect.anything(), restored: expect.anything() });
  expect(left).toHaveProperty('shared.link.deletedByCreator', true);
  expect(left).not.toHaveProperty('shared.backups');
  expect(left).toHaveProperty('restored.backups');
  expect(await readLinks()).toEqual([['restored'], ['restored']]);
  expect(await readAt(`userInfos/${ids.anna}/recentlyDeletedAlarms`)).toEqual({ restored: alarms[3]?.date });
  expect(await Promise.all(photos.map(async (address) => (await fetch(address)).status))).toEqual([403, 200, 403, 200]);
});

test('a deleted alarm takes no picture of somebody else along, though it has the same id', async () => {
  const place = S.ref(clients.ben.storage, `/images/${ids.ben}/avatarFullImage.jpg`);
  await S.uploadBytes(place, Buffer.from('photo'), { contentType: 'image/jpeg' });
  const alarm = createTestAlarm({ id: ids.ben, creator: ids.anna, alarmPhotoUrl: await S.getDownloadURL(place) });
  await clients.anna.update({
    [`alarms/${alarm.id}`]: JSON.parse(JSON.stringify(createAlarmObject(alarm))),
    [`userInfos/${alarm.creator}/alarms/${alarm.id}`]: alarm.date,
  });
  await clients.anna.update(createFirebaseObjectForDeleteAlarm(alarm, { time: clock.now() }).own);
  clock.turned += 31 * 24 * 3600_000;
  await removeDeletedAlarms(server.services);
  expect(await readAt(`alarms/${alarm.id}`)).toBe(null);
  expect((await fetch(alarm.alarmPhotoUrl ?? '')).status).toBe(200);
});
