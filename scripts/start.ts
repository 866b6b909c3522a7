/**
 * Starts backend and bundler on free ports and opens two phones. Ending it ends both.
 * QUOREL_DATA names the folder for all data, QUOREL_SCENARIO who is there when it is still empty.
 */
import { spawn, spawnSync, type ChildProcess } from 'node:child_process';
import net from 'node:net';

const { env } = process;
const isWindows = process.platform === 'win32';

function isFree(port: number): Promise<boolean> {
  return new Promise((answer) => {
    const probe = net.createServer();
    probe.once('error', () => answer(false));
    probe.listen(port, '127.0.0.1', () => probe.close(() => answer(true)));
  });
}

/** The first free ports from there on. */
async function freePorts(count: number, from: number): Promise<number[]> {
  const found: number[] = [];
  for (let port = from; found.length < count; port += 1) {
    if (await isFree(port)) found.push(port);
  }
  return found;
}

async function answers(address: string): Promise<boolean> {
  return fetch(address).then(
    async (response) => {
      await response.arrayBuffer();
      return response.ok;
    },
    () => false,
  );
}

async function until(isReady: () => Promise<boolean>): Promise<void> {
  while (!(await isReady())) await new Promise((next) => setTimeout(next, 100));
}

const children: ChildProcess[] = [];
let isEnding = false;

/** Each in a group of its own, so that what it starts ends with it. */
function start(command: string, args: string[], settings: Record<string, string>, output: 'inherit' | 'ignore'): void {
  const child = spawn(command, args, {
    stdio: ['ignore', output, 'inherit'],
    env: { ...env, ...settings },
    detached: !isWindows,
    shell: isWindows,
  });
  children.push(child);
  child.on('exit', (code) => end(code ?? 0));
}

function end(code: number): void {
  if (isEnding) return;
  isEnding = true;
  process.exitCode = code;
  for (const { pid } of children) {
    if (!pid) continue;
    if (isWindows) spawnSync('taskkill', ['/pid', String(pid), '/t', '/f']);
    else {
      try {
        process.kill(-pid, 'SIGTERM');
      } catch {
        // It has ended already.
      }
    }
  }
}
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP'] as const) process.on(signal, () => end(0));

/** Nothing happens on a machine without a screen. */
function openBrowser(address: string): void {
  const hasScreen = isWindows || process.platform === 'darwin' || env.DISPLAY || env.WAYLAND_DISPLAY;
  if (!hasScreen || env.CI) return;
  const [command, ...args] = isWindows
    ? ['cmd', '/c', 'start', address]
    : [process.platform === 'darwin' ? 'open' : 'xdg-open', address];
  spawn(command ?? '', args, { stdio: 'ignore', detached: true })
    .on('error', () => {})
    .unref();
}

const [port = 0, anna, ben, metro] = await freePorts(4, Number(env.PORT ?? 9100));
const house = `http://localhost:${port}`;
start(
  'node',
  ['--watch', '--watch-preserve-output', 'backend/main.ts'],
  {
    DATA: env.QUOREL_DATA ?? '.data',
    SCENARIO: env.QUOREL_SCENARIO ?? 'friends',
    PORT: String(port),
    PHONE_PORTS: `anna:${anna},ben:${ben}`,
    METRO: String(metro),
  },
  'ignore',
);
start('expo', ['start', '--offline', '--port', String(metro)], { EXPO_NO_TELEMETRY: '1' }, 'ignore');

console.log('Starting the backend ...');
await until(async () => isEnding || (await answers(`${house}/phone/ports`)));
if (!isEnding) {
  console.log('Building the app (a few seconds) ...');
  await until(async () => isEnding || (await answers(`http://localhost:${metro}/status`)));
  const page = isEnding ? '' : await fetch(`http://localhost:${metro}/`).then((response) => response.text());
  const bundle = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
  if (bundle && !(await answers(`http://localhost:${metro}${bundle}`))) {
    console.log('The app does not build yet: its page says why, and follows each change.');
  }
}
if (!isEnding) {
  console.log(`
Anna's and Ben's phone, side by side:  http://quorel.localhost:${port}
Each by itself:                        http://anna.quorel.localhost:${port}  http://ben.quorel.localhost:${port}
A new phone, under any other name:     http://dora.quorel.localhost:${port}

Ctrl+C ends it.`);
  openBrowser(`http://quorel.localhost:${port}`);
}
