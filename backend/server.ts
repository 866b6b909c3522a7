/** The local backend: one process, one port, for everything that the official clients ask of it. */
import { randomBytes } from 'node:crypto';
import * as fs from 'node:fs';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import { isIP } from 'node:net';
import * as path from 'node:path';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import { Database } from './database/database.ts';
import { lockFolder } from './folderLock.ts';
import { answerTasks } from './handlers/answerTask.ts';
import { mendRecords } from './handlers/mendRecords.ts';
import { findUntoldPictures, tellOfPictures } from './handlers/people/pictureStamps.ts';
import { notFound, Refusal, sendRefusal } from './http.ts';
import { connectServices, type PlayedPhones } from './localServices.ts';
import { isOwnPage } from './played/origin.ts';
import { mailsInto } from './played/mails.ts';
import { Pictures } from './pictures/routes.ts';
import { storeThumbnail } from './pictures/thumbnail.ts';
import { answerRequest, type Backend } from './routes.ts';
import { Rules } from './rules/rules.ts';
import { loadSecrets, type Secrets } from './signIn/secrets.ts';
import { Lines } from './socket/lines.ts';
import { Tokens } from './signIn/tokens.ts';
import { getAt, type Value } from './database/tree.ts';

type Answer = (request: IncomingMessage, response: ServerResponse) => void;
type Upgrade = (request: IncomingMessage, socket: Duplex, head: Buffer) => void;

export interface ServerOptions {
  /** Where everything is kept. */
  folder: string;
  /** 0 takes a free one. */
  port: number;
  /** Further ports with the same answers. */
  morePorts?: number[];
  /** 127.0.0.1, so that only this computer reaches the backend, unless told otherwise. */
  host?: string;
  /** Names under which other devices reach this computer. */
  names?: string[];
  secrets?: Partial<Secrets>;
  /** Fills a database that is still empty. */
  firstData?: unknown;
}

/** What the same port serves beside the backend: the phones and the app. */
export interface Beside {
  front: { request: Answer; upgrade: Upgrade };
  wire: Upgrade;
  phones: PlayedPhones;
}

export interface BackendServer extends Backend {
  port: number;
  secrets: Secrets;
  close(): Promise<void>;
}

const PROJECT = 'demo-quorel';
const RULES = path.join(import.meta.dirname, '../database.rules.json');
/** In bytes. The official clients cut their messages into pieces of 16,384 characters. */
const LARGEST_FRAME = 64 * 1024;

/** `openBeside` is called once the folder is this process's own. */
export async function startServer(
  options: ServerOptions,
  openBeside?: (secrets: Secrets) => Beside,
): Promise<BackendServer> {
  const { folder, port, morePorts = [], host = '127.0.0.1', names = [] } = options;
  const lock = lockFolder(folder);
  const secrets = loadSecrets(folder, options.secrets);
  const beside = openBeside?.(secrets);
  const database = new Database(path.join(folder, 'database'), new Rules(fs.readFileSync(RULES, 'utf8')));
  if (database.root === null && options.firstData) database.write([], { '': options.firstData }, 'backend');
  const tokens = new Tokens(PROJECT, secrets.signingKey, (uid) => signInsSince(database, uid));
  const pictures = new Pictures(
    path.join(folder, 'pictures'),
    () => database.root,
    (name, files) => storeThumbnail(name, files, services.db),
  );
  const lines = new Lines(database);

  const server = createServer();
  const ownPort = await listen(server, port, host);
  lock.tell(`http://quorel.localhost:${ownPort}`);
  const ownName = randomBytes(24).toString('hex'); // who connects under this name is this process itself
  const endSignIns = (uid: string): void => {
    database.write(['accounts', uid], { signInsSince: tokens.now(uid) }, 'backend');
    lines.endSignIns(uid);
  };
  const phones = beside?.phones;
  const address = `${reachable(server)}:${ownPort}`;
  const removePicture = (path: string): void => pictures.remove(path);
  const mail = mailsInto(path.join(folder, 'mails'));
  const services = connectServices({
    address,
    name: ownName,
    readRaw: (place) => childrenOf(getAt(database.root, [place])),
    secrets,
    tokens,
    endSignIns,
    phones,
    removePicture,
    mail,
  });
  const tellOfPicture = tellOfPictures(services.db);
  const tell = (uid: string): void =>
    void tellOfPicture(uid).catch((error: unknown) => console.error('Nobody was told of a picture.', error));
  database.onWritten = ([list, uid, field]) => {
    if (list === 'userInfos' && uid && field === 'images') tell(uid);
  };
  const backend: Backend = { database, tokens, pictures, services };

  const answer = answerWith(backend, names, beside);
  const upgrade = upgradeWith(lineOpener(lines, tokens, ownName), names, beside);
  const all = [server, ...morePorts.map(() => createServer())];
  const opened = new Set<Duplex>();
  for (const each of all) {
    each.on('request', answer).on('upgrade', upgrade);
    each.on('connection', (socket) => {
      opened.add(socket);
      socket.on('close', () => opened.delete(socket));
    });
  }
  await Promise.all(morePorts.map((each, index) => listen(all[index + 1] ?? server, each, host)));
  await mendRecords(services); // first: a client that fails at what it listens to answers nobody any more
  answerTasks(services);
  findUntoldPictures(database.root).forEach(tell);

  return {
    ...backend,
    port: ownPort,
    secrets,
    async close() {
      await services.close();
      lines.endAll();
      const ended = all.map((each) => new Promise((done) => each.close(done)));
      for (const socket of opened) socket.destroy();
      await Promise.all(ended);
      await database.close();
      lock.release();
    },
  };
}

