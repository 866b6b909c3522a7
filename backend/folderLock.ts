import * as fs from 'node:fs';
import * as path from 'node:path';
import { DatabaseSync } from 'node:sqlite';

export class FolderInUse extends Error {}

/**
 * Keeps a second backend off the folder: it would cut a line that the first is writing.
 * Node has no file locks of its own, SQLite's end with the process however it dies.
 */
export function lockFolder(folder: string): { release(): void } {
  fs.mkdirSync(folder, { recursive: true, mode: 0o700 });
  const lock = new DatabaseSync(path.join(folder, 'lock'));
  try {
    lock.exec('BEGIN EXCLUSIVE');
  } catch {
    lock.close();
    throw new FolderInUse(
      `Another backend already uses the data in ${folder}. End it, or name another folder in QUOREL_DATA.`,
    );
  }
  return { release: () => lock.close() };
}
