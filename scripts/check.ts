/** The fast half of the tests, for every day: types, lint, floors and the tests without a browser. */
import { runSteps, type Step } from './steps.ts';

export const quick: Step[] = [
  { name: 'types of the app', command: 'tsc --noEmit' },
  { name: 'types of the backend', command: 'tsc --noEmit -p backend' },
  { name: 'types of the phone', command: 'tsc --noEmit -p phone' },
  { name: 'types of the journeys', command: 'tsc --noEmit -p journeys' },
  { name: 'lint', command: 'oxlint --deny-warnings src backend phone scripts journeys' },
  { name: 'format (`npx oxfmt` mends it)', command: 'oxfmt --check .' },
  { name: 'floors', command: 'node scripts/floors.ts' },
];
export const tests: Step = { name: 'tests', command: 'vitest run' };

if (import.meta.main) await runSteps([quick, [tests]]);
