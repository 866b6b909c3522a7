/**
 * `npm start` as a newcomer has it, up to the first answer of the start page: in a copy without packages, and with the
 * npm that came with Node 20, which leaves out links that a newer one makes.
 */
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { endGroup, isWindows } from './endGroup.ts';

/** For a slow line and a busy machine. */
const LONGEST = 20 * 60_000;

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-first-start-')); // elsewhere, or it finds our packages
const copy = path.join(folder, 'quorel');
const left = ['.git', ...fs.readFileSync('.gitignore', 'utf8').split(/\/?\r?\n/)];
fs.cpSync('.', copy, { recursive: true, filter: (name) => !left.includes(path.basename(name)) });

// This machine's own Node may be new enough for our code. Here it does as if it were not, or nobody would notice that
// it has taken the place of the pinned one.
const ownPath = (process.env.PATH ?? '').split(path.delimiter).filter((each) => !each.includes('node_modules'));
const ownNode = ownPath.map((each) => path.join(each, 'node')).find((file) => fs.existsSync(file));
const refusal = 'case "$1" in *.ts) echo "This Node cannot run $1" >&2; exit 1;; esac';
fs.writeFileSync(path.join(folder, 'node'), `#!/bin/sh\n${refusal}\nexec "${ownNode}" "$@"\n`, { mode: 0o755 });

const started = spawn('npx --yes npm@10.8.2 start', {
  cwd: copy,
  env: {
    ...process.env,
    PATH: [folder, ...ownPath].join(path.delimiter),
    QUOREL_DATA: path.join(folder, 'data'),
    CI: '1', // no browser opens
  },
  shell: true,
  detached: !isWindows,
  stdio: ['ignore', 'pipe', 'pipe'],
});
const end = (): void => endGroup(started);
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, end);
const limit = setTimeout(() => {
  console.error('This takes too long.');
  end();
}, LONGEST);

process.exitCode = 1;
let said = '';
started.stderr.pipe(process.stderr);
started.stdout.pipe(process.stdout);
started.stdout.on('data', async (text) => {
  said += text;
  const address = /http:\/\/quorel\.localhost(:\d+)\s/.exec(said);
  if (!address) return;
  const isAnswered = await fetch(`http://localhost${address[1]}/`).then(
    ({ ok }) => ok,
    () => false,
  );
  if (isAnswered) process.exitCode = 0;
  end();
});
await once(started, 'close'); // once nobody is left who could write
clearTimeout(limit);
fs.rmSync(folder, { recursive: true, force: true, maxRetries: 5 });
