import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { startServer, type BackendServer } from '../../server.ts';
import { deleteAccount } from './deleteAccount.ts';
import { generateAuthenticationToken } from './generateAuthenticationToken.ts';
import { announcePhone } from './moveAccount.ts';
import { read } from '../read.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-move-'));
const nothing = (): void => {};
let server: BackendServer;

beforeAll(async () => {
  const phones = {
    push: () => true,
    sms: () => true,
    call: () => true,
    hasNumber: () => true,
    numberOf: () => undefined,
  };
  server = await startServer({ folder, port: 0 }, () => ({
    front: { request: nothing, upgrade: nothing },
    wire: nothing,
    phones,
  }));
});
afterAll(async () => {
  await server.close();
  fs.rmSync(folder, { recursive: true });
});

const announce = (uid: string, phoneId: string) =>
  announcePhone(uid, { phoneId, deviceUid: `device of ${phoneId}`, os: 'android' }, server.services);

/** The phone says that it holds all rings. */
const report = (uid: string, phoneId: string) => {
  const { services } = server;
  const caller = { uid, deviceUid: `device of ${phoneId}`, address: null, locale: 'en' };
  const data = { uid, phoneId, phoneSince: 0, appSecret: services.appSecret };
  return generateAuthenticationToken.run(data, caller, services);
};

const remove = (uid: string) =>
  deleteAccount.run({}, { uid, deviceUid: 'device', address: null, locale: 'en' }, server.services);

test.each<[what: string, act: (uid: string) => Promise<unknown>, left: object]>([
  ['the same phone says it once more', (uid) => report(uid, 'second'), { phoneId: 'second', ends: 1 }],
  ['a third phone comes', (uid) => announce(uid, 'third'), { phoneId: 'second', next: 'third', ends: 1 }],
  ['the account is deleted', remove, { ends: 2 }],
])('while an account moves %s', async (what, act, left) => {
  const { services } = server;
  const { db, endSignIns } = services;
  const uid = what.replaceAll(' ', '-');
  await db.ref().update({ [`users/${uid}`]: { name: 'Anna' }, [`accounts/${uid}`]: { phoneId: 'first' } });
  await announce(uid, 'second');
  let meanwhile: Promise<unknown> | undefined;
  let ends = 0;
  services.endSignIns = async () => {
    ends += 1;
    if (!meanwhile) {
      meanwhile = act(uid);
      for (let turn = 0; turn < 50; turn += 1) await read(db, 'nothing'); // it has got as far as it can
    }
  };
  await report(uid, 'second');
  await meanwhile;
  services.endSignIns = endSignIns;

  const { phoneId, nextPhone } = (await db.ref(`accounts/${uid}`).get()).val();
  expect({ phoneId, next: nextPhone?.phoneId, ends }).toEqual(left);
  expect((await read(db, `users/${uid}`)) === null).toBe(phoneId === undefined);
});
