/**
 * Keeps the tree on disk: a snapshot, and a journal of the writes since.
 * A write is handed to the system before it is acknowledged, so it outlives the process. The disk itself follows
 * within a second, which is what a power cut can cost.
 */
import * as fs from 'node:fs';
import * as path from 'node:path';
import { DamagedFile } from './files.ts';
import type { Write } from './rules/data.ts';
import { normalise, setAt, split, type Value } from './tree.ts';

const NEW_SNAPSHOT_AFTER = 8 * 1024 * 1024;
const LINE_END = 10;

type Kind = 'snapshot' | 'journal';

export class Journal {
  root: Value = null;
  readonly #folder: string;
  readonly #syncing: NodeJS.Timeout;
  /** Snapshot N holds all that came before journal N. */
  #number = 0;
  #file = -1;
  #size = 0;
  #snapshotSize = 0;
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

  append(writes: Write[]): void {
    const line = Buffer.from(`${JSON.stringify(writes.map(({ path: to, value }) => [to.join('/'), value]))}\n`);
    try {
      for (let done = 0; done < line.length;) done += fs.writeSync(this.#file, line, done);
    } catch (error) {
      fs.ftruncateSync(this.#file, this.#size); // a full disk must not leave half a line before the next write
      throw error;
    }
    this.#size += line.length;
    this.#unsynced = true;
    if (this.#size > Math.max(NEW_SNAPSHOT_AFTER, this.#snapshotSize) && !this.#compacting) {
      setImmediate(() => void this.compact());
    }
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
    const text = fs.readFileSync(name, 'utf8');
    this.#snapshotSize = text.length;
    try {
      this.root = normalise(JSON.parse(text), null, 0, -1);
    } catch {
      const before = this.#numbersOf('snapshot').at(-2) ?? 0;
      const isKept = fs.existsSync(this.#nameOf('journal', before));
      throw new DamagedFile(
        name,
        isKept
          ? 'Move it elsewhere and start again: the files before it hold the same.'
          : 'Only a copy of it can take its place.',
      );
    }
  }

  #replay(name: string): void {
    const bytes = fs.readFileSync(name);
    for (let start = 0; start < bytes.length;) {
      const end = bytes.indexOf(LINE_END, start);
      if (end < 0) return fs.truncateSync(name, start); // cut short by the process's end, so never acknowledged
      for (const [to, value] of readLine(name, bytes.toString('utf8', start, end))) {
        this.root = setAt(this.root, split(String(to)), normalise(value, null, 0));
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
    this.#number++;
    this.#open();
    fs.closeSync(previous);

    const name = this.#nameOf('snapshot', this.#number);
    const text = JSON.stringify(this.root);
    const file = await fs.promises.open(`${name}.tmp`, 'w', 0o600);
    try {
      await file.writeFile(text);
      await file.sync();
    } finally {
      await file.close();
    }
    await fs.promises.rename(`${name}.tmp`, name);
    this.#snapshotSize = text.length;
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
function readLine(name: string, line: string): [to: unknown, value: unknown][] {
  try {
    return JSON.parse(line);
  } catch {
    console.error(`${name} has a line that cannot be read: what it changed is lost.`);
    return [];
  }
}
