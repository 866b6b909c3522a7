import * as fs from 'node:fs';
import * as path from 'node:path';
import { DatabaseSync } from 'node:sqlite';
import { Advice } from './advice.ts';

/**
 * Keeps a second backend off the folder: it would cut a line that the first is writing.
 * Node has no file locks of its own, SQLite's end with the process however it dies.
 */
export function lockFolder(folder: string): { tell(address: string): void; release(): void } {
  fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
  const lock = new DatabaseSync(path.join(folder, 'lock'));
  const note = path.join(folder, 'address'); // nobody can read the lock itself meanwhile
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch {
    lock.close();
    const address = fs.existsSync(note) ? ` on ${fs.readFileSync(note, 'utf8')}` : '';
    throw new Advice(
      `Another backend${address} already uses the data in ${folder}. End it, or name another folder in QUOREL_DATA.`,
    );
  }
  fs.rmSync(note, { force: true });
  return {
    tell(address) {
      try {
        fs.writeFileSync(note, address);
      } catch {
        // On a full disk nobody learns where this backend is.
      }
    },
    release: () => lock.close(),
  };
}
