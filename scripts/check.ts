/**
 * The fast half of the tests, for every day: types, lint, floors and the tests without a browser. With a name after it, the
 * tests of that name alone.
 */
import { name, select } from './named.ts';
import { runSteps, type Step } from './steps.ts';

export const quick: Step[] = [
  { name: 'types of the app', command: 'tsc --noEmit' },
  { name: 'types of the backend', command: 'tsc --noEmit -p backend' },
  { name: 'types of the phone', command: 'tsc --noEmit -p phone' },
  { name: 'types of the journeys', command: 'tsc --noEmit -p journeys' },
  { name: 'lint', command: 'oxlint --deny-warnings src backend phone scripts journeys' },
  {
    name: 'promises (`await` them, or say `void`)',
    command: 'oxlint --type-aware -A all -D typescript/no-floating-promises src backend phone scripts journeys',
  },
  { name: 'format (`npx oxfmt` mends it)', command: 'oxfmt --check .' },
  { name: 'floors', command: 'node scripts/floors.ts' },
];
export const tests: Step = { name: 'tests', command: 'vitest run' };

const runNamed = (): Promise<void> => {
  const selected = select('{src,backend,phone,scripts}/**/*.test.{ts,tsx}', '--testNamePattern');
  const reporters = ['--reporter=minimal', '--reporter=./scripts/reportNone.ts'];
  const args = ['node_modules/vitest/vitest.mjs', 'run', ...selected, ...reporters];
  return runSteps([[{ name, command: 'node', args }]]);
};

if (import.meta.main) await (name ? runNamed() : runSteps([quick, [tests]]));
