import { spawn } from 'node:child_process';

/** With `args` no shell reads them. */
export type Step = { name: string; command: string; args?: string[] };

/** Whatever is set here for people, in `.env` or in the shell: tests stay on this computer, and with what they set. */
const env = {
  ...Object.fromEntries(Object.entries(process.env).filter(([name]) => !/^(EXPO_PUBLIC|QUOREL)_/.test(name))),
  EXPO_NO_DOTENV: '1',
};

/** Runs one command; what it prints is shown at once if it runs alone, and only after a failure otherwise. */
function run(step: Step, alone: boolean): Promise<boolean> {
  const began = Date.now();
  const printed: Buffer[] = [];
  const child = spawn(step.command, step.args ?? [], { shell: !step.args, stdio: ['ignore', 'pipe', 'pipe'], env });
  for (const stream of [child.stdout, child.stderr]) {
    stream.on('data', (data: Buffer) => (alone ? process.stdout.write(data) : printed.push(data)));
  }
  return new Promise((done) => {
    child.on('close', (code) => {
      if (code !== 0) process.stdout.write(Buffer.concat(printed));
      console.log(`${code === 0 ? 'ok    ' : 'FAILED'} ${step.name} (${((Date.now() - began) / 1000).toFixed(1)} s)`);
      done(code === 0);
    });
  });
}

/** Runs the groups one after the other, the steps of a group side by side, and ends with the result of all. */
export async function runSteps(groups: Step[][]): Promise<void> {
  const results: boolean[] = [];
  for (const group of groups) {
    results.push(...(await Promise.all(group.map((step) => run(step, group.length === 1)))));
  }
  const failed = results.filter((good) => !good).length;
  console.log(`\nSteps: ${results.length - failed} passed, ${failed} failed`);
  process.exitCode = failed ? 1 : 0;
}
