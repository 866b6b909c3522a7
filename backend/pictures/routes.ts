/** The routes by which the official client uploads, describes, shows and removes files. */
import { randomUUID } from 'node:crypto';
import * as fs from 'node:fs';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { pipeline } from 'node:stream';
import { malformed, notAllowed, notFound, parseJson, readBytes, readPieces, Refusal, sendJson } from '../http.ts';
import { DailyShares, Full } from '../database/room.ts';
import type { Value } from '../database/tree.ts';
import { DESCRIPTION_SIZE, readMultipart } from './multipart.ts';
import { isPicture, LARGEST_PICTURE, mayChange } from './permission.ts';
import { sizeOf, type Pieces } from './pieces.ts';
import { PictureStore, readGiven, type Description, type Given } from './store.ts';
import { fileName, type PictureFiles } from './thumbnail.ts';
import { Turns } from './turns.ts';

const UPLOAD_MAY_TAKE = 60 * 60 * 1000;
/** For one user. What was given up waits in the memory until then. */
const UPLOADS_AT_ONCE = 5;

/** A picture that arrives in pieces. */
interface Upload {
  name: string;
  uid: string;
  given: Given;
  pieces: Buffer[];
  size: number;
}

interface Call {
  req: IncomingMessage;
  res: ServerResponse;
  url: URL;
  bucket: string;
  name: string;
  uid: string | null;
}

const received = (upload: Upload): Record<string, string> => ({
  'x-goog-upload-status': 'active',
  'x-goog-upload-size-received': String(upload.size),
});

/** What follows from an upload. */
type AfterUpload = (name: string, files: PictureFiles) => Promise<void>;

export class Pictures {
  readonly #store: PictureStore;
  readonly #root: () => Value;
  readonly #afterUpload: AfterUpload;
  readonly #uploads = new Map<string, Upload>();
  /** Large pictures need much memory. */
  readonly #turns = new Turns();
  /** On a full disk, nobody's alarms would be kept either. */
  readonly #shares = new DailyShares(100 * LARGEST_PICTURE);

  /** `root`: the database, which knows whose alarms and groups there are. */
  constructor(folder: string, root: () => Value, afterUpload: AfterUpload) {
    this.#store = new PictureStore(folder);
    this.#root = root;
    this.#afterUpload = afterUpload;
  }

  static owns(url: URL): boolean {
    return url.pathname.startsWith('/v0/b/');
  }

  async answer(req: IncomingMessage, res: ServerResponse, url: URL, uid: string | null): Promise<void> {
    const [, bucket, path] = /^\/v0\/b\/([^/]+)\/o(?:\/(.*))?$/.exec(url.pathname) ?? [];
    if (!bucket) throw notFound();
    const call: Call = { req, res, url, bucket, uid, name: nameIn(path ?? url.searchParams.get('name') ?? '') };
    if (req.method === 'GET') return this.#show(call);
    if (req.method === 'DELETE') return this.#remove(call);
    if (req.method !== 'POST') throw new Refusal(405, 'UNIMPLEMENTED', 'Method not allowed');
    if (req.headers['x-goog-upload-protocol'] === 'multipart') return this.#takeWhole(call);
    if (req.headers['x-goog-upload-command'] === 'start') return this.#start(call);
    return this.#continue(call);
  }

  /** For the backend itself. */
  remove(path: string): void {
    this.#store.remove(fileName(path));
  }

  #show({ res, url, name, uid }: Call): void {
    const kept = this.#store.find(name);
    const hasAddress = kept !== null && url.searchParams.get('token') === kept.description.downloadTokens;
    if (!hasAddress && uid === null) throw notAllowed();
    if (!kept) throw notFound();
    if (url.searchParams.get('alt') !== 'media') return sendJson(res, 200, kept.description);
    // Opened at once, since the next picture may take its place meanwhile.
    const file = fs.openSync(this.#store.fileOf(name), 'r');
    res.writeHead(200, {
      'content-type': kept.description.contentType,
      'content-length': fs.fstatSync(file).size,
      'cache-control': kept.description.cacheControl ?? 'private, max-age=0',
      // Pictures come from the same origin as the app: nothing in them may run.
      'x-content-type-options': 'nosniff',
      'content-security-policy': "default-src 'none'; sandbox",
    });
    pipeline(fs.createReadStream('', { fd: file }), res, () => {}); // ends both, whichever breaks off
  }

  #remove(call: Call): void {
    this.#needPermission(call);
    if (!this.#store.find(call.name)) throw notFound();
    this.#store.remove(call.name);
    call.res.writeHead(204).end();
  }

