import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { tellOfPictures } from '../../../backend/handlers/people/pictureStamps';
import {
  closeBackend,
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
afterAll(() => closeBackend(backend));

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

test('a start asks only for pictures that have changed since the last one, and misses none', async () => {
  let ben = await openUser(backend, 'Ben');
  const uid = idOf(ben);
  const write = (changes: object) => backend.services.db.ref().update(changes);
  const meet = (id: string) =>
    write({ [`userInfos/${uid}/contacts/${id}`]: { id, name: id, mobileNumber: '1', source: 'quorel' } });
  const show = (id: string, avatarThumbnailUpdatedOn: number | null) =>
    write({
      [`userInfos/${id}/images`]: avatarThumbnailUpdatedOn && { avatarThumbnailUpdatedOn, avatarThumbnailUrl: 'x' },
    });
  const seen = () =>
    Object.fromEntries(
      ben.store.getState().contacts.contacts.map(({ id, images }) => [id, images?.avatarThumbnailUpdatedOn]),
    );
  const listen = vi.spyOn(backend.database, 'listen');
  const start = async (): Promise<unknown[]> => {
    ben = await reopen(ben);
    listen.mockClear();
    await ben.openHome();
    await vi.waitUntil(() => listen.mock.calls.some(([{ path }]) => path[2] === 'pictureStamps'));
    await ben.sync.waitForAnswer();
    await ben.sync.waitForAnswer();
    const asked = listen.mock.calls.flatMap(([{ path }]) => (path[2] === 'images' ? path[1] : []));
    return asked.filter((id) => id !== uid).toSorted();
  };

  await Promise.all([meet('cleo'), meet('dora'), meet('emil'), show('cleo', 1), show('dora', 2)]);
  await vi.waitFor(() => expect(seen()).toEqual({ cleo: 1, dora: 2, emil: undefined }));
  await start(); // by now the backend has its list
  await vi.waitUntil(async () => (await backend.services.db.ref(`userInfos/${uid}/pictureStamps/emil`).get()).exists());
  expect(await start()).toEqual([]);

  ben.leaveHome();
  await Promise.all([show('cleo', null), show('dora', 3), meet('fay'), show('fay', 4)]);
  expect(await start()).toEqual(['cleo', 'dora', 'fay']);
  await show('emil', 5);
  await vi.waitFor(() => expect(seen()).toEqual({ cleo: undefined, dora: 3, emil: 5, fay: 4 }));

  // A backend that ends before it has told of a picture does so when it starts again.
  ben.leaveHome();
  backend.database.onWritten = () => {};
  await show('dora', 6);
  await backend.close();
  backend = await startBackend(backend);
  await vi.waitUntil(
    async () => (await backend.services.db.ref(`userInfos/${uid}/pictureStamps/dora`).get()).val() === 6,
  );
});

test('of two changes of a picture in a row the later one is told', async () => {
  const { db } = backend.services;
  const changePicture = (avatarThumbnailUpdatedOn: number) =>
    db.ref('userInfos/gina/images').set({ avatarThumbnailUpdatedOn });
  backend.database.onWritten = () => {};
  await db.ref('pictureReaders/gina/hugo').set(true);
  await changePicture(1);
  const ref = db.ref.bind(db);
  vi.spyOn(db, 'ref').mockImplementation((path) => {
    if (path === undefined) {
      vi.mocked(db.ref).mockRestore();
      void changePicture(2); // arrives before what is told of the first
    }
    return ref(path);
  });
  await tellOfPictures(db)('gina');
  expect((await ref('userInfos/hugo/pictureStamps/gina').get()).val()).toBe(2);
});
