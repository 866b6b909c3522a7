/** Measures a backend in a process of its own, as a full house would use it. */
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import WebSocket from 'ws';
import { alarm, ANNA, call, kill, Line, signIn, start } from './benchHouse.ts';
import { benchStrangers } from './benchStrangers.ts';
import { isBranch } from '../database/tree.ts';

const ALARMS = 10_000;
const LISTENERS = 500;
const UPDATES = 20_000;
const PUSHES = 50;
const NUMBERS = 5000;
const SHARED = 500;
const SHARED_WITH = 20;
const OWN = 100;

const rate = (count: number, since: number): string =>
  `${Math.round(count / ((performance.now() - since) / 1000)).toLocaleString('en')} a second`;

const change = (index: number, turn: number) => ({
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

/** How long the work takes, and others who go on writing meanwhile, in milliseconds. */
async function measureBeside(line: Line, work: () => Promise<unknown>): Promise<string> {
  let isDone = false;
  let longest = 0;
  const began = performance.now();
  const done = work().finally(() => (isDone = true));
  for (let turn = 0; !isDone; turn++) {
    const wrote = performance.now();
    await line.update(change(turn % ALARMS, turn));
    longest = Math.max(longest, performance.now() - wrote);
    await new Promise((next) => setTimeout(next, 5));
  }
  await done;
  return `${Math.round(performance.now() - began)} ms, others' writes ${Math.round(longest)} ms at most`;
}

async function measureSearch(port: number, folder: string, idToken: string, line: Line): Promise<void> {
  const entries = Array.from({ length: NUMBERS }, (_, index) => ({
    givenName: `Person ${index}`,
    phoneNumber: `(201) 555-${String(index).padStart(4, '0')}`,
  }));
  const asked = { type: 'full', contactTypeToSync: 'all', contactsData: JSON.stringify(entries), version: 2 };
  const took = await measureBeside(line, () => call(port, folder, 'anna', 'findContacts', asked, idToken));
  console.log(`Search for ${NUMBERS.toLocaleString('en')} numbers: ${took}`);
}

/** Somebody new, who knows nobody. */
async function join(port: number, folder: string, name: string) {
  const id = String((await call(port, folder, name, 'createUserWithoutMobileNumber', {})).uid);
  const idToken = await signIn(port, folder, name, id);
  return { id, name, idToken, line: await Line.open(port, idToken) };
}

async function measureDeletion(port: number, folder: string, line: Line): Promise<void> {
  const owner = await join(port, folder, 'owner');
  const friends = await Promise.all(
    Array.from({ length: SHARED_WITH }, (_, index) => join(port, folder, `friend${index}`)),
  );
  const contacts = Object.fromEntries(
    friends.map(({ id, name }, index) => [id, { id, name, mobileNumber: '', order: index + 1 }]),
  );
  const create = ({ id: creator, line: own }: typeof owner, index: number, others: Record<string, unknown>) => {
    const id = `${creator}-${index}`;
    const people = Object.keys(others);
    return own.update({
      [`alarms/${id}`]: { ...alarm(index), id, creator, type: 'Personal', backups: { contacts: others } },
      [`userInfos/${creator}/alarms/${id}`]: 1,
      ...Object.fromEntries(people.map((person) => [`userInfos/${person}/backupForAlarms/${id}`, 1])),
    });
  };
  for (let index = 0; index < SHARED; index++) await create(owner, index, contacts);
  for (const friend of friends) for (let index = 0; index < OWN; index++) await create(friend, index, {});
  const took = await measureBeside(line, () => call(port, folder, owner.name, 'deleteAccount', {}, owner.idToken));
  console.log(`Deletion of an account with ${SHARED} alarms shared with ${SHARED_WITH} people: ${took}`);
  for (const person of [owner, ...friends]) person.line.close();
}

async function measureRunning(folder: string): Promise<void> {
  const { port, child } = await start(folder);
  try {
    const idToken = await signIn(port, folder, 'anna');
    const writer = await Line.open(port, idToken);
    await measureWrites(writer);
    await measureDeliveries(port, idToken, writer);
    await measureSearch(port, folder, idToken, writer);
    await measureDeletion(port, folder, writer);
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
  await benchStrangers();
}

if (import.meta.main) await benchBackend();