  async #takeWhole(call: Call): Promise<void> {
    const uid = this.#needPermission(call);
    const body = await readPieces(call.req, LARGEST_PICTURE + DESCRIPTION_SIZE);
    const { given, picture } = readMultipart(call.req.headers['content-type'] ?? '', body);
    needPicture(given, sizeOf(picture));
    sendJson(call.res, 200, await this.#save(call, picture, given, uid));
  }

  async #start(call: Call): Promise<void> {
    const { req, res, bucket, name } = call;
    const uid = this.#needPermission(call);
    const type = req.headers['x-goog-upload-header-content-type'];
    const text = String(await readBytes(req, DESCRIPTION_SIZE));
    const given = readGiven(text ? parseJson(text) : {}, type === undefined ? undefined : String(type));
    needPicture(given, Number(req.headers['x-goog-upload-header-content-length'] ?? 0));
    const [oldest, ...others] = [...this.#uploads].filter(([, upload]) => upload.uid === uid);
    if (oldest && others.length + 1 >= UPLOADS_AT_ONCE) this.#uploads.delete(oldest[0]);
    const id = randomUUID();
    this.#uploads.set(id, { name, uid, given, pieces: [], size: 0 });
    setTimeout(() => this.#uploads.delete(id), UPLOAD_MAY_TAKE).unref();
    const address = `http://${req.headers.host}/v0/b/${bucket}/o?name=${encodeURIComponent(name)}&upload_id=${id}`;
    sendJson(res, 200, {}, { 'x-goog-upload-status': 'active', 'x-goog-upload-url': address });
  }

  async #continue(call: Call): Promise<void> {
    const { req, res, url } = call;
    const id = url.searchParams.get('upload_id') ?? '';
    const upload = this.#uploads.get(id);
    if (!upload) throw notFound('No such upload');
    const command = String(req.headers['x-goog-upload-command'] ?? '');
    if (command === 'query') return sendJson(res, 200, {}, received(upload));
    if (command === 'cancel') {
      this.#uploads.delete(id);
      return sendJson(res, 200, {}, { 'x-goog-upload-status': 'cancelled' });
    }
    const pieces = await readPieces(req, LARGEST_PICTURE - upload.size);
    if (Number(req.headers['x-goog-upload-offset']) !== upload.size) throw outOfStep();
    upload.pieces.push(...pieces);
    upload.size += sizeOf(pieces);
    if (!command.includes('finalize')) return sendJson(res, 200, {}, received(upload));
    this.#uploads.delete(id);
    const saved = await this.#save({ ...call, name: upload.name }, upload.pieces, upload.given, upload.uid);
    sendJson(res, 200, saved, { 'x-goog-upload-status': 'final' });
  }

  async #save({ req, bucket, name }: Call, picture: Pieces, given: Given, uploader: string): Promise<Description> {
    this.#takeShare(uploader, sizeOf(picture));
    const saved = await this.#store.save(bucket, name, picture, given, uploader);
    const files: PictureFiles = {
      read: async () => {
        const isNewest = this.#store.find(name)?.description.downloadTokens === saved.downloadTokens;
        return isNewest ? fs.promises.readFile(this.#store.fileOf(name)) : null;
      },
      save: async (other, jpeg) => {
        const description = { ...given, contentType: 'image/jpeg', metadata: undefined };
        const { downloadTokens } = await this.#store.save(bucket, other, [jpeg], description, uploader);
        const path = `/v0/b/${bucket}/o/${encodeURIComponent(other)}`;
        return `http://${req.headers.host}${path}?alt=media&token=${downloadTokens}`;
      },
    };
    this.#turns.add(uploader, () => this.#afterUpload(name, files));
    return saved;
  }

  #takeShare(uploader: string, size: number): void {
    try {
      this.#shares.take(uploader, size);
    } catch (error) {
      // The official client does not try again after this answer.
      throw error instanceof Full ? new Refusal(402, 'RESOURCE_EXHAUSTED', error.message) : error;
    }
  }

  #needPermission({ uid, name }: Call): string {
    if (uid === null || !mayChange(this.#root(), uid, name, this.#store.find(name)?.uploader)) throw notAllowed();
    return uid;
  }
}

/** The client then asks how much has arrived, and goes on from there. */
const outOfStep = (): Refusal => new Refusal(503, 'UNAVAILABLE', 'This piece does not follow the last one');

function needPicture(given: Given, size: number): void {
  if (!isPicture(given) || size > LARGEST_PICTURE) throw notAllowed();
}

function nameIn(path: string): string {
  try {
    return decodeURIComponent(path).replace(/^\/+/, '');
  } catch {
    throw malformed('Malformed name');
  }
}
