import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import {
  closeBackend,
  closePhones,
  openPhone,
  startBackend,
  type TestBackend,
  type TestPhone,
  openUser,
  idOf,
} from '../testing/phone';

let backend: TestBackend;
beforeAll(async () => {
  backend = await startBackend();
});
afterAll(async () => {
  await closePhones();
  await closeBackend(backend);
});

async function reopen(phone: TestPhone): Promise<TestPhone> {
  await phone.persistor.written();
  await phone.close();
  return openPhone(backend, { ...phone.storage.texts, uid: idOf(phone) });
}

test('a picture reaches the phones of others as a small one, and is there after a restart', async () => {
  const [anna, ben] = [await openUser(backend, 'Somebody'), await openUser(backend, 'Somebody')];
  const contact = { id: idOf(anna), name: 'Anna', mobileNumber: '1', source: 'quorel' };
  await backend.services.db.ref(`userInfos/${idOf(ben)}/contacts/${contact.id}`).set(contact);

  const picture = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  const file = `data:image/png;base64,${picture.toString('base64')}`;
  await anna.store.dispatch(anna.sync.uploadUserAvatar(idOf(anna), file));

  const ownOf = ({ store }: TestPhone) => store.getState().userInfo.images;
  const seenBy = ({ store }: TestPhone) => store.getState().contacts.contacts[0]?.images;
  const { avatarFullImageUrl } = ownOf(anna);
  const hasBoth = (images = ownOf(anna)) =>
    images.avatarFullImageUrl === avatarFullImageUrl &&
    ![undefined, avatarFullImageUrl].includes(images.avatarThumbnailUrl);
  await vi.waitUntil(() => hasBoth() && hasBoth(seenBy(ben) ?? {}));
  const shown = await fetch(seenBy(ben)?.avatarThumbnailUrl ?? '');
  expect((await sharp(await shown.arrayBuffer()).metadata()).width).toBe(400);

  const images = ownOf(anna);
  expect(ownOf(await reopen(anna))).toEqual(images);
  expect(seenBy(await reopen(ben))).toEqual(images);
});
