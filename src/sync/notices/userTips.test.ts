import { afterAll, beforeAll, expect, test } from 'vitest';
import { closeBackend, openPhone, startBackend, type TestBackend } from '../testing/phone';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

test('the first tip that waits for a save is shown once, and no other right after it', async () => {
  const { store, sync, GlobalConfig, openHome } = await openPhone(backend);
  await store.dispatch(sync.continueWithoutRegistration());
  await openHome();
  const place = backend.services.db.ref(`userInfos/${GlobalConfig.uid}`);
  const tip = { event: 'saveAlarm', status: 'sent' };
  const buttons = JSON.stringify([{ label: 'Register', key: 'register' }, { label: 'New' }]);
  await place.child('userTips').set({
    earlier: { ...tip, order: 2 },
    register: { ...tip, order: 1, buttons },
    seen: { ...tip, order: 0, status: 'shown' },
    other: { ...tip, order: 0, event: 'openApp' },
  });
  const find = async (isWanted = (_key: string) => true) => (await sync.findTipAfterSave(isWanted))?.key;

  expect(await find((key) => key !== 'register')).toBe('earlier');
  const register = await sync.findTipAfterSave(() => true);
  expect(register).toMatchObject({ key: 'register', buttons: [{ key: 'register' }, { label: 'New', key: '' }] });
  await sync.markTipAsShown('register');
  expect(await find()).toBeUndefined();
  await place.child('lastUserTipShownAt').set(1);
  expect(await find()).toBe('earlier');
});
