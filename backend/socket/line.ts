/** One client's line to the database, in the protocol (version 5) of the official clients. */
import type { WebSocket } from 'ws';
import { clock } from '../clock.ts';
import { Denied, Stale, type Database, type Listener, type Who } from '../database/database.ts';
import { Full } from '../database/room.ts';
import type { Auth } from '../rules/rules.ts';
import { BadData, checkPath, isBranch, split, type Path } from '../database/tree.ts';
import { Farewell } from './farewell.ts';
import { Frames, MessageTooLarge, toFrames } from './frames.ts';
import { readBody, readRequest, type Body } from './request.ts';

/** Who is behind a token. */
export interface Gate {
  /** Nobody when the token is not valid, or no longer. `expires`: real time, in seconds. */
  user(token: string): (Auth & { expires: number }) | null;
  isBackend(token: string): boolean;
}

const SILENCE_ALLOWED = 30_000;
/** In characters. On a slow line a ping would else wait behind a long download, and its answer come too late. */
const PING_DISTANCE = 16 * 1024;
/** Characters of one message: everybody waits while it is read and judged. */
const LARGEST_MESSAGE = { stranger: 16 * 1024, user: 512 * 1024, backend: 16 * 1024 * 1024 };
/** In bytes. What a client does not read waits in the memory that all share. */
const MOST_UNREAD = { stranger: 1024 * 1024, user: 64 * 1024 * 1024, backend: 64 * 1024 * 1024 };
const LONGEST_TIMER = 2 ** 31 - 1;

function asBranch(data: unknown): Record<string, unknown> {
  if (!isBranch(data) || Object.keys(data).length === 0) throw new BadData('an update needs children');
  return data;
}

/** A listener's name: clients may listen to one place several times, each query with a tag of its own. */
const nameOf = ({ p, t }: Body): string => `${t ?? ''}|${split(p).join('/')}`;

export class Line {
  readonly #database: Database;
  readonly #socket: WebSocket;
  readonly #gate: Gate;
  readonly #farewell: Farewell;
  readonly #frames = new Frames();
  readonly #listeners = new Map<string, Listener>();
  readonly #pulse: NodeJS.Timeout;
  #who: Who = null;
  #expiry: NodeJS.Timeout | undefined;
  #isAlive = true;
  #sentSincePing = 0;
  #hasEnded = false;

