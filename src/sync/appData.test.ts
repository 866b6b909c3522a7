import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from './testing/phone';

let server: TestBackend;
let phone: TestPhone;
let sync: TestPhone['sync'];
let uid = '';

beforeAll(async () => {
  server = await startBackend();
  phone = await openPhone(server);
  ({ sync } = phone);
  await phone.store.dispatch(sync.continueWithoutRegistration());
  uid = phone.GlobalConfig.uid ?? '';
});
afterAll(() => closeBackend(server));

const write = (changes: object) => server.services.db.ref().update(changes);
const read = async (place: string): Promise<unknown> => (await server.services.db.ref(place).get()).val();
const getState = () => phone.store.getState();

const person = (id: string, name: string) => ({ id, name, mobileNumber: '1' });
const group = (name: string, lastUpdatedAt: number) => ({
  id: '-g',
  name,
  creator: 'ben',
  lastUpdatedAt,
  members: { ben: { ...person('ben', 'Ben'), order: 1 } },
});

test('the store follows what the backend holds for the user', async () => {
  const { setConnectionStatus } = await import('../state/actions/appState');
  const { addInvitedContact } = await import('../state/actions/contacts');
  const { updateGroup } = await import('../state/actions/groups');
  const home = `userInfos/${uid}`;
  await write({
    [`userSettings/${uid}`]: { alarmRingtone: 'melody', volume: 40, vibrate: 'often' },
    [`${home}/contacts/ben`]: { ...person('ben', 'Ben'), source: 'quorel' },
    [`${home}/groups/-g`]: group('Family', 1),
    [`${home}/invitedContacts/-emil`]: person('-emil', 'Emil'),
    'userInfos/ben/images/avatarThumbnailUrl': 'ben.jpg',
  });
  phone.store.dispatch(addInvitedContact(person('-ben', 'Ben'))); // as the phone remembers him
  phone.store.dispatch(updateGroup('-old', { ...group('Cleared away elsewhere', 1), id: '-old' }, true));
  phone.store.dispatch(setConnectionStatus(true));
  await phone.store.dispatch(sync.signIn());
  phone.store.dispatch(sync.loadAppData());

  await vi.waitUntil(() => getState().contacts.contacts[0]?.images?.avatarThumbnailUrl === 'ben.jpg');
  await vi.waitFor(() => expect(getState().groups.groups).toMatchObject([{ name: 'Family', members: [{}] }]));

  // Ben has joined while the app was closed: he is a contact, and no longer invited.
  await vi.waitUntil(() => getState().contacts.invitedContacts[0]?.id === '-emil');
  expect(getState().contacts.invitedContacts).toHaveLength(1);

  // A setting of an older release is brought up to date, and one that makes no sense is passed over.
  await vi.waitUntil(() => getState().userSettings.volume === 40);
  expect(getState().userSettings).toMatchObject({ alarmRingtone: { value: 'melody', type: 'inbuilt' }, vibrate: true });
  await vi.waitUntil(async () => (await read(`userSettings/${uid}/alarmRingtone/value`)) === 'melody');

  // A new user starts with three categories.
  await vi.waitUntil(async () => Object.keys((await read(`${home}/alarmCategories`)) ?? {}).length === 3);
  const categories = Object.values(getState().userInfo.alarmCategories);
  expect(categories.map(({ name }) => name)).toEqual(['Work', 'Home', 'Birthdays']);

  // The first connection of a user arrives while the app runs.
  await write({ [`connections/${uid}/carla`]: { name: 'Carla', mobileNumber: '2', countryCode: '1' } });
  await vi.waitUntil(() => getState().connections.connections[0]?.name === 'Carla');

  // Most contacts are connections, too: both have the new picture.
  await write({ [`connections/${uid}/ben`]: { name: 'Ben', mobileNumber: '1', countryCode: '49' } });
  await vi.waitUntil(() => getState().connections.connections.length === 2);
  await write({ 'userInfos/ben/images/avatarThumbnailUrl': 'new.jpg' });
  await vi.waitFor(() => {
    const known = [...getState().contacts.contacts, ...getState().connections.connections];
    const pictures = known.filter(({ id }) => id === 'ben').map(({ images }) => images?.avatarThumbnailUrl);
    expect(pictures).toEqual(['new.jpg', 'new.jpg']);
  });

  // Whoever was removed from a group still sees that there was one, until they clear it away.
  await write({ [`${home}/groups/-g`]: null, [`${home}/removedFromGroups/-g`]: group('Family', 2) });
  await vi.waitUntil(() => getState().groups.groups[0]?.isRemovedGroup);
  expect(getState().groups.groups[0]?.members).toEqual([]);
  await write({ [`${home}/removedFromGroups/-g`]: null, [`${home}/contacts/ben`]: null });
  await vi.waitUntil(() => getState().groups.groups.length + getState().contacts.contacts.length === 0);
});

test('a checklist reaches the backend, or waits in the queue', async () => {
  const list = { id: '-l', creator: uid, items: [], lastUpdatedAt: 1, showCompletedItems: true };
  phone.store.dispatch(sync.addChecklist(list));
  await vi.waitUntil(async () => (await read('checklists/-l/creator')) === uid);
  expect(getState().pendingActions.pendingActions).toEqual([]);

  phone.setNetwork(false);
  phone.store.dispatch(sync.addChecklist({ ...list, id: '-m' }));
  expect(getState().pendingActions.pendingActions).toMatchObject([{ checklist: { id: '-m' } }]);
  expect(getState().alarms.checklists.at(-1)?.persistedOnline).toBe(false);
});

test('a picture is shown at once, and is gone even if its files cannot be deleted', async () => {
  const { deleteImage, deleteUserAvatar, uploadUserAvatar } = sync;
  const picture = 'data:image/png;base64,iVBORw0KGgo=';
  await phone.store.dispatch(uploadUserAvatar(uid, picture));
  const address = getState().userInfo.images.avatarFullImageUrl ?? '';
  expect((await fetch(address)).status).toBe(200);
  await vi.waitUntil(async () => (await read(`userInfos/${uid}/images/avatarFullImageUrl`)) === address);

  await expect(phone.store.dispatch(deleteImage(address))).resolves.toEqual({ status: 'success' });
  await expect(phone.store.dispatch(deleteImage(address))).resolves.toEqual({ status: 'failure' });
  await phone.store.dispatch(deleteUserAvatar(uid));
  expect(getState().userInfo.images).toEqual({});
  await vi.waitUntil(async () => (await read(`userInfos/${uid}/images`)) === null);
  expect(phone.progress.at(-1)).toBe('hidden');

  await phone.store.dispatch(uploadUserAvatar(uid, 'file:///nowhere'));
  expect(phone.progress.at(-1)).toBe('error');
});
