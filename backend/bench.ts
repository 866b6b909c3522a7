/** Measures a backend in a process of its own, as a full house would use it. */
import { spawn, type ChildProcess } from 'node:child_process';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import WebSocket from 'ws';
import { createRequestCipher } from '../src/core/requestCipher.ts';
import { loadSecrets } from './secrets.ts';
import { isBranch } from './tree.ts';

const ALARMS = 10_000;
const LISTENERS = 500;
const UPDATES = 20_000;
const PUSHES = 50;
const NUMBERS = 5000;
const ANNA = 'user-anna';

type Json = Record<string, unknown>;

const rate = (count: number, since: number): string =>
  `${Math.round(count / ((performance.now() - since) / 1000)).toLocaleString('en')} a second`;

/** A line to the database that only counts what it is told, so that the backend's speed is measured, not the client's. */
class Line {
  deliveries = 0;
  readonly #socket: WebSocket;
  readonly #waiting = new Map<number, () => void>();
  #requests = 0;

  private constructor(socket: WebSocket) {
    this.#socket = socket;
    socket.on('message', (data) => {
      const text = String(data);
      if (text.startsWith('{"t":"d","d":{"a"')) return void this.deliveries++;
      const message = JSON.parse(text);
      if (message.d?.b?.s !== 'ok') throw new Error(`The backend refused: ${text}`);
      this.#waiting.get(message.d.r)?.();
      this.#waiting.delete(message.d.r);
    });
  }

  static async open(port: number, idToken: string): Promise<Line> {
    const socket = new WebSocket(`ws://localhost:${port}/.ws?v=5&ns=bench`);
    await new Promise((greeted) => socket.once('message', greeted));
    const line = new Line(socket);
    await line.ask('auth', { cred: idToken });
    return line;
  }

