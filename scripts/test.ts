/**
 * Everything: what `npm run check` does, the journeys in a browser, the bundles for both phones and a newcomer's start. With
 * a name after it, the journeys of that name alone.
 */
import { spawnSync } from 'node:child_process';
import { needChromium } from './browser.ts';
import { quick, tests } from './check.ts';
import { name, select } from './named.ts';
import { runSteps, type Step } from './steps.ts';

needChromium();
const build = 'expo export --output-dir';
const buildForBrowsers: Step = {
  name: 'build for browsers',
  command: `${build} dist/web -p web && node scripts/compress.ts dist/web`,
};

if (name) {
  const args = ['node_modules/@playwright/test/cli.js', 'test', ...select('journeys/*.spec.ts', '--grep')];
  const { status, stderr } = spawnSync('node', [...args, '--list'], { encoding: 'utf8' });
  if (status !== 0) {
    console.error(stderr.trim() === 'Error: No tests found' ? 'No journey has this name.' : stderr);
    process.exit(1);
  }
  await runSteps([[buildForBrowsers], [{ name, command: 'node', args }]]);
} else {
  await runSteps([
    quick,
    [tests],
    [buildForBrowsers],
    [{ name: 'journeys', command: 'playwright test' }],
    [
      { name: 'bundles for phones', command: `${build} dist/phones -p android -p ios --no-bytecode --no-minify` },
      { name: 'first start with an older npm', command: 'node scripts/firstStart.ts' },
    ],
  ]);
}
