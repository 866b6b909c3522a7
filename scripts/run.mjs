// The way in for every command: `node scripts/run.mjs scripts/start.ts`. It runs on whatever Node the machine has,
// installs what is missing, and goes on with the Node that the project pins.
import { spawn, spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.dirname(path.dirname(fileURLToPath(import.meta.url)));
process.chdir(root);
const shell = process.ppid;

const changedAt = (file) => fs.statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
if (changedAt('node_modules/.package-lock.json') < changedAt('package-lock.json')) {
  console.log('Installing packages (about a minute) ...');
  const { status } = spawnSync('npm ci', { stdio: 'inherit', shell: true });
  if (status !== 0) process.exit(status ?? 1);
}

// Not from `.bin`: with the packages for other systems, older versions of npm remove its link to this one.
const modules = path.join(root, 'node_modules');
const pinned = fs.readdirSync(modules).find((name) => /^node-(bin-)?(linux|darwin|win)-/.test(name)) ?? '';
const bins = [path.join(modules, pinned, 'bin'), path.join(modules, '.bin')];
const child = spawn('node', process.argv.slice(2), {
  stdio: 'inherit',
  env: { ...process.env, PATH: [...bins, process.env.PATH].join(path.delimiter), NODE_NO_WARNINGS: '1' },
});
// The child ends by itself on these and cleans up; this process only waits for it.
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => child.kill(signal));
// An npm that is killed ends its shell and nothing more, so this ends when the shell is gone.
setInterval(() => process.ppid === shell || child.kill(), 500);
child.on('exit', (code, signal) => process.exit(code ?? (signal ? 1 : 0)));
