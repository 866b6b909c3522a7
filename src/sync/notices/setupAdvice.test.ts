import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { operations } from '../../../backend/handlers/table';
import { closeBackend, openPhone, openUser, startBackend, type TestBackend } from '../testing/phone';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

const titleOf = ({ store }: Awaited<ReturnType<typeof openPhone>>) =>
  store.getState().userSettings.additionalSetupInstructions.title;

test('advice is asked for until there is an answer, and outlives an update that empties the store', async () => {
  const phone = await openUser(backend, 'Anna');
  const { store, sync, storage } = phone;
  phone.device.getMaker = () => 'Xiaomi';
  const ask = vi.spyOn(operations.getAdditionalSetupInstructions, 'run').mockRejectedValueOnce(new Error('Down'));
  await store.dispatch(sync.lookUpSetupAdvice());
  expect(titleOf(phone)).toBeUndefined();
  await Promise.all([store.dispatch(sync.lookUpSetupAdvice()), store.dispatch(sync.lookUpSetupAdvice())]);
  await store.dispatch(sync.lookUpSetupAdvice());
  expect(titleOf(phone)).toBe('Your alarms may not ring');
  expect(ask).toHaveBeenCalledTimes(2);

  const updated = await openPhone(backend, { ...storage.texts, reducerVersion: 'older' });
  await updated.store.dispatch(updated.sync.loadSetupAdvice());
  expect(titleOf(updated)).toBe('Your alarms may not ring');
});

test('no advice is an answer, too, and without the backend the app’s own table gives it', async () => {
  const phone = await openUser(backend, 'Ben');
  const { store, sync, device } = phone;
  await store.dispatch(sync.lookUpSetupAdvice());
  device.getMaker = () => 'Xiaomi';
  await store.dispatch(sync.lookUpSetupAdvice());
  expect(titleOf(phone)).toBeUndefined();

  const other = await openUser(backend, 'Cleo');
  other.device.getMaker = () => 'samsung';
  other.setNetwork(false);
  await other.store.dispatch(other.sync.lookUpSetupAdvice());
  expect(titleOf(other)).toBe('Set Notifications Style');
});
