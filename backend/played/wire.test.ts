import * as fs from 'node:fs';
import * as http from 'node:http';
import * as os from 'node:os';
import * as path from 'node:path';
import { buffer } from 'node:stream/consumers';
import { gunzipSync } from 'node:zlib';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket } from 'ws';
import { compress } from '../../scripts/compress.ts';
import { clock } from '../clock.ts';
import { front } from './front.ts';
import { openPhones, type Phones } from './phones.ts';
import { wire, type Wire } from './wire.ts';

const ANNA = { number: '+49 151 23456789', deviceId: 'device-anna', storage: { uid: 'anna' } };

let folder: string;
let phones: Phones;
let air: Wire;
let server: http.Server;
let port: number;
/** Where requests seem to come from, if not from this computer. */
let elsewhere: string | undefined;

async function start(): Promise<void> {
  phones = openPhones(folder, { anna: ANNA });
  air = wire({ folder, phones });
  const pages = front({ phones, settings: () => ({ appSecret: 'secret' }), build: folder });
  server = http.createServer(pages.request).on('upgrade', air);
  server.on('connection', (socket) => {
    if (elsewhere) Object.defineProperty(socket, 'remoteAddress', { value: elsewhere });
  });
  await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready));
  const address = server.address();
  port = typeof address === 'object' && address ? address.port : 0;
}
async function stop(): Promise<void> {
  air.close();
  await new Promise((done) => server.close(done));
}

beforeEach(async () => {
  folder = fs.mkdtempSync(path.join(os.tmpdir(), 'phones-'));
  await start();
});
afterEach(async () => {
  await stop();
  vi.restoreAllMocks();
  clock.turned = 0;
  elsewhere = undefined;
  fs.rmSync(folder, { recursive: true });
});

type Heard = {
  turned?: number;
  round?: number;
  turnedTo?: number;
  mail?: { id: string; text?: string; data?: object };
  call?: object;
};

/** A phone's line: `next` waits for the next message that has the field. */
function connect(name: string, answer?: (heard: Heard) => object | undefined) {
  const socket = new WebSocket(`ws://127.0.0.1:${port}/wire?name=${name}`);
  const heard: Heard[] = [];
  let wake = (): void => {};
  socket.on('message', (text) => {
    const message: Heard = JSON.parse(String(text));
    heard.push(message);
    const reply = answer?.(message);
    if (reply) socket.send(JSON.stringify(reply));
    wake();
  });
  return {
    tell: (message: object) => socket.send(JSON.stringify(message)),
    tellText: (text: string) => socket.send(text),
    async next<Field extends keyof Heard>(field: Field): Promise<NonNullable<Heard[Field]>> {
      for (;;) {
        const index = heard.findIndex((message) => message[field] !== undefined);
        const [found] = index < 0 ? [] : heard.splice(index, 1);
        if (found?.[field] !== undefined) return found[field] as NonNullable<Heard[Field]>;
        await new Promise<void>((again) => (wake = again));
      }
    },
  };
}

/** Asks as Anna's phone does. */
const ask = (address: string, headers: Record<string, string> = {}): Promise<http.IncomingMessage> =>
  new Promise((resolve) => {
    http.get({ port, path: address, headers: { host: `anna.quorel.localhost:${port}`, ...headers } }, resolve);
  });

test('mail waits for a phone that is switched off, over a restart, until the phone has dealt with it', async () => {
  const { pushToken } = phones.get('anna');
  expect(air.push(pushToken, { type: 'alarmAdded', message: 'New alarm' })).toBe(true);
  expect(air.sms('+4915123456789', 'Code 4711')).toBe(true);
  expect([air.push('unknown', {}), air.sms('+1', ''), air.call(ANNA.number, '')]).toEqual([false, false, false]);
  await stop();
  await start();

  const anna = connect('anna');
  const push = await anna.next('mail');
  expect(push.data).toEqual({ type: 'alarmAdded', message: 'New alarm' });
  expect((await anna.next('mail')).text).toBe('Code 4711');
  anna.tell({ received: push.id });
  anna.tell({ collect: true });
  expect((await anna.next('mail')).text).toBe('Code 4711');

  clock.turned = 29 * 24 * 3600_000;
  air.sms(ANNA.number, 'New');
  const again = connect('anna');
  expect((await again.next('mail')).text).toBe('New'); // the old one is too old
});

