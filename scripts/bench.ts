/** Measures what people would feel. `npm run bench backend` runs one part alone. */
import { startVitest } from 'vitest/node';
import { benchBackend as backend } from '../backend/bench/bench.ts';
import { bench as rings } from '../src/device/rings/bench.ts';
import { bench as alarms } from '../src/model/bench.ts';
import { bench as store } from '../src/state/bench.ts';
import { bench as screens } from '../journeys/bench/benchScreens.ts';

/** Several phones at once: each has the app's modules for itself, which the test runner makes possible. */
async function phones(): Promise<void> {
  const runner = await startVitest('test', [], {
    config: false,
    watch: false,
    include: ['src/sync/testing/benchPhones.ts'],
    setupFiles: ['vitest.setup.ts'],
    disableConsoleIntercept: true,
    reporters: ['dot'],
  });
  await runner.close();
}

const parts: Record<string, () => void | Promise<void>> = { alarms, store, rings, phones, backend, screens };

const asked = process.argv.slice(2);
for (const [name, measure] of Object.entries(parts)) {
  if (asked.length && !asked.includes(name)) continue;
  console.log(`\n${name}`);
  await measure();
}
process.exit(); // what a bench has started ends with it
