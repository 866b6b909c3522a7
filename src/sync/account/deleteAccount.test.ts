import { afterAll, afterEach, beforeAll, expect, test, vi } from 'vitest';
import { finishDeletions } from '../../../backend/handlers/account/deleteAccount';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms';
import { newNumber, openOwner, signUpWith } from '../testing/numbers';
import { closeBackend, idOf, openUser, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

const MINUTE = 60_000;
const inMinutes = (count: number): number => (Math.floor(Date.now() / MINUTE) + count) * MINUTE;
const DELETED = 'Your account has been deleted.';

let backend: TestBackend;

beforeAll(async () => {
  backend = await startBackend();
});
afterEach(() => vi.unstubAllGlobals());
afterAll(() => closeBackend(backend));

const read = async (place: string): Promise<unknown> => (await backend.services.db.ref(place).get()).val();
const write = (changes: object): Promise<void> => backend.services.db.ref().update(changes);
const person = (phone: TestPhone, name: string) => ({ id: idOf(phone), name, mobileNumber: '' });
const heldBy = ({ store }: TestPhone): string[] => {
  const { alarms, backupAlarms } = store.getState();
  return [...alarms.alarms, ...backupAlarms.alarms].map(({ id }) => id).toSorted();
};
const ringsOf = ({ alarmClock }: TestPhone): string[] => [...alarmClock.rings.keys()].toSorted();
const noticesOf = ({ store }: TestPhone) =>
  store
    .getState()
    .userInfo.systemAlerts.filter(({ type }) => type === 'memberDeletedAccount')
    .map(({ impactedAlarms = [], impactedGroups = [] }) => [impactedAlarms.toSorted(), impactedGroups]);

async function addAlarm(creator: TestPhone, name: string, changes: Partial<Alarm> = {}): Promise<void> {
  const made = { id: name, name, creator: idOf(creator), date: inMinutes(120), repeatType: '', repeat: '' } as const;
  creator.store.dispatch(creator.sync.addAlarm(createTestAlarm({ ...made, ...changes })));
  await vi.waitFor(() => expect(creator.store.getState().pendingActions.pendingActions).toEqual([]));
}

const withPeople = (...phones: TestPhone[]): Partial<Alarm> => ({
  backupContacts: phones.map((phone, index) => createTestParticipant(idOf(phone), { order: index + 1 })),
});

const restart = vi.fn<() => void>();
const deleteAccount = (phone: TestPhone, reason = 'Too loud'): Promise<boolean> =>
  phone.store.dispatch(phone.sync.deleteAccount(reason, restart));
const startsOf = (phone: TestPhone): number => restart.mock.calls.length + phone.onSessionEnded.mock.calls.length;

const shortLinkOf = (alarmId: string, shortLink: string) => ({
  shortLink,
  link: `https://quorel.example/?command=subscribeToAlarm&alarmId=${alarmId}`,
  pages: { android: '', ios: '', other: '' },
  social: { title: '', description: '', image: '' },
});

/** Counts of a day, who made a group, what the makers were told. */
const STAYS = /^\/(accounts|groupCreators|groupsMadeBy|textsTo|tickets|ticketsOf)\/|\/groups\/family\/creator$/;

/** All places that name the user. */
function findPlaces(uid: string, value: unknown = backend.database.root, path = ''): string[] {
  if (typeof value !== 'object' || value === null) {
    return String(value).includes(uid) ? [path] : [];
  }
  return Object.entries(value).flatMap(([key, child]) =>
    key.includes(uid) ? [`${path}/${key}`] : findPlaces(uid, child, `${path}/${key}`),
  );
}

test('a deleted account takes its alarms along, also from a closed phone, and the others are told', async () => {
  const number = newNumber();
  const anna = await openOwner(backend, number, 'Anna');
  const ben = await openUser(backend, 'Ben');
  const cleo = await openUser(backend, 'Cleo');
  const uid = idOf(anna);
  await vi.waitUntil(async () => (await read(`userInfos/${idOf(cleo)}/deviceInfo/deviceToken`)) !== null);
  const members = [person(ben, 'Ben'), person(cleo, 'Cleo')];
  await anna.store.dispatch(anna.sync.addNewGroup({ groupId: 'family', name: 'Family', members }));
  const inGroup = (phones: TestPhone[]): Partial<Alarm> => ({
    backupGroup: { id: 'family', name: 'Family', members: withPeople(...phones).backupContacts ?? [] },
  });

  await addAlarm(anna, 'hers', withPeople(ben, cleo));
  await addAlarm(anna, 'hers for all', { type: 'Group', ...inGroup([ben, cleo]) });
  await addAlarm(anna, 'hers, deleted', withPeople(ben));
  anna.store.dispatch(anna.sync.deleteAlarm('hers, deleted'));
  const forBuddy = { type: 'Recipient', recipientAlarmInterval: '15mins' } as const;
  await addAlarm(anna, 'for Ben', { ...forBuddy, recipient: createTestParticipant(idOf(ben)) });
  await addAlarm(ben, 'for Anna', { ...forBuddy, recipient: createTestParticipant(uid) });
  await addAlarm(cleo, 'for Anna, too', { ...forBuddy, recipient: createTestParticipant(uid) });
  await addAlarm(ben, 'his', withPeople(anna, cleo));
  await addAlarm(ben, 'his for all', { type: 'Group', ...inGroup([anna, cleo]) });
  const parentLink = { url: 'http://localhost/link/abc', alarmId: 'shared', creatorName: 'Anna', creatorId: uid };
  await addAlarm(anna, 'shared');
  await write({ 'alarms/shared/link/url': parentLink.url });
  await addAlarm(cleo, 'copy', { parentLink });
  await addAlarm(ben, 'followed');
  await write({
    'alarms/followed/link': { url: 'x', subscribers: { [uid]: 'hers' } },
    'links/key': { dynamicLink: parentLink.url, deepLink: 'x' },
    'shortLinks/abc': shortLinkOf('shared', parentLink.url),
    'conversations/alarms/his/m': { id: 'm', text: 'Hello', createdAt: 1, userId: uid },
    'conversations/alarms/hers/m': { id: 'm', text: 'Hello', createdAt: 1, userId: idOf(ben) },
    [`userInfos/${idOf(cleo)}/contacts/${uid}`]: { id: uid, name: 'Anna', mobileNumber: '1', source: 'quorel' },
    [`userInfos/${idOf(cleo)}/contacts/${idOf(ben)}`]: { ...person(ben, 'Ben'), source: 'quorel' },
    [`contactOwners/${uid}/${idOf(cleo)}`]: true, // Anna does not know her number
    'alarmActions/hers/alarmAcknowledgements/1/x/y': { timestamp: 1, response: 'Done' },
    [`conversations/unseenMessages/his/${uid}`]: 2,
    [`conversations/currentlyTyping/his/${uid}`]: true,
    'checklists/shopping': { id: 'shopping', creator: uid, name: 'Shopping' },
    [`userInfos/${uid}/checklists/shopping`]: true,
    [`userInfos/${uid}/invitedContacts/future`]: { id: 'future', name: 'Eve', mobileNumber: '' },
    [`inviters/future/${uid}`]: true,
    [`userSettings/${uid}/colorScheme`]: 'dark',
  });
  const all = ['copy', 'for Anna, too', 'hers', 'hers for all', 'his', 'his for all'];
  await vi.waitFor(() => expect(ringsOf(cleo)).toEqual(all));
  cleo.leaveHome();
  anna.alerts.length = 0;

  const rounds: Promise<void>[] = [];
  const timer = setInterval(() => rounds.push(finishDeletions(backend.services)), 15); // comes at any time
  expect(await deleteAccount(anna)).toBe(true);
  clearInterval(timer);
  await Promise.all(rounds);
  expect([anna.alerts, startsOf(anna), ringsOf(anna), heldBy(anna)]).toEqual([[DELETED], 1, [], []]);
  expect(anna.storage.texts).not.toHaveProperty('uid');
  await vi.waitFor(
    () =>
      expect([ringsOf(cleo), heldBy(ben)]).toEqual([
        ['copy', 'his', 'his for all'],
        ['followed', 'his', 'his for all'],
      ]),
    5000,
  );
  const after15Minutes = inMinutes(120) + 15 * MINUTE;
  await vi.waitFor(() => expect(cleo.alarmClock.rings.get('his')?.fireDate).toBeLessThanOrEqual(after15Minutes));
  expect(cleo.pushes.filter(({ type }) => type === 'creatorTimezoneChanged')).toHaveLength(3);
  expect(await read('alarms/his/backups/contacts')).toEqual({ [idOf(cleo)]: expect.objectContaining({ order: 1 }) });
  await vi.waitFor(() =>
    expect(noticesOf(ben)).toEqual([
      [['for Anna', 'for Ben', 'hers', 'hers for all', 'his', 'his for all'], ['Family']],
    ]),
  );
  await cleo.openHome();
  await vi.waitFor(() =>
    expect(noticesOf(cleo)).toEqual([[['copy', 'for Anna, too', 'hers', 'hers for all'], ['Family']]]),
  );
  const { members: left } = Object(await read(`userInfos/${idOf(cleo)}/groups/family`));
  expect(left).toEqual({
    [idOf(ben)]: expect.objectContaining({ order: 1, role: 'admin' }),
    [idOf(cleo)]: expect.objectContaining({ order: 2 }),
  });
  await vi.waitFor(() =>
    // the notice goes once the phone has kept it
    expect(findPlaces(uid).filter((path) => !STAYS.test(path))).toEqual(['/conversations/alarms/his/m/userId']),
  );
  const ofGone = ['hers', 'for Anna', 'for Ben'].flatMap((name) => findPlaces(name));
  expect(ofGone.filter((path) => !STAYS.test(path))).toEqual([]);
  expect(Object.keys(Object(await read(`accounts/${uid}`)))).toEqual(['deletedAt', 'signInsSince']);
  expect([await read('links'), await read('shortLinks'), await read('alarms/copy/parentLink')]).toEqual([
    null,
    null,
    null,
  ]);

  expect(cleo.store.getState().contacts.contacts.map(({ name }) => name)).toEqual(['Ben']);

  anna.leaveHome();
  expect(JSON.stringify(anna.storage.texts)).not.toMatch(new RegExp(`${uid}|Anna|Ben`));
  await signUpWith(backend, anna, number);
  await anna.openHome();
  await vi.waitUntil(() => anna.store.getState().userInfo.joinDate > 0);
  expect([idOf(anna) === uid, heldBy(anna), anna.store.getState().contacts.contacts]).toEqual([false, [], []]);
});

test("nothing that is somebody else's goes along, whatever the account's records or the request name", async () => {
  const [anna, ben] = [await openUser(backend, 'Anna'), await openUser(backend, 'Ben')];
  const uid = idOf(anna);
  const members = [person(anna, 'Anna')];
  await ben.store.dispatch(ben.sync.addNewGroup({ groupId: 'pair', name: 'Pair', members }));
  const backupGroup = { id: 'pair', name: 'Pair', members: withPeople(anna).backupContacts ?? [] };
  await addAlarm(ben, 'with her alone', { type: 'Group', ...withPeople(anna) });
  await addAlarm(ben, 'with her group', { type: 'Group', backupGroup });
  await addAlarm(anna, 'no link');
  await addAlarm(anna, 'odd link');
  await addAlarm(anna, 'his link');
  const shortLink = 'http://localhost/link/his';
  const kept = {
    'shortLinks/his': shortLinkOf('with her alone', shortLink),
    'checklists/his': { id: 'his', creator: idOf(ben), name: 'Shopping' },
  };
  await write({
    ...kept,
    'alarms/no link/link/url': 'http://localhost/link/',
    'alarms/odd link/link/url': 'http://localhost/link/a.b',
    'alarms/his link/link/url': shortLink,
    [`userInfos/${uid}/checklists/his`]: true,
  });
  const { fetch } = globalThis;
  const naming = ({ body, ...request }: RequestInit): RequestInit => ({
    ...request,
    body: String(body).replace(`"uid":"${uid}"`, `"uid":"${idOf(ben)}"`),
  });
  const send: typeof fetch = (address, request = {}) =>
    fetch(address, String(address).endsWith('/deleteAccountHttps') ? naming(request) : request);
  vi.stubGlobal('fetch', send);
  expect(await deleteAccount(anna)).toBe(true);
  expect([await read(`users/${uid}`), await read('accountsInDeletion')]).toEqual([null, null]);
  for (const [place, value] of Object.entries(kept)) {
    expect(await read(place)).toEqual(value);
  }
  const his = ['with her alone', 'with her group'];
  await vi.waitFor(() => expect(noticesOf(ben)).toEqual([[his, ['Pair']]]));
  expect([ringsOf(ben), heldBy(ben)]).toEqual([his, his]);
});

/** Loses the next answer to such a call, or never sends it. */
function loseCall(name: string, lost: 'request' | 'answer', until: () => unknown = () => {}): void {
  const { fetch } = globalThis;
  let isLost = false;
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) => {
    if (isLost || !String(call[0]).endsWith(`/${name}Https`)) {
      return fetch(...call);
    }
    isLost = true;
    if (lost === 'answer') {
      await fetch(...call);
      await until();
    }
    throw new TypeError('Failed to fetch');
  });
}

