/** What needs a backend in a process of its own: test runners swallow the errors that would end it. */
import { spawn, type ChildProcess } from 'node:child_process';
import { once } from 'node:events';
import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, expect, onTestFinished, test } from 'vitest';
import WebSocket from 'ws';
import { loadSecrets } from './signIn/secrets.ts';
import { openClient } from './tests/client.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-process-'));
const all: ChildProcess[] = [];
let child: ChildProcess | undefined;
let port: number;

afterAll(() => {
  for (const each of all) each.kill('SIGKILL');
  fs.rmSync(folder, { recursive: true });
});

/** Resolves with the port, or with what the backend said before it ended. */
function start(wanted = 0): Promise<string> {
  const little = { NODE_OPTIONS: '--max-old-space-size=96' }; // so that whoever fills the memory ends it
  const env = { ...process.env, QUOREL_DATA: folder, PORT: String(wanted), NODE_NO_WARNINGS: '1', ...little };
  const started = spawn(process.execPath, [path.join(import.meta.dirname, 'main.ts')], { env });
  all.push(started);
  child ??= started;
  return new Promise((resolve) => {
    let errors = '';
    started.stderr.on('data', (text) => (errors += text));
    started.stdout.on('data', (text) => resolve(/:(\d+)/.exec(String(text))?.[1] ?? ''));
    started.on('exit', () => resolve(errors));
  });
}

async function kill(): Promise<void> {
  const ended = new Promise((done) => child?.on('exit', done));
  child?.kill('SIGKILL');
  await ended;
  child = undefined;
}

test('loses no acknowledged write when it is killed, and keeps a second backend off its data', async () => {
  port = Number(await start());
  expect(await start()).toContain(`Another backend on http://quorel.localhost:${port} already uses the data`);

  const phone = openClient({ port, secrets: loadSecrets(folder) });
  const uid = await phone.signUp();
  const acknowledged: number[] = [];
  let next = 0;
  let isWriting = true;
  const write = async (): Promise<void> => {
    while (isWriting) {
      const number = next++;
      await phone.update({
        [`userSettings/${uid}/a/${number}`]: number,
        [`userSettings/${uid}/b/${number}`]: 'x'.repeat(200),
      });
      acknowledged.push(number);
    }
  };
  const writers = Array.from({ length: 20 }, write);
  const moreThan = async (count: number): Promise<void> => {
    while (acknowledged.length <= count) await new Promise((done) => setTimeout(done, 5));
  };
  await moreThan(1000);
  await kill();
  await start(port);
  await moreThan(acknowledged.length);
  isWriting = false;
  await Promise.all(writers);

  await kill();
  await start(port);
  const kept = (await phone.read(`userSettings/${uid}`)) as { a: number[]; b: string[] };
  expect(acknowledged.filter((number) => kept.a[number] !== number || kept.b[number]?.length !== 200)).toEqual([]);
  expect(Object.keys(kept.a)).toEqual(Object.keys(kept.b));
  await phone.close();
  await kill();
});

