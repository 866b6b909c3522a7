/** How long others wait at most while somebody asks the backend for as much as it takes. */
import { once } from 'node:events';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { Worker } from 'node:worker_threads';
import sharp from 'sharp';
import { alarm, ask, call, kill, Line, signIn, start } from './benchHouse.ts';
import { openPhones } from '../played/phones.ts';
import { startHouse } from '../start.ts';

const STRANGERS = Array.from({ length: 300 }, (_, index) => `stranger${index}`);
const ALARMS_OF_EACH = 10;
const [GROUP, PUSHES, PICTURES] = [200, 300, 40];
/** Of 26 KB each. */
const WRITES = 1500;

/** Cleo has 300 contacts with many alarms, and a phone whose number belongs to another account. */
function createData(): Record<string, unknown> {
  const ofStrangers = STRANGERS.flatMap((id, index) => {
    const alarms = Array.from({ length: ALARMS_OF_EACH }, (_, place) => alarm(index * ALARMS_OF_EACH + place));
    return [
      [`users/${id}`, { name: 'Stranger', mobileNumber: '1', countryCode: '49' }],
      [`userInfos/${id}/alarms`, Object.fromEntries(alarms.map((each) => [each.id, 1]))],
      [`userInfos/user-cleo/contacts/${id}`, { id, name: 'Stranger', mobileNumber: '1', source: 'quorel' }],
      ...alarms.map((each) => [`alarms/${String(each.id)}`, { ...each, creator: id }]),
    ];
  });
  return {
    ...Object.fromEntries(ofStrangers),
    'users/user-cleo/mobileNumber': null,
    'users/user-dora': { name: 'Dora', mobileNumber: '2015550103', countryCode: '1' },
    'numberOwners/12015550103': 'user-dora',
  };
}

async function prepare(folder: string): Promise<void> {
  const house = await startHouse({ folder, port: 0, scenario: 'friends' });
  const deviceToken = openPhones(folder).get('ben').pushToken;
  house.database.write([], { ...createData(), 'userInfos/user-ben/deviceInfo': { deviceToken } }, 'backend');
  await house.close();
}

async function upload(port: number, picture: Buffer, idToken: string): Promise<void> {
  const headers = {
    authorization: `Firebase ${idToken}`,
    'content-type': 'multipart/related; boundary=part',
    'x-goog-upload-protocol': 'multipart',
  };
  const type = 'Content-Type: image/jpeg\r\n\r\n';
  const start = `--part\r\n\r\n{"contentType":"image/jpeg"}\r\n--part\r\n${type}`;
  const body = Buffer.concat([Buffer.from(start), picture, Buffer.from('\r\n--part--')]);
  const name = encodeURIComponent('images/user-cleo/avatarFullImage.jpg');
  const { ok } = await ask(`http://localhost:${port}/v0/b/bench/o?name=${name}`, { method: 'POST', headers, body });
  if (!ok) throw new Error('The backend refused a picture.');
}

async function flood(port: number, idToken: string): Promise<void> {
  const line = await Line.open(port, idToken);
  const settings = Object.fromEntries(Array.from({ length: 13 }, (_, index) => [index, 'x'.repeat(2000)]));
  const writes = Array.from({ length: WRITES }, (_, index) =>
    line.update({ [`userSettings/user-cleo/${index}`]: settings }),
  );
  await Promise.all(writes);
  line.close();
}

async function measure(folder: string, port: number): Promise<void> {
  const cleo = await signIn(port, folder, 'cleo');
  const askAsCleo = (name: string, data: Record<string, unknown>) => call(port, folder, 'cleo', name, data, cleo);
  const members = STRANGERS.slice(1, GROUP).map((id) => ({ id, name: 'x'.repeat(50), mobileNumber: '1' }));
  const uids = ['user-cleo', ...members.map(({ id }) => id)].join();
  const userInfo = { alarmName: 'Tea', participantName: 'Cleo', messageText: 'Hi' };
  const push = { uid: 'user-ben', notification: { notificationKey: 'NewAlarmMessage', userInfo, category: '' } };
  const noise = { type: 'gaussian', mean: 128, sigma: 60 } as const;
  const picture = await sharp({ create: { width: 3000, height: 3000, channels: 3, background: 'red', noise } })
    .jpeg({ quality: 75 })
    .toBuffer();
  const number = { countryCode: '1', mobileNumber: '2015550103', cca2: 'US', phoneId: 'phone', os: 'android' };
  const attacks: [what: string, attack: () => Promise<unknown>][] = [
    [`makes a group of ${GROUP}`, () => askAsCleo('addGroup', { groupId: 'large', name: 'x', members })],
    [`makes ${GROUP} people known`, () => askAsCleo('addConnections', { uids })],
    [
      `sends ${PUSHES} pushes`,
      () => Promise.all(Array.from({ length: PUSHES }, () => askAsCleo('sendPushNotification', push))),
    ],
    [
      `uploads ${PICTURES} large pictures`,
      () => Promise.all(Array.from({ length: PICTURES }, () => upload(port, picture, cleo))),
    ],
    [`writes ${Math.round((WRITES * 26) / 1000)} MB`, () => flood(port, cleo)],
    [`joins an account with ${STRANGERS.length} contacts`, () => askAsCleo('registerPreVerifiedExistingUser', number)],
  ];

  const workerData = { port, folder, idToken: await signIn(port, folder, 'anna') };
  const neighbour = new Worker(new URL('benchNeighbour.ts', import.meta.url), { workerData });
  const longestWait = async (): Promise<number> => {
    neighbour.postMessage('');
    const [longest]: number[] = await once(neighbour, 'message');
    return longest ?? NaN;
  };
  await longestWait(); // the first requests of all are slow
  for (const [what, attack] of attacks) {
    await attack();
    console.log(`Longest wait of others while somebody ${what}: ${(await longestWait()).toFixed(0)} ms`);
  }
  await neighbour.terminate();
}

export async function benchStrangers(): Promise<void> {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-bench-'));
  try {
    await prepare(folder);
    const { port, child } = await start(folder);
    await measure(folder, port).finally(() => kill(child));
  } finally {
    fs.rmSync(folder, { recursive: true });
  }
}

if (import.meta.main) await benchStrangers();
