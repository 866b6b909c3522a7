/**
 * Starts backend and bundler on free ports and opens two phones. Ending it ends both.
 * QUOREL_DATA names the folder for all data, QUOREL_SCENARIO who is there when it is still empty.
 */
import { spawn, type ChildProcess } from 'node:child_process';
import net from 'node:net';
import { Advice } from '../backend/advice.ts';
import { startHouse } from '../backend/start.ts';
import { endGroup, isWindows } from './endGroup.ts';

const { env } = process;
const { QUOREL_DATA: folder = '.data', QUOREL_SCENARIO: scenario = 'friends' } = env;
const firstPort = Number(env.PORT || 9100);

/** Gives nothing if somebody has the port. */
function take(port: number): Promise<net.Server | undefined> {
  return new Promise((answer) => {
    const server = net.createServer((socket) => socket.destroy());
    server.once('error', () => answer(undefined));
    server.listen(port, '127.0.0.1', () => answer(server));
  });
}

async function isFree(port: number): Promise<boolean> {
  const server = await take(port);
  await new Promise((done) => (server ? server.close(done) : done(undefined)));
  return server !== undefined;
}

/** Four free ports in a row. The one behind them stays taken, so that others who start now look further on. */
async function findPorts(from: number): Promise<number[]> {
  const ports = [from, from + 1, from + 2, from + 3];
  const claim = await take(from + 4);
  claim?.unref();
  if (claim && (await Promise.all(ports.map(isFree))).every(Boolean)) return ports;
  claim?.close();
  return findPorts(from + 5);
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
  children.forEach(endGroup);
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

// Tried here first: with what keeps it from starting, the one below would wait for a change of its code.
try {
  if (!Number.isInteger(firstPort) || firstPort < 1 || firstPort >= 60_000)
    throw new Advice(`PORT is "${env.PORT}", not a number from 1 to 59999.`);
  const house = await startHouse({ folder, scenario, port: 0 });
  await house.close();
} catch (error) {
  console.error(error instanceof Advice ? error.message : error);
  process.exit(1);
}

const [port = 0, anna, ben, metro] = await findPorts(firstPort);
const house = `http://localhost:${port}`;
start(
  'node',
  ['--watch', '--watch-preserve-output', 'backend/main.ts'],
  {
    QUOREL_DATA: folder,
    QUOREL_SCENARIO: scenario,
    PORT: String(port),
    PHONE_PORTS: `anna:${anna},ben:${ben}`,
    METRO: String(metro),
  },
  'ignore',
);
start(
  'expo',
  ['start', '--localhost', '--port', String(metro)],
  {
    EXPO_OFFLINE: '1',
    EXPO_UNSTABLE_HEADLESS: '1', // else it downloads a debugger of its own
    REACT_NATIVE_PACKAGER_HOSTNAME: 'localhost', // so that it answers under the phones' names
  },
  'ignore',
);
if (!isWindows) {
  // This process may be killed before it can end them: then the shell's input is closed.
  const groups = children.map(({ pid }) => `-${pid}`).join(' ');
  const command = `read _; kill -TERM ${groups}`;
  spawn('sh', ['-c', command], { stdio: ['pipe', 'ignore', 'ignore'], detached: true }).unref();
}

console.log('Starting the backend ...');
await until(async () => isEnding || (await answers(`${house}/phone/ports`)));
if (!isEnding) {
  console.log('Building the app (a few seconds) ...');
  await until(async () => isEnding || (await answers(`http://localhost:${metro}/status`)));
  const page = isEnding ? '' : await fetch(`http://localhost:${metro}/`).then((response) => response.text());
  const entry = /<script src="([^"]+)"/.exec(page)?.[1]?.replaceAll('&amp;', '&');
  // The entry loads the app itself, which is built apart from it.
  const bundles = entry ? [entry, entry.replace('/index.ts.bundle', '/src/shell/App.bundle')] : [];
  const areBuilt = await Promise.all(bundles.map((bundle) => answers(`http://localhost:${metro}${bundle}`)));
  if (areBuilt.includes(false) && !isEnding) {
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