test('a phone that gets no answer finds out whether its account is gone', async () => {
  restart.mockClear();
  const anna = await openUser(backend, 'Anna');
  const uid = idOf(anna);
  await addAlarm(anna, 'stays');
  for (const name of ['sendFeedbackEmail', 'deleteAccount']) {
    loseCall(name, 'request');
    expect(await deleteAccount(anna)).toBe(false);
    vi.unstubAllGlobals();
  }
  expect([anna.progress.at(-1), anna.alerts, startsOf(anna), ringsOf(anna)]).toEqual(['error', [], 0, ['stays']]);
  expect(await read(`users/${uid}/name`)).toBe('Anna');

  loseCall('deleteAccount', 'answer');
  expect(await deleteAccount(anna)).toBe(true);
  await vi.waitUntil(() => startsOf(anna) > 0);
  expect([anna.progress.at(-1), anna.alerts, startsOf(anna), ringsOf(anna)]).toEqual(['hidden', [DELETED], 1, []]);
});

test('a phone that was cleared before it gets no answer tells of no failure', async () => {
  restart.mockClear();
  const anna = await openUser(backend, 'Anna');
  loseCall('deleteAccount', 'answer', () => vi.waitUntil(() => anna.GlobalConfig.uid === undefined));
  expect(await deleteAccount(anna)).toBe(true);
  expect([anna.progress.at(-1), anna.alerts, startsOf(anna)]).toEqual(['hidden', [DELETED], 1]);
});