test('the clock of all phones goes from ring to ring, also when the computer puts its own back meanwhile', async () => {
  const HOUR = 3600_000;
  const begin = clock.now();
  const order: number[] = [];
  const { now } = Date;
  let behind = 0; // once all has rung, the computer puts its clock back by this
  vi.spyOn(Date, 'now').mockImplementation(() => now() - behind);
  let isPutBack = false;
  const ring =
    (...hours: number[]) =>
    ({ turned, round }: Heard) => {
      if (turned === undefined) return undefined;
      const isEarly = hours[0] === 3 && !isPutBack && begin + 3 * HOUR <= clock.now();
      isPutBack ||= isEarly;
      const time = isEarly ? 0 : clock.now();
      while (hours[0] !== undefined && begin + hours[0] * HOUR <= time) order.push(hours.shift() ?? 0);
      if (begin + 5 * HOUR <= time) behind = 60_000;
      return { round, nextRing: hours[0] === undefined ? null : begin + hours[0] * HOUR };
    };
  const anna = connect('anna', ring(1, 4, 30));
  const ben = connect('ben', ring(2, 3));
  await Promise.all([anna.next('turned'), ben.next('turned')]);
  anna.tell({ turnTo: begin + 5 * HOUR });
  await anna.next('turnedTo');
  expect(order).toEqual([1, 2, 3, 4]);
  expect(clock.now() - begin).toBeGreaterThanOrEqual(5 * HOUR);
});

test('no phone rings late because another one is busy, also where the clock stops', async () => {
  const HOUR = 3600_000;
  const begin = clock.now();
  const end = begin + 5 * HOUR;
  const rings = [begin + HOUR, begin + HOUR + 20, begin + 2 * HOUR, end - 20, end];
  const hoursLate: number[] = [];
  const turns: number[] = [];
  const ben = connect('ben', ({ turned, round }) => {
    if (turned === undefined) return undefined;
    turns.push(turned);
    while (rings[0] !== undefined && rings[0] <= clock.now()) {
      hoursLate.push(Math.floor((clock.now() - (rings.shift() ?? 0)) / HOUR));
    }
    return { round, nextRing: rings[0] ?? null };
  });
  const anna = connect('anna', ({ turned, round }) => {
    if (turned !== undefined) setTimeout(anna.tell, 100, { round, nextRing: null });
    return undefined;
  });
  await Promise.all([anna.next('turned'), ben.next('turned')]);
  rings.unshift(clock.now() + 50);
  anna.tell({ turnTo: end });
  await anna.next('turnedTo');
  expect(hoursLate).toEqual([0, 0, 0, 0, 0, 0]);
  expect(turns).toEqual(turns.toSorted((one, other) => one - other)); // phones take less for a new backend
});

test('nonsense on the line harms nobody', async () => {
  const anna = connect('anna', ({ turned, round }) => (turned === undefined ? undefined : { round, nextRing: null }));
  await anna.next('turned');
  for (const nonsense of [null, 7, [], { turnTo: 'x' }, { received: {} }, { smsTo: '1' }])
    anna.tell(nonsense as object);
  anna.tellText('{"turnTo":1e999}');
  expect(await anna.next('turnedTo')).toBeLessThanOrEqual(clock.now());
  expect(clock.turned).toBe(0);
  anna.tell({ smsTo: ANNA.number, text: 'to myself' });
  expect((await anna.next('mail')).text).toBe('to myself');
});

test('a phone is handed to this computer only', async () => {
  elsewhere = '::ffff:192.168.1.7';
  air.sms(ANNA.number, 'Code 4711');
  const socket = new WebSocket(`ws://127.0.0.1:${port}/wire?name=anna`);
  expect(await new Promise((resolve) => socket.on('error', resolve).on('message', resolve))).toBeInstanceOf(Error);
  const settings = await ask('/phone/settings');
  settings.resume();
  expect(settings.statusCode).toBe(403);
});

test.each<[string, string, Record<string, string>, number]>([
  ['a phone gets its own settings', '/phone/settings', {}, 200],
  ['another site does not', '/phone/settings', { 'sec-fetch-site': 'same-site' }, 403],
  ['nor does a foreign name that leads here', '/phone/settings', { host: 'example.com' }, 403],
  ['sources for the phone', '/src/core/I18n.ts', {}, 200],
  ['sources of the backend stay here', '/phone/../backend/signIn/secrets.ts', {}, 404],
  ['secrets stay here', '/..%2fsecrets.json', {}, 404],
  ['an address that cannot be read', '/%', {}, 400],
  ['an address with a zero', '/a%00b', {}, 400],
])('%s', async (_, address, headers, status) => {
  const answer = await ask(address, headers);
  answer.resume();
  expect(answer.statusCode).toBe(status);
});

test('the built app goes out packed to whoever can unpack it', async () => {
  const script = Buffer.from('ring();'.repeat(1000));
  fs.mkdirSync(path.join(folder, '_expo'));
  fs.writeFileSync(path.join(folder, '_expo/app.js'), script);
  compress(folder);
  const load = async (accepted: string) => {
    const answer = await ask('/_expo/app.js', { 'accept-encoding': accepted });
    const { 'content-encoding': encoding, 'content-type': type } = answer.headers;
    return { encoding, type, body: await buffer(answer) };
  };
  const type = 'text/javascript; charset=utf-8';
  const packed = await load('gzip, deflate');
  expect({ ...packed, body: gunzipSync(packed.body) }).toEqual({ encoding: 'gzip', type, body: script });
  expect(await load('br, gzip;q=0')).toEqual({ encoding: undefined, type, body: script });
});
