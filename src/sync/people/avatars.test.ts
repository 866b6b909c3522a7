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

/** Until then the upload has no address. */
const { upload } = vi.hoisted(() => ({ upload: { ends: async () => {} } }));
vi.mock('firebase/storage', async (load) => {
  const storage = await load<typeof import('firebase/storage')>();
  const getDownloadURL: typeof storage.getDownloadURL = async (place) => {
    await upload.ends();
    return storage.getDownloadURL(place);
  };
  return { ...storage, getDownloadURL };
});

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

test.each([false, true])('a picture reaches all phones as a small one, and outlives a restart', async (isSlow) => {
  const [anna, ben] = [await openUser(backend, 'Somebody'), await openUser(backend, 'Somebody')];
  const contact = { id: idOf(anna), name: 'Anna', mobileNumber: '1', source: 'quorel' };
  await backend.services.db.ref(`userInfos/${idOf(ben)}/contacts/${contact.id}`).set(contact);

  const picture = await sharp({ create: { width: 900, height: 600, channels: 3, background: 'red' } })
    .png()
    .toBuffer();
  const file = `data:image/png;base64,${picture.toString('base64')}`;
  const ownOf = ({ store }: TestPhone) => store.getState().userInfo.images;
  upload.ends = async () => {
    if (isSlow) await vi.waitUntil(() => ownOf(anna).avatarThumbnailUrl);
  };
  await anna.store.dispatch(anna.sync.uploadUserAvatar(idOf(anna), file));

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