test.each(['sendFeedbackEmail', 'deleteAccount'])('nothing is lost when %s is refused', async (name) => {
  restart.mockClear();
  const anna = await openUser(backend, 'Anna');
  const { fetch } = globalThis;
  const refusal = { result: { status: 'failure', errorCode: '5', error: 'Out of order.' } };
  vi.stubGlobal('fetch', async (...call: Parameters<typeof fetch>) =>
    String(call[0]).endsWith(`/${name}Https`) ? Response.json(refusal) : fetch(...call),
  );
  expect(await deleteAccount(anna)).toBe(false);
  expect([anna.progress.at(-1), anna.alerts, startsOf(anna)]).toEqual(['error', [], 0]);
  expect(await read(`users/${idOf(anna)}/name`)).toBe('Anna');
});

test('of two who go at once nothing stays, and whoever is left rings first', async () => {
  const [anna, eve] = [await openUser(backend, 'Anna'), await openUser(backend, 'Eve')];
  const [ben, cleo] = [await openUser(backend, 'Ben'), await openUser(backend, 'Cleo')];
  await addAlarm(ben, 'with three', withPeople(anna, eve, cleo));
  await addAlarm(anna, 'for Eve', withPeople(eve));
  await addAlarm(eve, 'for Anna, by Eve', withPeople(anna));
  await Promise.all([anna, eve].map((phone) => deleteAccount(phone)));
  expect(await read('alarms/with three/backups/contacts')).toEqual({
    [idOf(cleo)]: expect.objectContaining({ order: 1 }),
  });
  expect(Object.keys(Object(await read('userInfos')))).toEqual(Object.keys(Object(await read('users'))));
});