const request = (a: string, b: string): string => `{"t":"d","d":{"r":1,"a":"${a}","b":${b}}}`;
test('answers nonsense with a refusal and goes on', async () => {
  port = Number(await start());
  const deep = `${'{"a":'.repeat(3000)}1${'}'.repeat(3000)}`;
  const nonsense = [
    '{',
    '[]',
    'null',
    '5',
    '99999',
    '{"t":"d"}',
    '{"t":"d","d":null}',
    '{"t":"c","d":{"t":"x"}}',
    request('q', '{"p":"/users/u","q":null,"t":1}'),
    request('q', '{"p":5,"q":7,"t":{}}'),
    request('g', '{"p":"/","q":{"i":5,"l":"x"}}'),
    request('p', '{"p":"/__proto__/x","d":1}'),
    request('p', `{"p":"/users","d":${deep}}`),
    request('m', '{"p":"/","d":{"":1,"u":null}}'),
    request('m', '{"p":"/","d":7}'),
    request('om', '{"p":"/","d":7}'),
    request('auth', '{"cred":{"x":1}}'),
    request('auth', '{"cred":"e30.e30.e30"}'),
    request('gauth', '{"cred":"owner"}'),
    request('constructor', 'null'),
  ];
  const say = (message: string | Buffer): Promise<string> =>
    new Promise((resolve) => {
      const heard: string[] = [];
      const socket = new WebSocket(`ws://localhost:${port}/.ws?v=5&ns=x`);
      socket.on('message', (data) => {
        if (heard.push(String(data)) === 1) {
          socket.send(message);
          socket.send('{"t":"c","d":{"t":"p"}}'); // its answer comes last
          setTimeout(() => socket.terminate(), 500).unref();
        } else if (heard.at(-1)?.includes('"t":"o"')) socket.terminate();
      });
      socket.on('error', () => {});
      socket.on('close', () => resolve(heard.join()));
    });
  const heard = await Promise.all([...nonsense, Buffer.from([1, 2]), 'x'.repeat(2 << 20)].map(say));
  expect(heard.filter((answer) => answer.includes('"s":"ok"'))).toEqual([]);

  const post = async (address: string, body: string): Promise<number> => {
    const headers = { 'content-type': 'application/json' };
    return (await fetch(`http://localhost:${port}${address}`, { method: 'POST', headers, body })).status;
  };
  expect(await post('/p/r/sendPushNotificationHttps', '{')).toBe(400);
  expect(await post('/p/r/sendPushNotificationHttps', 'null')).toBe(200);
  expect(await post('/identitytoolkit.googleapis.com/v1/accounts:lookup', '{"idToken":{}}')).toBe(400);
  expect(await post('/v0/b/x/o/%E0%A4%A', '')).toBe(400);
  expect(await post('//', '')).toBeGreaterThanOrEqual(400);
  expect((await fetch(`http://localhost:${port}/ip`)).status).toBe(200);
  expect(child?.exitCode).toBe(null);
});

const children = (count: number): string => JSON.stringify(Object.fromEntries(Array(count).fill(1).entries()));
const inPieces = (text: string): string[] => {
  const pieces = text.match(/.{1,16384}/g) ?? [];
  return [String(pieces.length), ...pieces];
};

test.each<[string, (token: string, uid: string) => string[]]>([
  ['a message without end', () => ['99999', ...Array<string>(8000).fill('x'.repeat(16_384))]],
  ['a stranger with 13 MB', () => inPieces(request('p', `{"p":"/users","d":${children(1_200_000)}}`))],
  ['a stranger with many small requests', () => Array<string>(300_000).fill(request('om', '{"p":"/","d":{}}'))],
  [
    'a user who leaves much for the end',
    (token, uid) => {
      const update = inPieces(request('om', `{"p":"/userSettings/${uid}","d":${children(40_000)}}`));
      return [request('auth', `{"cred":"${token}"}`), ...update, ...update];
    },
  ],
])('nobody waits for %s', async (_, attack) => {
  const phone = openClient({ port, secrets: loadSecrets(folder) });
  onTestFinished(() => phone.close());
  const uid = await phone.signUp();
  const messages = attack((await phone.auth.currentUser?.getIdToken()) ?? '', uid);
  const socket = new WebSocket(`ws://localhost:${port}/.ws?v=5&ns=x`);
  onTestFinished(() => socket.terminate());
  await once(socket, 'message');
  const takeTurns = async (): Promise<number> => {
    const began = performance.now();
    for (let turn = 0; turn < 10; turn++) {
      await phone.write(`userSettings/${uid}/volume`, turn);
      expect(await phone.read(`userSettings/${uid}/volume`)).toBe(turn);
    }
    return performance.now() - began;
  };
  const calm = await takeTurns(); // the longer, the busier the machine
  for (const message of messages) socket.send(message);
  expect(await takeTurns()).toBeLessThan(Math.max(1000, 50 * calm));
});

test('leaves its data ready to be taken elsewhere, however often it is told to end', async () => {
  const ended = new Promise((done) => child?.on('exit', done));
  const telling = setInterval(() => child?.kill('SIGTERM'), 1);
  await ended;
  clearInterval(telling);
  const database = path.join(folder, 'database');
  const newest = (kind: string): string =>
    fs
      .readdirSync(database)
      .filter((name) => name.startsWith(kind))
      .sort((a, b) => a.localeCompare(b, 'en', { numeric: true }))
      .at(-1) ?? '';
  const snapshot = newest('snapshot');
  expect(newest('journal')).toBe(snapshot.replace('snapshot', 'journal'));
  expect(fs.statSync(path.join(database, newest('journal'))).size).toBe(0);

  fs.writeFileSync(path.join(database, snapshot), '{"mobileNumber":"+49151');
  const said = await start();
  expect(said).toContain(`${snapshot} is damaged`);
  expect(said).not.toContain('+49151');
});
