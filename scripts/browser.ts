/** The Chromium that journeys and benches use. */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

export const chromium = (): string | undefined =>
  process.env.CHROMIUM ??
  (process.env.PATH ?? '')
    .split(path.delimiter)
    .flatMap((folder) => NAMES.map((name) => path.join(folder, name)))
    .concat('/Applications/Google Chrome.app/Contents/MacOS/Google Chrome')
    .find((file) => fs.existsSync(file));

/** Debian's package where that is possible; else one sentence that says what to do. */
export function needChromium(): void {
  if (chromium()) return;
  if (process.getuid?.() === 0 && fs.existsSync('/usr/bin/apt-get')) {
    console.log('Installing Chromium (about a minute) ...');
    spawnSync('apt-get update -qq && apt-get install -y -qq chromium', {
      shell: true,
      stdio: ['ignore', 'ignore', 'inherit'],
    });
  }
  if (chromium()) return;
  console.error(
    'The journeys need a browser: install Chromium or Chrome, or name its program in the variable CHROMIUM.',
  );
  process.exit(1);
}