  ask(action: string, body: Json): Promise<void> {
    const request = ++this.#requests;
    this.#socket.send(JSON.stringify({ t: 'd', d: { r: request, a: action, b: body } }));
    return new Promise((answered) => this.#waiting.set(request, answered));
  }

  update(values: Json): Promise<void> {
    return this.ask('m', { p: '/', d: values });
  }

  close(): void {
    this.#socket.terminate();
  }
}

async function start(folder: string): Promise<{ port: number; child: ChildProcess; took: number }> {
  const began = performance.now();
  const env = { ...process.env, QUOREL_DATA: folder, PORT: '0', QUOREL_SCENARIO: 'friends', NODE_NO_WARNINGS: '1' };
  const main = path.join(import.meta.dirname, 'main.ts');
  const child = spawn(process.execPath, [main], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  const port = await new Promise<number>((ready, failed) => {
    child.stdout.on('data', (text) => ready(Number(/:(\d+)/.exec(String(text))?.[1])));
    child.on('exit', () => failed(new Error('The backend ended.')));
  });
  return { port, child, took: performance.now() - began };
}

async function post(address: string, body: Json, idToken?: string): Promise<Json> {
  const headers = { 'content-type': 'application/json', ...(idToken && { authorization: `Bearer ${idToken}` }) };
  const answer: unknown = await (await fetch(address, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  return isBranch(answer) ? answer : {};
}

/** Calls an operation as the phone of one of the scenario's people. */
async function call(
  port: number,
  folder: string,
  person: string,
  name: string,
  data: Json,
  idToken?: string,
): Promise<Json> {
  const cipher = createRequestCipher(`device-${person}`, loadSecrets(folder).cipherKey, Date.now());
  const address = `http://localhost:${port}/project/region/${name}Https`;
  const { result } = await post(address, { data: { ...data, cipher } }, idToken);
  if (!isBranch(result) || result.status !== 'success') throw new Error(`${name}: ${JSON.stringify(result)}`);
  return isBranch(result.result) ? result.result : {};
}

async function signIn(port: number, folder: string, person: string): Promise<string> {
  const asked = { uid: `user-${person}`, phoneId: `phone-${person}`, appSecret: loadSecrets(folder).appSecret };
  const { authToken } = await call(port, folder, person, 'generateAuthenticationToken', asked);
  const address = `http://localhost:${port}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken`;
  return String((await post(address, { token: authToken })).idToken);
}

/** About 1 KB, as a group alarm of five people takes. */
function alarm(index: number): Json {
  const people = [0, 1, 2, 3].map((order) => [
    `user${index + order}`,
    {
      id: `user${index + order}`,
      name: `Person ${order}`,
      mobileNumber: `+1 201 5550${order}`,
      order: order + 1,
      responseStatus: 'Not Responded',
      state: 'active',
    },
  ]);
  return {
    id: `alarm${index}`,
    creator: ANNA,
    creatorName: 'Anna Berg',
    name: `Take the blue medicine ${index}`,
    notes: 'with water and food',
    date: 1_798_000_000_000 + index * 60_000,
    endDate: 0,
    firstAlarmDate: 1_798_000_000_000,
    status: true,
    type: 'Group',
    repeatType: 'days',
    repeat: '1,3,5',
    creatorTimezone: 'Europe/Berlin',
    creatorTimezoneOffset: -60,
    lastUpdatedAt: 1_797_000_000_000,
    preReminderDuration: 0,
    ringerSettings: { volume: 80, vibrate: true, ringtoneDuration: 60_000, autoSnooze: false },
    backups: { contacts: Object.fromEntries(people) },
  };
}

const change = (index: number, turn: number): Json => ({
  [`alarms/alarm${index}/status`]: turn % 2 === 0,
  [`alarms/alarm${index}/lastUpdatedAt`]: turn,
});

async function measureWrites(line: Line): Promise<void> {
  let began = performance.now();
  for (let first = 0; first < ALARMS; first += 500) {
    const batch = Array.from({ length: 500 }, (_, index) => first + index);
    await Promise.all(
      batch.map((index) =>
        line.update({ [`alarms/alarm${index}`]: alarm(index), [`userInfos/${ANNA}/alarms/alarm${index}`]: 1 }),
      ),
    );
  }
  console.log(`New alarms, with rules and disk: ${rate(ALARMS, began)}`);
  began = performance.now();
  for (let first = 0; first < UPDATES; first += 500) {
    await Promise.all(Array.from({ length: 500 }, (_, index) => line.update(change((first + index) % ALARMS, first))));
  }
  console.log(`Small updates, with rules and disk: ${rate(UPDATES, began)}`);
}

async function measureDeliveries(port: number, idToken: string, writer: Line): Promise<void> {
  const listeners = await Promise.all(Array.from({ length: LISTENERS }, () => Line.open(port, idToken)));
  const places = Array.from({ length: 20 }, (_, index) => `/alarms/alarm${index}`);
  await Promise.all(listeners.flatMap((line) => places.map((place) => line.ask('q', { p: place, h: '' }))));
  const delivered = (): number => listeners.reduce((sum, line) => sum + line.deliveries, 0);
  const before = delivered();
  const began = performance.now();
  for (let turn = 0; turn < 400; turn++) await writer.update(change(turn % places.length, turn));
  while (delivered() < before + 400 * LISTENERS) await new Promise((next) => setImmediate(next));
  console.log(`Deliveries to ${LISTENERS} listeners: ${rate(400 * LISTENERS, began)}`);
  for (const line of listeners) line.close();
}

async function measurePushes(port: number, folder: string, idToken: string, line: Line): Promise<void> {
  const headers = { host: `ben.quorel.localhost:${port}`, origin: `http://ben.quorel.localhost:${port}` };
  const phone = new WebSocket(`ws://localhost:${port}/wire?name=ben`, { headers });
  await new Promise((opened) => phone.once('open', opened));
  const settings: unknown = JSON.parse(fs.readFileSync(path.join(folder, 'phones.json'), 'utf8'));
  const ben = isBranch(settings) && isBranch(settings.ben) ? settings.ben : {};
  const benToken = await signIn(port, folder, 'ben');
  const own = await Line.open(port, benToken);
  await own.update({ 'userInfos/user-ben/deviceInfo': { deviceToken: ben.pushToken, os: 'android' } });

  const userInfo = { type: 'newAlarmMessage', alarmName: 'Tea', participantName: 'Anna', messageText: 'Hi' };
  const notification = { notificationKey: 'NewAlarmMessage', userInfo, category: '' };
  const began = performance.now();
  for (let count = 0; count < PUSHES; count++) {
    const arrived = new Promise<void>((done) => {
      phone.on('message', function hear(data) {
        if (!String(data).includes('newAlarmMessage')) return;
        phone.off('message', hear);
        done();
      });
    });
    const answered = call(port, folder, 'anna', 'sendPushNotification', { uid: 'user-ben', notification }, idToken);
    await Promise.all([arrived, answered]);
  }
  console.log(`Push from one phone to the other: ${((performance.now() - began) / PUSHES).toFixed(1)} ms`);
  phone.terminate();
  own.close();
  line.close();
}

/** While somebody looks for all people of a large phone book, others go on writing. */
async function measureSearch(port: number, folder: string, idToken: string, line: Line): Promise<void> {
  const entries = Array.from({ length: NUMBERS }, (_, index) => ({
    givenName: `Person ${index}`,
    phoneNumber: `(201) 555-${String(index).padStart(4, '0')}`,
  }));
  const asked = { type: 'full', contactTypeToSync: 'all', contactsData: JSON.stringify(entries), version: 2 };
  let isDone = false;
  let longest = 0;
  const began = performance.now();
  const search = call(port, folder, 'anna', 'findContacts', asked, idToken).finally(() => (isDone = true));
  for (let turn = 0; !isDone; turn++) {
    const wrote = performance.now();
    await line.update(change(turn % ALARMS, turn));
    longest = Math.max(longest, performance.now() - wrote);
    await new Promise((next) => setTimeout(next, 5));
  }
  await search;
  const took = `${Math.round(performance.now() - began)} ms, others' writes ${Math.round(longest)} ms at most`;
  console.log(`Search for ${NUMBERS.toLocaleString('en')} numbers: ${took}`);
}

async function kill(child: ChildProcess): Promise<void> {
  const ended = new Promise((done) => child.once('exit', done));
  child.kill('SIGKILL');
  await ended;
}

async function measureRunning(folder: string): Promise<void> {
  const { port, child } = await start(folder);
  try {
    const idToken = await signIn(port, folder, 'anna');
    const writer = await Line.open(port, idToken);
    await measureWrites(writer);
    await measureDeliveries(port, idToken, writer);
    await measureSearch(port, folder, idToken, writer);
    await measurePushes(port, folder, idToken, writer);
  } finally {
    await kill(child);
  }
}

export async function benchBackend(): Promise<void> {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-bench-'));
  try {
    await measureRunning(folder);
    const { took, child } = await start(folder);
    console.log(`Start with ${ALARMS.toLocaleString('en')} alarms: ${(took / 1000).toFixed(2)} s`);
    await kill(child);
  } finally {
    fs.rmSync(folder, { recursive: true });
  }
}

if (import.meta.main) await benchBackend();
