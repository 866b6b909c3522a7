/**
 * Keeps the tree on disk: a snapshot, and a journal of the writes since.
 * A write is handed to the system before it is acknowledged, so it outlives the process. The disk itself follows
 * within a second, which is what a power cut can cost.
 */
import { constants } from 'node:buffer';
import * as fs from 'node:fs';
import * as path from 'node:path';
import { promisify } from 'node:util';
import { DamagedFile } from '../files.ts';
import { Full, Room, weigh } from './room.ts';
import type { Write } from '../rules/data.ts';
import { checkPath, isBranch, normalise, setAt, split, type Value } from './tree.ts';

const LINE_END = 10;
const { MAX_STRING_LENGTH } = constants;
const sync = promisify(fs.fdatasync);

type Kind = 'snapshot' | 'journal';

export class Journal {
  root: Value = null;
  readonly #folder: string;
  readonly #syncing: NodeJS.Timeout;
  /** Snapshot N holds all that came before journal N. */
  #number = 0;
  #file = -1;
  #size = 0;
  readonly #room = new Room();
  #saidFullAt = -Infinity;
  #unsynced = false;
  #compacting: Promise<void> | null = null;

  constructor(folder: string) {
    this.#folder = folder;
    fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
    this.#number = this.#numbersOf('snapshot').at(-1) ?? 0;
    if (this.#number > 0) this.#readSnapshot(this.#nameOf('snapshot', this.#number));
    for (const number of this.#numbersOf('journal')) {
      if (number < this.#number) continue;
      this.#replay(this.#nameOf('journal', number));
      this.#number = number;
    }
    this.#open();
    this.#removeOutdated();
    this.#syncing = setInterval(() => this.#sync(), 1000).unref();
  }

  /** `uid`: whose writes they are, if not the backend's own. */
  append(writes: Write[], uid?: string): void {
    const text = `${JSON.stringify(writes.map(({ path: to, value }) => [to.join('/'), value]))}\n`;
    const line = Buffer.from(text);
    try {
      const weight = this.#room.take(text, writes, uid);
      this.#write(line);
      this.#room.add(weight);
    } catch (error) {
      if (error instanceof Full) this.#sayFull(error);
      throw error;
    }
    this.#size += line.length;
    this.#unsynced = true;
    if (this.#room.isSnapshotDue && !this.#compacting) setImmediate(() => void this.compact());
  }

  #write(line: Buffer): void {
    try {
      for (let done = 0; done < line.length;) done += fs.writeSync(this.#file, line, done);
    } catch (error) {
      fs.ftruncateSync(this.#file, this.#size); // a full disk must not leave half a line before the next write
      // Phones keep what they could not send until there is room. Any other error they would take for a refusal.
      throw new Full(`The disk takes no more: ${String(error)}`, { cause: error });
    }
  }

  /** Once a minute: whoever floods it is refused a thousand times in that. */
  #sayFull({ message }: Full): void {
    if (Date.now() - this.#saidFullAt < 60_000) return;
    this.#saidFullAt = Date.now();
    const sizes = fs.readdirSync(this.#folder).map((name) => fs.statSync(path.join(this.#folder, name)).size);
    const megabytes = Math.round(sizes.reduce((sum, size) => sum + size, 0) / 1_000_000);
    console.error(`${this.#folder} has ${megabytes} MB. ${message}`);
    if (this.#size > 0) void this.compact(); // it may have been replaced or removed since
  }

  /** Starts a new journal and writes a snapshot beside it. */
  compact(): Promise<void> {
    this.#compacting ??= this.#writeSnapshot()
      .catch((error: unknown) => {
        console.error('The database could not be written anew, its journal goes on.', error);
        this.#removeOutdated(); // half a snapshot would keep the rest of a full disk
      })
      .finally(() => (this.#compacting = null));
    return this.#compacting;
  }

  /** Leaves one snapshot with everything: quick to read at the next start, and ready to be taken elsewhere. */
  async close(): Promise<void> {
    clearInterval(this.#syncing);
    await this.#compacting;
    if (this.#size > 0) await this.compact();
    fs.fdatasyncSync(this.#file);
    fs.closeSync(this.#file);
  }

  #nameOf(kind: Kind, number: number): string {
    return path.join(this.#folder, `${kind}-${number}.json`);
  }

  #numbersOf(kind: Kind): number[] {
    const pattern = new RegExp(`^${kind}-(\\d+)\\.json$`);
    const numbers = fs.readdirSync(this.#folder).map((name) => Number(pattern.exec(name)?.[1] ?? NaN));
    return numbers.filter(Number.isInteger).sort((a, b) => a - b);
  }

  #open(): void {
    this.#file = fs.openSync(this.#nameOf('journal', this.#number), 'a', 0o600);
    this.#size = fs.fstatSync(this.#file).size;
  }

  #readSnapshot(name: string): void {
    const { size } = fs.statSync(name);
    try {
      const text = fs.readFileSync(name, 'utf8');
      this.#room.renew()(weigh(text));
      this.root = normalise(JSON.parse(text), null, 0, -1);
    } catch {
      const before = this.#numbersOf('snapshot').at(-2) ?? 0;
      const isKept = fs.existsSync(this.#nameOf('journal', before));
      throw new DamagedFile(
        name,
        isKept
          ? 'Move it elsewhere and start again: the files before it hold the same.'
          : 'Only a copy of it can take its place.',
        size > MAX_STRING_LENGTH ? `too large (${Math.round(size / 1_000_000)} MB)` : undefined,
      );
    }
  }

  #replay(name: string): void {
    const bytes = fs.readFileSync(name);
    for (let start = 0; start < bytes.length;) {
      const end = bytes.indexOf(LINE_END, start);
      if (end < 0) return fs.truncateSync(name, start); // cut short by the process's end, so never acknowledged
      const line = bytes.toString('utf8', start, end);
      this.#room.add(weigh(line));
      for (const write of readLine(name, line)) {
        this.root = setAt(this.root, write.path, write.value);
      }
      start = end + 1;
    }
  }

  #sync(): void {
    if (!this.#unsynced) return;
    this.#unsynced = false;
    fs.fdatasync(this.#file, (error) => {
      if (error && error.code !== 'EBADF') console.error('The disk did not take the latest changes.', error);
    });
  }

  async #writeSnapshot(): Promise<void> {
    const previous = this.#file;
    fs.fdatasyncSync(previous);
    const renew = this.#room.renew();
    this.#number++;
    this.#open();
    fs.closeSync(previous);

    const name = this.#nameOf('snapshot', this.#number);
    const file = await fs.promises.open(`${name}.tmp`, 'w', 0o600);
    let weight = 0;
    try {
      // Piece by piece, since everybody would wait for a large tree. What is written meanwhile may be in it or not: it is
      // in the new journal, too.
      for (const piece of piecesOf(this.root)) {
        await file.appendFile(piece);
        weight += weigh(piece);
      }
      await file.sync();
    } finally {
      await file.close();
    }
    renew(weight);
    if (fs.statSync(`${name}.tmp`).size > MAX_STRING_LENGTH) throw new Error('It could not be read again.');
    await sync(this.#file); // or half of a write could be left after a power cut
    await fs.promises.rename(`${name}.tmp`, name);
    this.#removeOutdated();
  }

  /** Keeps the snapshot before the newest, too, and all that was written since: the newest may turn out damaged. */
  #removeOutdated(): void {
    const oldest = this.#numbersOf('snapshot').at(-2) ?? 0;
    for (const name of fs.readdirSync(this.#folder)) {
      const found = /^(?:snapshot|journal)-(\d+)\.json(\.tmp)?$/.exec(name);
      if (!found || (!found[2] && Number(found[1]) >= oldest)) continue;
      try {
        fs.rmSync(path.join(this.#folder, name));
      } catch (error) {
        console.error(`${name} could not be removed. The next snapshot tries again.`, error);
      }
    }
  }
}

/** After a power cut, the disk may hold a later line and not the one before. Only that one is lost then. */
function readLine(name: string, line: string): Write[] {
  try {
    const writes: unknown = JSON.parse(line);
    if (!Array.isArray(writes)) throw new Error('no list');
    return writes.map(readWrite);
  } catch {
    console.error(`${name} has a line that cannot be read: what it changed is lost.`);
    return [];
  }
}

function readWrite(write: unknown): Write {
  if (!Array.isArray(write) || write.length !== 2 || typeof write[0] !== 'string') throw new Error('no write');
  return { path: checkPath(split(write[0])), value: normalise(write[1], null, 0) };
}

const PIECE = 256 * 1024;

/** The tree as JSON. It may change between two pieces. */
function* piecesOf(root: Value): Generator<string> {
  let piece = '';
  for (const part of partsOf(root)) {
    piece += part;
    if (piece.length < PIECE) continue;
    yield piece;
    piece = '';
  }
  yield piece;
}

/** Whoever writes very many children must not have all others wait while they are turned into text. */
const WIDE = 1000;

function* partsOf(value: Value): Generator<string> {
  const keys = isBranch(value) ? Object.keys(value) : [];
  if (!isBranch(value) || (keys.length < WIDE && !keys.some((key) => isBranch(value[key])))) {
    return yield JSON.stringify(value);
  }
  let sign = '{';
  for (const key of keys) {
    const child = value[key];
    if (child === undefined) continue; // removed meanwhile
    yield `${sign}${JSON.stringify(key)}:`;
    yield* partsOf(child);
    sign = ',';
  }
  yield sign === '{' ? '{}' : '}';
}
