/** Everything: what `npm run check` does, the journeys in a browser, the bundles for both phones and a newcomer's start. */
import { needChromium } from './browser.ts';
import { quick, tests } from './check.ts';
import { runSteps } from './steps.ts';

needChromium();
const build = 'expo export --output-dir';
await runSteps([
  quick,
  [tests],
  [{ name: 'build for browsers', command: `${build} dist/web -p web && node scripts/compress.ts dist/web` }],
  [{ name: 'journeys', command: 'playwright test' }],
  [
    { name: 'bundles for phones', command: `${build} dist/phones -p android -p ios --no-bytecode --no-minify` },
    { name: 'first start with an older npm', command: 'node scripts/firstStart.ts' },
  ],
]);
