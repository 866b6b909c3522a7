import fs from 'node:fs';
import path from 'node:path';
import { defineConfig, type Plugin } from 'vitest/config';
import { presets, reactNative } from 'vitest-native';

const ON_PHONES = /^(expo(-|$)|@react-native-firebase\/)/;

/**
 * Expo's packages, Firebase's for phones and the store of its client load on phones only. With this any screen can be
 * drawn in a test, which replaces the services of src/platform whose answers it needs.
 */
const withoutPhone: Plugin = {
  name: 'without-phone',
  enforce: 'pre',
  resolveId(name) {
    if (name === './surroundings') {
      return path.resolve('src/cloud/testSurroundings.ts');
    }
    return ON_PHONES.test(name) ? `\0${name}` : null;
  },
  load: (id) => (ON_PHONES.test(id.replace('\0', '')) ? 'export const ContactField = {}, Frequency = {};' : null),
};

/** What vitest-native keeps of React Native names its files in full: a copied checkout would load the original's. */
const kept = 'node_modules/.cache/vitest-native/registry';
const own = JSON.stringify(path.resolve('node_modules/react-native/index.js'));
if (fs.globSync(`${kept}/*.json`).some((file) => !fs.readFileSync(file, 'utf8').includes(own))) {
  fs.rmSync(kept, { recursive: true });
}

export default defineConfig({
  resolve: {
    alias: { '@react-native-async-storage/async-storage': path.resolve('src/platform/testing/asyncStorage.ts') },
  },
  test: {
    isolate: false, // one module graph for each worker: a test builds its own world and leaves nothing behind
    silent: 'passed-only',
    setupFiles: ['vitest.setup.ts'],
    testTimeout: 300_000, // a busy machine takes its time, and what a test waits for has a limit of its own
    hookTimeout: 300_000,
    projects: [
      {
        extends: true,
        test: { name: 'logic', include: ['{src,backend,phone,scripts}/**/*.test.ts'] },
      },
      {
        extends: true,
        // Node has a `Temporal` of its own, and phones have none: there a library reckons with time.
        test: {
          name: 'time on phones',
          include: ['src/model/{time,repeat,rings}/**/*.test.ts'],
          execArgv: ['--no-harmony-temporal'],
        },
      },
      {
        extends: true,
        // Only this one is played: the navigator is the real one.
        plugins: [withoutPhone, reactNative({ presets: [presets.safeAreaContext()] })],
        // Most of them replace services, which is too late for one that another file has loaded.
        test: { name: 'screens', include: ['src/**/*.test.tsx'], isolate: true, setupFiles: ['vitest.screens.ts'] },
      },
    ],
  },
});
