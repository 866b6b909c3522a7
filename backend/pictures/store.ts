/** Pictures on disk, each with a description beside it. */
import { createHash, randomUUID } from 'node:crypto';
import * as fs from 'node:fs';
import { validateHeaderValue } from 'node:http';
import * as path from 'node:path';
import { clock } from '../clock.ts';
import { readJson, writeJson } from '../files.ts';
import { malformed } from '../http.ts';
import { isBranch } from '../database/tree.ts';
import { sizeOf, type Pieces } from './pieces.ts';

/** What the uploading client says of its picture. */
export interface Given {
  contentType: string;
  cacheControl: string | undefined;
  metadata: Record<string, unknown> | undefined;
}

/** A picture's description, in the words of the official client. */
export interface Description extends Given {
  name: string;
  bucket: string;
  size: string;
  md5Hash: string;
  timeCreated: string;
  updated: string;
  generation: string;
  metageneration: string;
  /** Whoever has the download address holds this. */
  downloadTokens: string;
}

interface Kept {
  description: Description;
  uploader: string;
}

export class PictureStore {
  readonly #folder: string;
  #last: Promise<unknown> = Promise.resolve();

  constructor(folder: string) {
    this.#folder = folder;
    fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
  }

  /** A hash, so that no name can lead out of the folder. */
  fileOf(name: string): string {
    return path.join(this.#folder, createHash('sha256').update(name).digest('hex'));
  }

  find(name: string): Kept | null {
    return readJson<Kept | null>(`${this.fileOf(name)}.json`, null);
  }

  /** One after another: many that arrive together hold up nobody else. */
  save(bucket: string, name: string, picture: Pieces, given: Given, uploader: string): Promise<Description> {
    const saved = this.#last.then(() => this.#write(bucket, name, picture, given, uploader));
    this.#last = saved.catch(() => {}); // whoever saves it is told
    return saved;
  }

  async #write(bucket: string, name: string, picture: Pieces, given: Given, uploader: string): Promise<Description> {
    const file = this.fileOf(name);
    const hash = createHash('md5');
    const hashed = function* (): Generator<Buffer> {
      for (const piece of picture) {
        hash.update(piece);
        yield piece;
      }
    };
    await fs.promises.writeFile(`${file}.tmp`, hashed(), { mode: 0o600 });
    const now = new Date(clock.now()).toISOString();
    const description: Description = {
      ...given,
      name,
      bucket,
      size: String(sizeOf(picture)),
      md5Hash: hash.digest('base64'),
      timeCreated: now,
      updated: now,
      generation: String(clock.now() * 1000),
      metageneration: '1',
      downloadTokens: randomUUID(),
    };
    const kept: Kept = { description, uploader };
    fs.renameSync(`${file}.tmp`, file); // a killed process leaves the old picture or the new one
    writeJson(`${file}.json`, kept);
    return description;
  }

  remove(name: string): void {
    fs.rmSync(`${this.fileOf(name)}.json`, { force: true });
    fs.rmSync(this.fileOf(name), { force: true });
  }
}

export function readGiven(sent: unknown, contentType: string | undefined): Given {
  const given = isBranch(sent) ? sent : {};
  return {
    contentType:
      typeof given.contentType === 'string' ? given.contentType : (contentType ?? 'application/octet-stream'),
    cacheControl: typeof given.cacheControl === 'string' ? headerValue(given.cacheControl) : undefined,
    metadata: isBranch(given.metadata) ? given.metadata : undefined,
  };
}

/** The picture is shown with it: a line break would make every reading fail. */
function headerValue(text: string): string {
  try {
    validateHeaderValue('cache-control', text);
    return text;
  } catch {
    throw malformed('Malformed cacheControl');
  }
}
