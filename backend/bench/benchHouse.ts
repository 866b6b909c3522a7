/** A backend in a process of its own, and what benches ask of it. */
import { spawn, type ChildProcess } from 'node:child_process';
import * as path from 'node:path';
import WebSocket from 'ws';
import { createRequestCipher } from '../../src/core/ciphers/requestCipher.ts';
import { loadSecrets } from '../signIn/secrets.ts';
import { isBranch } from '../database/tree.ts';

type Json = Record<string, unknown>;

export const ANNA = 'user-anna';

/** A line to the database that only counts what it is told, so that the backend's speed is measured, not the client's. */
export class Line {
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

export async function start(folder: string): Promise<{ port: number; child: ChildProcess; took: number }> {
  const began = performance.now();
  const env = { ...process.env, QUOREL_DATA: folder, PORT: '0', QUOREL_SCENARIO: 'friends', NODE_NO_WARNINGS: '1' };
  const main = path.join(import.meta.dirname, '../main.ts');
  const child = spawn(process.execPath, [main], { env, stdio: ['ignore', 'pipe', 'inherit'] });
  process.once('exit', () => child.kill()); // a bench that breaks off leaves nothing running
  const port = await new Promise<number>((ready, failed) => {
    child.stdout.on('data', (text) => ready(Number(/:(\d+)/.exec(String(text))?.[1])));
    child.on('exit', () => failed(new Error('The backend ended.')));
  });
  return { port, child, took: performance.now() - began };
}

/** Asks once more when the line has closed: on a busy machine one may notice late that the backend has let it go. */
export const ask = (address: string, request: RequestInit): Promise<Response> =>
  fetch(address, request).catch(() => fetch(address, request));

async function post(address: string, body: Json, idToken?: string): Promise<Json> {
  const headers = { 'content-type': 'application/json', ...(idToken && { authorization: `Bearer ${idToken}` }) };
  const answer: unknown = await (await ask(address, { method: 'POST', headers, body: JSON.stringify(body) })).json();
  return isBranch(answer) ? answer : {};
}

/** Calls an operation as the phone of one of the scenario's people. */
export async function call(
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

export async function signIn(port: number, folder: string, person: string, uid = `user-${person}`): Promise<string> {
  const asked = { uid, phoneId: `phone-${person}`, appSecret: loadSecrets(folder).appSecret };
  const { authToken } = await call(port, folder, person, 'generateAuthenticationToken', asked);
  const address = `http://localhost:${port}/identitytoolkit.googleapis.com/v1/accounts:signInWithCustomToken`;
  return String((await post(address, { token: authToken })).idToken);
}

export async function kill(child: ChildProcess): Promise<void> {
  const ended = new Promise((done) => child.once('exit', done));
  child.kill('SIGKILL');
  await ended;
}

/** About 1 KB, as a group alarm of five people takes. */
export function alarm(index: number): Json {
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
