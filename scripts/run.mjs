// The way in for every npm command. It runs on whatever Node the machine has, installs what is missing, and goes
// on with the Node that the project pins.
import { spawn, spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
process.chdir(root);

const changedAt = (file) => fs.statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
if (changedAt('node_modules/.package-lock.json') < changedAt('package-lock.json')) {
  console.log('Installing packages (about a minute) ...');
  const { status } = spawnSync('npm', ['ci'], { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) process.exit(status ?? 1);
}

const bin = path.join(root, 'node_modules', '.bin');
const pinned = path.join(bin, process.platform === 'win32' ? 'node.cmd' : 'node');
const [command, ...rest] = process.argv.slice(2);
const child = spawn(fs.existsSync(pinned) ? pinned : process.execPath, [`scripts/${command}.ts`, ...rest], {
  stdio: 'inherit',
  shell: process.platform === 'win32',
  env: { ...process.env, PATH: bin + path.delimiter + process.env.PATH, NODE_NO_WARNINGS: '1' },
});
// The child ends by itself on these and cleans up; this process only waits for it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
// An npm that is killed ends its shell and nothing more, so this ends when the shell is gone.
const shell = process.ppid;
setInterval(() => process.ppid === shell || child.kill(), 500);
child.on('exit', (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