/** With pauses, in which others are heard. */
async function* childrenOf(value: Value): AsyncGenerator<[string, unknown]> {
  let count = 0;
  for (const child of Object.entries(value ?? {})) {
    if (++count % 100 === 0) await new Promise(setImmediate);
    yield child;
  }
}

/** Sign-ins of a user before that time, in seconds, are void. */
function signInsSince({ root }: Database, uid: string): number {
  const since = getAt(root, ['accounts', uid, 'signInsSince']);
  return typeof since === 'number' ? since : 0;
}

/** Gives the port, which the system chooses for 0. */
function listen(server: Server, port: number, host: string): Promise<number> {
  return new Promise((resolve, reject) => {
    server.once('error', reject);
    server.listen(port, host, () => {
      server.off('error', reject);
      const address = server.address();
      resolve(typeof address === 'object' && address ? address.port : port);
    });
  });
}

/** Where this process finds its own server, which may listen at one address only. */
function reachable(server: Server): string {
  const found = server.address();
  const address = typeof found === 'object' && found ? found.address : '';
  if (address === '0.0.0.0' || address === '::') return '127.0.0.1';
  return isIP(address) === 6 ? `[${address}]` : address;
}

function answerWith(backend: Backend, names: string[], beside: Beside | undefined): Answer {
  const answer: (...asked: Parameters<Answer>) => Promise<void> = async (req, res) => {
    if (!isOwnPage(req, names)) throw new Refusal(403, 'PERMISSION_DENIED', 'Other pages may not ask this backend.');
    if (await answerRequest(backend, req, res)) return;
    if (!beside) throw notFound();
    beside.front.request(req, res);
  };
  return (req, res) => {
    answer(req, res).catch((error: unknown) => {
      if (res.headersSent) return void res.destroy();
      if (error instanceof Refusal) return sendRefusal(res, error);
      console.error('A request failed.', error);
      sendRefusal(res, new Refusal(500, 'INTERNAL', 'The backend could not answer.'));
    });
  };
}

function upgradeWith(openLine: Upgrade, names: string[], beside: Beside | undefined): Upgrade {
  return (req, socket, head) => {
    socket.on('error', () => socket.destroy());
    const [address] = (req.url ?? '').split('?');
    if (!isOwnPage(req, names)) socket.destroy();
    else if (address === '/.ws') openLine(req, socket, head);
    else if (!beside) socket.destroy();
    else if (address === '/wire') beside.wire(req, socket, head);
    else beside.front.upgrade(req, socket, head);
  };
}

/** `ownName`: the database name under which this process itself connects. */
function lineOpener(lines: Lines, tokens: Tokens, ownName: string): Upgrade {
  // One message a turn: else all that a busy client has sent is dealt with before anybody else is heard.
  const turns = { allowSynchronousEvents: false };
  const sockets = new WebSocketServer({ noServer: true, maxPayload: LARGEST_FRAME, ...turns });
  return (req, socket, head) => {
    const asked = new URLSearchParams(req.url?.split('?')[1]);
    const gate = {
      user: (token: string) => tokens.user(token),
      // "owner" is all that the official admin client ever says.
      isBackend: (token: string) => token === 'owner' && asked.get('ns') === ownName,
    };
    sockets.handleUpgrade(req, socket, head, (line) =>
      lines.accept(line, req.headers.host ?? '', gate, asked.get('ls')),
    );
  };
}
