import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { signInWithCustomToken } from 'firebase/auth';
import * as D from 'firebase/database';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type BackendServer } from '../server.ts';
import { openClient, type Client } from '../tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-random-'));
const HOME = 'userSettings/anna';
const KEYS = ['a', 'b', 'c', '3', '10', 'zz', 'B'];

const oneOf = <T>(choices: readonly T[]): T => choices[Math.floor(Math.random() * choices.length)]!;
const chance = (share: number): boolean => Math.random() < share;
const some = (make: () => unknown): unknown =>
  Object.fromEntries(KEYS.filter(() => chance(0.4)).map((key) => [key, make()]));
const leaf = (): unknown => oneOf([1, 2, 5, 'x', 'y', true, false, null, 0]);
const record = (): unknown => (chance(0.2) ? null : some(leaf));

let server: BackendServer;

beforeAll(async () => {
  server = await startServer({ folder, port: 0 });
});

afterAll(async () => {
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

async function open(): Promise<Client> {
  const client = openClient(server);
  await signInWithCustomToken(client.auth, await server.services.customToken('anna'));
  return client;
}

/** A listener with everything that it was told. */
function watch(client: Client, constraints: D.QueryConstraint[]) {
  const place = `${HOME}${oneOf(['', '', '/a', '/b', '/3'])}`;
  const query = D.query(client.at(place), ...constraints);
  const told = { order: [] as string[], value: null as unknown, children: new Map<string, unknown>() };
  D.onValue(query, (snapshot) => {
    told.value = snapshot.val();
    told.order = keysOf(snapshot);
  });
  D.onChildAdded(query, (child) => void told.children.set(String(child.key), child.val()));
  D.onChildChanged(query, (child) => void told.children.set(String(child.key), child.val()));
  D.onChildRemoved(query, (child) => void told.children.delete(String(child.key)));
  return { place, constraints, told };
}

function randomQuery(): D.QueryConstraint[] {
  const byKey = chance(0.5);
  const bound = (): string | number | boolean => (byKey ? oneOf(KEYS) : oneOf([1, 2, 'x', true]));
  const constraints = [byKey ? D.orderByKey() : oneOf([D.orderByValue(), D.orderByChild('a')])];
  if (chance(0.3)) constraints.push(oneOf([D.startAt, D.startAfter])(bound()));
  if (chance(0.3)) constraints.push(D.endAt(bound()));
  if (constraints.length === 1 || chance(0.4)) {
    constraints.push(oneOf([D.limitToFirst, D.limitToLast])(oneOf([1, 2, 3])));
  }
  return constraints;
}

function keysOf(snapshot: D.DataSnapshot): string[] {
  const keys: string[] = [];
  snapshot.forEach((child) => void keys.push(child.key));
  return keys;
}

/** What counts on the value before it is left out where lines break: the official client may send it twice. */
function writeAnything(client: Client, doLinesBreak: boolean): Promise<unknown> {
  const field = `${HOME}/${oneOf(KEYS)}/${oneOf(KEYS)}`;
  const plain = [
    () => client.write(HOME, some(record)),
    () => client.write(`${HOME}/${oneOf(KEYS)}`, record()),
    () => client.write(field, leaf()),
    () => client.update({ [`${HOME}/a`]: record(), [`${HOME}/b/${oneOf(KEYS)}`]: leaf(), [`${HOME}/3/zz`]: leaf() }),
  ];
  const counting = [
    () => D.runTransaction(client.at(field), (value) => (typeof value === 'number' ? value + 1 : 1)),
    () => client.write(field, D.increment(2)),
  ];
  return oneOf(doLinesBreak ? plain : [...plain, ...counting])();
}

// Data keeps its shape here, as the app's does: the official client loses count in places that change their kind.
test('every listener ends up with what a fresh read gives, whatever is written meanwhile', async () => {
  for (let round = 0; round < 12; round++) {
    const [reader, writer, fresh] = await Promise.all([open(), open(), open()]);
    // With all of a place at hand, a client works its queries out itself instead of asking for them.
    const hasAll = round % 3 === 0;
    const views = Array.from({ length: 12 }, () => watch(reader, hasAll && chance(0.5) ? [] : randomQuery()));
    const doLinesBreak = round % 2 === 0;
    const writes: Promise<unknown>[] = [];
    for (let step = 0; step < 60; step++) {
      const written = writeAnything(oneOf([reader, writer]), doLinesBreak).catch(() => {}); // some transactions give up
      writes.push(written);
      if (doLinesBreak && chance(0.06)) {
        reader.goOffline();
        setTimeout(() => reader.goOnline(), 5);
      }
      if (chance(0.3)) await written;
    }
    reader.goOnline();
    await Promise.all(writes);
    await reader.write('userInfos/anna/lastActiveAt', round); // its answer comes after all that was written before
    for (const { place, constraints, told } of views) {
      const snapshot = await D.get(D.query(fresh.at(place), ...constraints));
      const children = new Map<string, unknown>();
      snapshot.forEach((child) => void children.set(child.key, child.val()));
      const query = `${place} ${JSON.stringify(constraints)}`;
      expect({ query, ...told }).toEqual({ query, value: snapshot.val(), order: keysOf(snapshot), children });
    }
    await Promise.all([reader, writer, fresh].map((client) => client.close()));
  }
});
