/** Small files that are read and written as a whole. */
import * as fs from 'node:fs';

/** Writes beside the file and renames, so that a killed process leaves the old or the new one, never half of it. */
export function replaceFile(file: string, content: string | Buffer): void {
  fs.writeFileSync(`${file}.tmp`, content, { mode: 0o600 });
  fs.renameSync(`${file}.tmp`, file);
}

export function writeJson(file: string, value: unknown): void {
  replaceFile(file, JSON.stringify(value, null, 2));
}

/** Only for what this backend has written itself: nothing checks its form. */
export function readJson<Value>(file: string, absent: Value): Value {
  return fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')) : absent;
}
