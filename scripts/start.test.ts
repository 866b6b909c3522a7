import { spawn, spawnSync } from 'node:child_process';
import fs from 'node:fs';
import os from 'node:os';
import path from 'node:path';
import { afterAll, expect, test } from 'vitest';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-'));
afterAll(() => fs.rmSync(folder, { recursive: true, force: true }));

/** In the bundler's place: keeps the names of all that is built. */
const bundler = `#!${process.execPath}
const page = '<script src="/index.ts.bundle?platform=web&amp;dev=true"></script>';
require('node:http').createServer(({ url }, answer) => {
  require('node:fs').appendFileSync('${folder}/built', url + '\\n');
  answer.end(url === '/' ? page : '');
}).listen(process.argv[process.argv.indexOf('--port') + 1]);`;

test('builds all that the first phone loads, and takes along what it has started, even when it is killed', async () => {
  fs.writeFileSync(path.join(folder, 'expo'), bundler, { mode: 0o755 });
  const env = {
    ...process.env,
    PATH: `${folder}:${process.env.PATH}`,
    QUOREL_DATA: `${folder}/data`,
    PORT: '9700',
    CI: '1',
  };
  const started = spawn(process.execPath, ['scripts/start.ts'], { env });
  const ended = new Promise((end) => started.on('close', end)); // nobody is left who could write to it
  try {
    await new Promise<void>((isReady, fail) => {
      started.stdout.on('data', (text) => String(text).includes('Ctrl+C') && isReady());
      started.on('exit', () => fail(new Error('It has ended.')));
    });
    const built = fs.readFileSync(`${folder}/built`, 'utf8');
    for (const bundle of ['index.ts', 'src/shell/App'])
      expect(built).toContain(`/${bundle}.bundle?platform=web&dev=true`);
  } finally {
    started.kill('SIGKILL');
    await ended;
  }
});

test.each<[what: string, file: string, settings: Record<string, string>, said: string]>([
  ['damaged phones', 'phones.json', {}, 'Remove it'],
  ['damaged messages', 'mail.json', {}, 'Remove it'],
  ['damaged secrets', 'secrets.json', {}, 'Remove it'],
  ['a damaged database', 'database/snapshot-1.json', {}, 'Only a copy'],
  ['a port that is none', 'other', { PORT: 'abc' }, 'PORT is "abc"'],
])('%s end the start with advice', (what, file, settings, said) => {
  const data = path.join(folder, what);
  fs.mkdirSync(path.dirname(path.join(data, file)), { recursive: true });
  fs.writeFileSync(path.join(data, file), '{"half');
  const env = { ...process.env, QUOREL_DATA: data, CI: '1', ...settings };
  const { status, stderr } = spawnSync(process.execPath, ['scripts/start.ts'], { env, timeout: 120_000 });
  expect([status, String(stderr)]).toEqual([1, expect.stringContaining(said)]);
  expect(String(stderr)).not.toContain('    at ');
});
