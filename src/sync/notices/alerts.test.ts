import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { removeSystemAlert } from '../../state/actions/userInfo';
import { closeBackend, openPhone, startBackend, type TestBackend, type TestPhone } from '../testing/phone';

let backend: TestBackend;
let phone: TestPhone;

beforeAll(async () => {
  backend = await startBackend();
  phone = await openPhone(backend);
  await phone.store.dispatch(phone.sync.continueWithoutRegistration());
  await phone.openHome();
});
afterAll(() => closeBackend(backend));

const place = () => backend.services.db.ref(`userInfos/${phone.GlobalConfig.uid}/alerts`);
const left = (memberName: string) => ({
  type: 'memberLeftGroup',
  data: { name: 'Family', memberName, impactedAlarms: [] },
});
const textOf = (...names: string[]) => JSON.stringify(names.map(left));
const getNotices = () => phone.store.getState().userInfo.systemAlerts;
const waitForNotices = async (...names: string[]) => {
  await vi.waitFor(() =>
    expect(getNotices()).toMatchObject(names.map((name) => ({ message: expect.stringContaining(name) }))),
  );
  await vi.waitUntil(async () => !(await place().get()).exists());
};

test('a notice stays in the backend as long as the phone has no room for it', async () => {
  const { storage } = phone;
  const { storeData } = storage;
  storage.storeData = async () => {
    throw new Error('database or disk is full');
  };
  await place().update({ '-full': textOf('Emil') });
  await vi.waitUntil(() => getNotices().length === 1);
  await phone.persistor.written();
  await phone.store.dispatch(phone.sync.checkLine());
  expect((await place().get()).exists()).toBe(true);
  storage.storeData = storeData;
  getNotices().forEach(({ id }) => phone.store.dispatch(removeSystemAlert(id)));
  await place().remove();
});

test('a notice leaves the backend once the phone has kept it, and the same words later are news', async () => {
  const { storage } = phone;
  const { storeData } = storage;
  let goOn = (): void => {};
  storage.storeData = (texts) => new Promise<void>((resolve) => (goOn = resolve)).then(() => storeData(texts));
  await place().update({ '-a': textOf('Ben', 'Cleo') });
  await vi.waitUntil(() => getNotices().length === 2);
  await place().update({ '-a': textOf('Dora') }); // while the first is being kept
  await vi.waitUntil(() => getNotices().length === 3);
  expect((await place().get()).exists()).toBe(true);
  storage.storeData = storeData;
  goOn();
  await waitForNotices('Ben', 'Cleo', 'Dora');

  await place().update({ '-a': textOf('Dora') }); // still on the list
  await waitForNotices('Ben', 'Cleo', 'Dora');
  getNotices().forEach(({ id }) => phone.store.dispatch(removeSystemAlert(id)));
  await place().update({ '-a': textOf('Dora') });
  await waitForNotices('Dora');
});

test('a notice that nobody can ever read leaves the backend, too', async () => {
  await place().update({ '-bad': '{"type":"subscribedAlarmEdited",' });
  await vi.waitUntil(async () => !(await place().get()).exists());
});