test('a picture that cannot be removed keeps no alarm ringing', async () => {
  const [anna, ben] = [await openUser(backend, 'Anna'), await openUser(backend, 'Ben')];
  await addAlarm(anna, 'with a picture', withPeople(ben));
  await vi.waitFor(() => expect(ringsOf(ben)).toEqual(['with a picture']));
  ben.leaveHome();
  const looks = () => ben.pushes.filter(({ type }) => type === 'creatorTimezoneChanged').length;
  const texts = () => ben.pushes.flatMap(({ type, message }) => (type === 'memberDeletedAccount' ? [message] : []));
  const broken = vi.spyOn(backend.services, 'removePicture').mockRejectedValue(new Error('Out of order'));
  expect(await deleteAccount(anna)).toBe(true);
  await vi.waitFor(() => expect(ringsOf(ben)).toEqual([]));
  await finishDeletions(backend.services);
  broken.mockRestore();
  await finishDeletions(backend.services);
  expect([looks(), await read('accountsInDeletion')]).toEqual([1, null]);
  expect(texts()).toEqual([expect.stringMatching(/^Anna has deleted their account/)]);
});

test('a deletion that breaks off goes on when the backend is back, and meanwhile its number is free', async () => {
  restart.mockClear();
  const number = newNumber();
  const [anna, ben] = [await openOwner(backend, number, 'Anna'), await openUser(backend, 'Ben')];
  const second = await openUser(backend, 'Eve');
  const uid = idOf(anna);
  await addAlarm(anna, 'broken off', withPeople(ben));
  await vi.waitFor(() => expect(ringsOf(ben)).toEqual(['broken off']));
  backend.services.endSignIns = () => Promise.reject(new Error('Killed'));
  expect(await deleteAccount(anna)).toBe(true);
  expect(await read('alarms/broken off/creator')).toBe(uid);
  second.GlobalConfig.uid = uid;
  await expect(second.store.dispatch(second.sync.signIn())).rejects.toMatchObject({ error: 'Account Deleted' });

  expect(idOf(await openOwner(backend, number, 'Anna'))).not.toBe(uid);

  await backend.close();
  backend = await startBackend(backend);
  await vi.waitUntil(async () => (await read('accountsInDeletion')) === null);
  await ben.store.dispatch(ben.sync.checkLine());
  await vi.waitFor(() => expect([ringsOf(ben), noticesOf(ben)]).toEqual([[], [[['broken off'], []]]]));
  expect(await read('alarms/broken off')).toBe(null);
});

