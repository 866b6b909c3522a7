/** Everything: what `npm run check` does, the journeys in a browser and the bundles for both phones. */
import { needChromium } from './browser.ts';
import { quick, tests } from './check.ts';
import { runSteps } from './steps.ts';

needChromium();
await runSteps([
  quick,
  [tests],
  [{ name: 'build for browsers', command: 'expo export -p web --output-dir dist/web' }],
  [{ name: 'journeys', command: 'playwright test' }],
  [{ name: 'bundles for phones', command: 'expo export -p android -p ios --no-bytecode --no-minify --output-dir dist/phones' }],
]);