  constructor(database: Database, socket: WebSocket, gate: Gate) {
    this.#database = database;
    this.#socket = socket;
    this.#gate = gate;
    this.#farewell = new Farewell(database);
    socket.on('message', (data, isBinary) => this.#hear(isBinary ? '' : String(data)));
    socket.on('pong', () => (this.#isAlive = true));
    socket.on('close', () => this.end());
    socket.on('error', () => socket.terminate());
    this.#pulse = setInterval(() => {
      if (!this.#isAlive) return socket.terminate();
      this.#isAlive = false;
      socket.ping();
    }, SILENCE_ALLOWED);
  }

  /** `host` must be the one that the client asked for: it comes back to whatever is named here. */
  greet(session: string, host: string): void {
    this.#send({ t: 'c', d: { t: 'h', d: { ts: clock.now(), v: '5', h: host, s: session } } });
  }

  /** When the line closes, or when its client is back on a new one before this was found dead. */
  end(): void {
    if (this.#hasEnded) return;
    this.#hasEnded = true;
    clearInterval(this.#pulse);
    clearTimeout(this.#expiry);
    this.#dropAll();
    this.#farewell.write();
    this.#socket.terminate();
  }

  /** Its client asks for a fresh token, is refused one and knows then that it is signed out. */
  endSignIn(uid: string): void {
    if (this.#who === null || this.#who === 'backend' || this.#who.uid !== uid) return;
    this.#farewell.write(); // later it would come from somebody who is no longer this user
    this.#expire();
  }

  #kind(): keyof typeof LARGEST_MESSAGE {
    if (this.#who === null) return 'stranger';
    return this.#who === 'backend' ? 'backend' : 'user';
  }

  #send(message: object): void {
    this.#sendText(JSON.stringify(message));
  }

  #sendText(text: string): void {
    if (this.#socket.readyState !== this.#socket.OPEN) return;
    if (this.#socket.bufferedAmount > MOST_UNREAD[this.#kind()]) return this.#socket.terminate();
    for (const frame of toFrames(text)) {
      this.#socket.send(frame);
      this.#sentSincePing += frame.length;
      if (this.#sentSincePing < PING_DISTANCE) continue;
      this.#sentSincePing = 0;
      this.#socket.ping();
    }
  }

  #answer(request: number, status: string, data: unknown = {}): void {
    this.#send({ t: 'd', d: { r: request, b: { s: status, d: data } } });
  }

  #hear(frame: string): void {
    if (this.#hasEnded || this.#socket.readyState !== this.#socket.OPEN) return;
    this.#isAlive = true;
    let message: unknown;
    try {
      const text = this.#frames.add(frame, LARGEST_MESSAGE[this.#kind()]);
      if (text === undefined) return;
      message = JSON.parse(text);
    } catch (error) {
      if (error instanceof MessageTooLarge) return this.#refuseLarge(error);
      return this.#socket.close(1007); // not readable
    }
    if (isBranch(message) && message.t === 'c' && isBranch(message.d) && message.d.t === 'p') {
      return this.#send({ t: 'c', d: { t: 'o', d: {} } });
    }
    const request = readRequest(message);
    if (!request) return;
    try {
      const data = this.#handle(request.r, request.a, readBody(request.b));
      this.#answer(request.r, 'ok', data);
    } catch (error) {
      this.#refuse(request.r, error);
    }
  }

  /** An answer, since a client whose line is closed instead comes back with the same message for ever. */
  #refuseLarge({ start, message }: MessageTooLarge): void {
    const request = /^\{"t":"d","d":\{"r":(\d+),/.exec(start)?.[1];
    if (request) this.#answer(Number(request), 'too_big', message);
  }

  #refuse(request: number, error: unknown): void {
    if (error instanceof Denied) return this.#answer(request, 'permission_denied', 'Permission denied');
    if (error instanceof Stale) return this.#answer(request, 'datastale', 'The value has changed');
    if (error instanceof Full) return this.#answer(request, 'unavailable', error.message);
    if (error instanceof BadToken) return this.#answer(request, 'invalid_token', 'Invalid or expired token');
    if (error instanceof BadData) return this.#answer(request, 'invalid_data', error.message);
    console.error('A database request failed.', error);
    this.#answer(request, 'internal_error', 'Internal error');
  }

  /** Gives the answer's data. Whoever listens, the asker too, is told of a change before it is answered. */
  #handle(request: number, action: string, body: Body): unknown {
    const path = checkPath(split(body.p));
    switch (action) {
      case 'q':
        return this.#listen(path, body);
      case 'n':
        return this.#drop(nameOf(body));
      case 'g':
        return this.#database.read(path, this.#who, body.q);
      case 'p':
        return this.#database.write(path, { '': body.d }, this.#who, body.h);
      case 'm':
        return this.#database.write(path, asBranch(body.d), this.#who, body.h);
      case 'o':
        return this.#farewell.add(request, path, { '': body.d }, this.#who);
      case 'om':
        return this.#farewell.add(request, path, asBranch(body.d), this.#who);
      case 'oc':
        return this.#farewell.forget(path.join('/'));
      case 'auth':
        return this.#signIn(body.cred);
      case 'gauth':
        if (!this.#gate.isBackend(body.cred)) throw new Denied();
        this.#become('backend');
        return { auth: null, expires: null };
      case 'unauth':
        return this.#become(null);
      case 's': // statistics
      case 'appcheck':
      case 'unappeck':
        return undefined;
      default:
        throw new BadData(`unknown action "${action.slice(0, 40)}"`);
    }
  }

  #listen(path: Path, body: Body): void {
    const query = body.t === undefined ? undefined : body.q;
    if (!this.#database.mayRead(path, this.#who, query)) throw new Denied();
    const name = nameOf(body);
    const tag = body.t === undefined ? '' : `,"t":${body.t}`;
    this.#drop(name);
    const listener: Listener = {
      path,
      query,
      who: () => this.#who,
      // Put together by hand, since one value goes out to many lines.
      changed: (place, json) =>
        this.#sendText(`{"t":"d","d":{"a":"d","b":{"p":${JSON.stringify(place.join('/'))},"d":${json}${tag}}}}`),
      revoked: () => {
        this.#listeners.delete(name);
        this.#send({ t: 'd', d: { a: 'c', b: { p: body.p, ...(body.q && { q: [body.q] }) } } });
      },
    };
    this.#listeners.set(name, listener);
    this.#database.listen(listener, body.h);
  }

  #drop(name: string): void {
    const listener = this.#listeners.get(name);
    if (!listener) return;
    this.#database.unlisten(listener);
    this.#listeners.delete(name);
  }

  #dropAll(): void {
    for (const listener of this.#listeners.values()) this.#database.unlisten(listener);
    this.#listeners.clear();
  }

  #signIn(token: string): unknown {
    const user = this.#gate.user(token);
    if (!user) throw new BadToken();
    const { expires, ...auth } = user;
    this.#become(auth);
    this.#expiry = setTimeout(() => this.#expire(), Math.min(expires * 1000 - Date.now(), LONGEST_TIMER));
    return { auth, expires };
  }

  #become(who: Who): void {
    this.#who = who;
    clearTimeout(this.#expiry);
    for (const listener of [...this.#listeners.values()]) {
      if (this.#database.mayRead(listener.path, who, listener.query)) continue;
      this.#database.unlisten(listener);
      listener.revoked();
    }
  }

  /** The client comes back with a fresh token and listens anew. Told that it may not, it would give up for good. */
  #expire(): void {
    this.#dropAll();
    this.#who = null;
    this.#send({ t: 'd', d: { a: 'ac', b: { s: 'expired_token', d: 'Token expired' } } });
  }
}

class BadToken extends Error {}
