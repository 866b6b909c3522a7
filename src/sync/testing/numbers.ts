/** Phone numbers for whole phones, and the codes that prove them. */
import { vi } from 'vitest';
import type { PhoneNumber } from '../account/numberRequest';
import { idOf, openPhone, type TestBackend, type TestPhone } from './phone';

export const CODE = '1234';

let numbers = 0;

export const newNumber = (): PhoneNumber => ({
  countryCode: '1',
  mobileNumber: `201555${String((numbers += 1)).padStart(4, '0')}`,
  cca2: 'US',
});

/** A code for the number has come to the phone. */
export const receiveCode = (
  { services }: TestBackend,
  { GlobalConfig }: TestPhone,
  { countryCode, mobileNumber }: PhoneNumber,
): Promise<void> =>
  services.db
    .ref(`verifications/${countryCode}${mobileNumber}/codes/${GlobalConfig.deviceUid}`)
    .set({ requestId: 'request', digits: CODE, sentAt: Date.now(), wrongTries: 0 });

/** Opens the account of the number, a new one if it has none. */
export async function signUpWith(backend: TestBackend, phone: TestPhone, number: PhoneNumber): Promise<void> {
  await receiveCode(backend, phone, number);
  await phone.store.dispatch(phone.sync.registerWithCode(number, 'request', CODE));
}

/** The phone of somebody who has just signed up with that number, and stands on the home screen. */
export async function openOwner(backend: TestBackend, number: PhoneNumber, name: string): Promise<TestPhone> {
  const phone = await openPhone(backend);
  await signUpWith(backend, phone, number);
  const uid = idOf(phone);
  await phone.store.dispatch(phone.sync.updateUserName(uid, name));
  await phone.storage.storeData({ uid });
  await phone.openHome();
  await vi.waitUntil(async () => (await backend.services.db.ref(`users/${uid}/name`).get()).val() === name);
  return phone;
}

/** The app goes on from what it has stored. */
export async function openAgain(backend: TestBackend, phone: TestPhone): Promise<TestPhone> {
  await phone.persistor.written();
  await phone.close();
  const again = await openPhone(backend, phone.storage.texts);
  again.GlobalConfig.phoneId = again.storage.texts.phoneId;
  await again.openHome();
  return again;
}