test.each(['without', 'over a slow'])(
  'nobody counts on somebody whose account was deleted while the alarm was made %s line',
  async (line) => {
    const [anna, ben] = [await openUser(backend, 'Anna'), await openUser(backend, 'Ben')];
    const cleo = await openUser(backend, 'Cleo');
    const uid = idOf(ben);
    const isOffline = line === 'without';
    cleo.leaveHome();
    anna.setNetwork(!isOffline);
    const date = inMinutes(120);
    const once = { creator: idOf(anna), date, repeatType: '', repeat: '' } as const;
    const forBoth = createTestAlarm({ ...once, id: `both ${line}`, name: 'Both', ...withPeople(ben, cleo) });
    const recipient = createTestParticipant(uid);
    const forBen = createTestAlarm({ ...once, id: `ben ${line}`, name: 'Ben', type: 'Recipient', recipient });
    const make = () => [forBoth, forBen].forEach((alarm) => anna.store.dispatch(anna.sync.addAlarm(alarm)));
    if (isOffline) {
      make();
    }
    await expect(deleteAccount(ben)).resolves.toBe(true);
    if (!isOffline) {
      make(); // his departure is still on its way to her phone
    }
    anna.setNetwork(true);
    void anna.store.dispatch(anna.sync.handlePendingActions());
    await vi.waitFor(() => expect(cleo.alarmClock.rings.get(forBoth.id)?.fireDate).toBe(date + 15 * MINUTE));
    await vi.waitFor(() => expect(noticesOf(anna).flat(2).toSorted()).toEqual(['Ben', 'Both']));
    await vi.waitFor(() => expect(heldBy(anna)).toEqual([forBoth.id]));
    expect(findPlaces(uid).filter((place) => !STAYS.test(place))).toEqual([]);
  },
);
