import { getMetadata, ref } from 'firebase/storage';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Alarm } from '../../model/records/alarm';
import { createTestAlarm } from '../../model/testing/alarms';
import { closeBackend, openPhone, startBackend, type TestBackend } from '../testing/phone';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(() => closeBackend(backend));

test('a photo is there for all who see it, and neither original nor copy takes it from the other', async () => {
  const phone = await openPhone(backend);
  const { store, sync, GlobalConfig } = phone;
  await store.dispatch(sync.continueWithoutRegistration());
  await phone.openHome();
  const pixels = await sharp({ create: { width: 9, height: 9, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  const file = `data:image/png;base64,${pixels.toString('base64')}`;
  const isThere = async (address: string | null = '') => (await fetch(address ?? '')).ok;
  const findStored = async (id: string) => (await backend.services.db.ref(`alarms/${id}/alarmPhotoUrl`).get()).val();
  const add = (id: string, changes: Partial<Alarm> = {}) =>
    store.dispatch(sync.addAlarm(createTestAlarm({ id, creator: GlobalConfig.uid ?? '', ...changes })));
  const upload = (id: string, former: string | null) => store.dispatch(sync.uploadAlarmPhoto(id, file, former));

  // Of a form that is not saved yet: nothing is written beside the file.
  const first = await upload('-original', '');
  expect(await findStored('-original')).toBeNull();
  const { storage } = await import('../../cloud/FirebaseProxy');
  const { customMetadata } = await getMetadata(ref(storage(), first ?? ''));
  expect(customMetadata?.uploadedBy).toBe(GlobalConfig.uid); // a real project takes no other
  add('-original', { alarmPhotoUrl: first });
  add('-copy', { alarmPhotoUrl: first });
  await vi.waitFor(async () => expect(await findStored('-copy')).toBe(first));

  const second = await upload('-original', first);
  await vi.waitFor(async () => expect(await findStored('-original')).toBe(second));
  expect([await isThere(first), await isThere(second)]).toEqual([true, true]);

  expect(await store.dispatch(sync.deleteAlarmPhoto('-copy', first ?? ''))).toBeNull();
  await vi.waitFor(async () => expect(await findStored('-copy')).toBeNull());
  expect(await isThere(first)).toBe(true);

  expect(await store.dispatch(sync.deleteAlarmPhoto('-original', second ?? ''))).toBeNull();
  await vi.waitFor(async () => expect(await findStored('-original')).toBeNull());
  expect(await isThere(second)).toBe(false);

  const foreign = await upload('-joined', null);
  await backend.services.db.ref('alarms/-joined/creator').set('somebody else');
  expect(await store.dispatch(sync.deleteAlarmPhoto('-joined', foreign ?? ''))).toBeNull();
  expect(store.getState().alarms.alarms.map(({ alarmPhotoUrl }) => alarmPhotoUrl ?? null)).toEqual([null, null]);
});
