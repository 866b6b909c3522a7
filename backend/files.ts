/** Small files that are read and written as a whole. */
import * as fs from 'node:fs';
import { Advice } from './advice.ts';

/** Writes beside the file and renames, so that a killed process leaves the old or the new one, never half of it. */
function replaceFile(file: string, content: string): void {
  fs.writeFileSync(`${file}.tmp`, content, { mode: 0o600 });
  fs.renameSync(`${file}.tmp`, file);
}

export function writeJson(file: string, value: unknown): void {
  replaceFile(file, JSON.stringify(value, null, 2));
}

/** Names the file and nothing of what it holds, which is what the parser's own message would quote. */
export class DamagedFile extends Advice {
  constructor(file: string, advice = '', fault = 'damaged') {
    super(`${file} is ${fault} and cannot be read.${advice && ` ${advice}`}`);
  }
}

/** Only for what this backend has written itself: nothing checks its form. `advice`: for whoever finds it damaged. */
export function readJson<Value>(file: string, absent: Value, advice?: string): Value {
  if (!fs.existsSync(file)) return absent;
  const text = fs.readFileSync(file, 'utf8');
  try {
    return JSON.parse(text);
  } catch {
    throw new DamagedFile(file, advice);
  }
}
