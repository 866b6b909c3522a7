/** One test, or a few, by the name that somebody types after the command. */
import fs from 'node:fs';

export const name = process.argv.slice(2).join(' ');

/** For a test runner: the files whose path has the name in it, or else `option` with a part of a title. */
export function select(files: string, option: string): string[] {
  const paths = fs.globSync(files).map((file) => file.replaceAll('\\', '/'));
  const named = paths.filter((file) => file.toLowerCase().includes(name.toLowerCase()));
  return named.length > 0 ? named : [option, RegExp.escape(name)];
}
