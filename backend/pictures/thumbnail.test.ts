import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import * as S from 'firebase/storage';
import sharp from 'sharp';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { startServer, type BackendServer } from '../server.ts';
import { openClient, type Client } from '../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-thumbnail-'));
let server: BackendServer;
let anna: Client;
let annaId: string;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
  anna = openClient(server);
  annaId = await anna.signUp();
});

afterAll(async () => {
  await anna.close();
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const picture = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: 'red' } }).jpeg();

const upload = async (owner: string, bytes: Buffer, { storage } = anna) =>
  void (await S.uploadBytes(S.ref(storage, `/images/${owner}/avatarFullImage.jpg`), bytes, {
    contentType: 'image/jpeg',
  }));

/** Width and height of the thumbnail that others find, once there is another than `before`. */
async function sizeAt(place: string, before?: string): Promise<[size: number[], address: string]> {
  const { avatarThumbnailUrl, ...others } = await vi.waitUntil(async () => {
    const images = (await server.services.db.ref(place).get()).val();
    return images?.avatarThumbnailUrl && images.avatarThumbnailUrl !== before && images;
  });
  expect(others).toEqual({ avatarThumbnailUpdatedOn: expect.any(Number) });
  const { width, height } = await sharp(await (await fetch(avatarThumbnailUrl)).arrayBuffer()).metadata();
  return [[width, height], avatarThumbnailUrl];
}

test('users and groups get a small picture, upright and never enlarged', async () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  // On a busy machine the backend may have more to say, as of a client that broke off and came back.
  const findFailures = () => error.mock.calls.filter(([text]) => String(text).startsWith('No thumbnail'));
  const own = `userInfos/${annaId}/images`;
  // Taken with the camera on its side.
  await upload(annaId, await picture(1000, 500).withMetadata({ orientation: 6 }).toBuffer());
  const [size, first] = await sizeAt(own);
  expect(size).toEqual([200, 400]);

  await upload(annaId, Buffer.from('<svg xmlns="http://www.w3.org/2000/svg" width="9" height="9"/>'));
  await vi.waitUntil(() => findFailures().length > 0);
  expect((await sizeAt(own))[1]).toBe(first);

  await upload(annaId, await picture(30, 20).toBuffer());
  expect((await sizeAt(own, first))[0]).toEqual([30, 20]);

  const made = new Set<string>();
  const address = server.services.db.ref(`${own}/avatarThumbnailUrl`);
  address.on('value', (snapshot) => void made.add(snapshot.val()));
  const large = await picture(4000, 4000).toBuffer();
  await Promise.all(Array.from({ length: 10 }, () => upload(annaId, large)));

  await server.services.db.ref(`userInfos/${annaId}/groups/-family/id`).set('-family');
  await upload('-family', await picture(800, 800).toBuffer());
  expect((await sizeAt('groups/-family/images'))[0]).toEqual([400, 400]);
  address.off();
  expect(made.size).toBeLessThanOrEqual(3); // the one before, one that was begun at once, and the newest
  expect(findFailures()).toEqual([[expect.stringContaining(annaId), expect.any(Error)]]);
  error.mockRestore();
});

test('many pictures of one user hold up nobody else', async () => {
  const ben = openClient(server);
  const benId = await ben.signUp();
  const groups = Array.from({ length: 4 }, (_, index) => `-group${index}`);
  const { db } = server.services;
  await db.ref(`userInfos/${annaId}/groups`).update(Object.fromEntries(groups.map((id) => [id, { id }])));
  const arrived: string[] = [];
  const places = [...groups.map((id) => `groups/${id}/images`), `userInfos/${benId}/images`];
  for (const place of places) db.ref(place).on('value', (images) => images.exists() && arrived.push(place));

  const { readFile } = fs.promises;
  const { promise: areAllThere, resolve: begin } = Promise.withResolvers<void>();
  const reads = vi.spyOn(fs.promises, 'readFile').mockImplementation(async (file) => {
    await areAllThere;
    return readFile(file);
  });
  const small = await picture(30, 20).toBuffer();
  for (const id of groups) await upload(id, small);
  await upload(benId, small, ben);
  begin();
  await vi.waitUntil(() => arrived.length === places.length);
  reads.mockRestore();
  expect(arrived.indexOf(`userInfos/${benId}/images`)).toBe(2); // behind the one under way and the next
  for (const place of places) db.ref(place).off();
  await ben.close();
});
