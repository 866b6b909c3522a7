/** Measures what people would feel. `npm run bench backend` runs one part alone. */
import { benchBackend as backend } from '../backend/bench.ts';
import { bench as alarms } from '../src/model/bench.ts';
import { bench as store } from '../src/state/bench.ts';
import { bench as screens } from '../journeys/benchScreens.ts';

const parts: Record<string, () => void | Promise<void>> = { alarms, store, backend, screens };

const asked = process.argv.slice(2);
for (const [name, measure] of Object.entries(parts)) {
  if (asked.length && !asked.includes(name)) continue;
  console.log(`\n${name}`);
  await measure();
}
process.exit(); // what a bench has started ends with it
