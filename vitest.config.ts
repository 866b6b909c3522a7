import path from 'node:path';
import { defineConfig, type Plugin } from 'vitest/config';
import { presets, reactNative } from 'vitest-native';

/**
 * Expo's packages and the store of Firebase's client load on phones only. With this any screen can be drawn in a test,
 * which replaces the services of src/platform whose answers it needs.
 */
const withoutPhone: Plugin = {
  name: 'without-phone',
  enforce: 'pre',
  resolveId(name) {
    if (name === './surroundings') {
      return path.resolve('src/cloud/testSurroundings.ts');
    }
    return /^expo(-|$)/.test(name) ? `\0${name}` : null;
  },
  load: (id) => (id.startsWith('\0expo') ? 'export const ContactField = {}, Frequency = {};' : null),
};

export default defineConfig({
  test: {
    isolate: false, // one module graph for each worker: a test builds its own world and leaves nothing behind
    silent: 'passed-only',
    projects: [
      {
        extends: true,
        test: { name: 'logic', include: ['{src,backend,phone,scripts}/**/*.test.ts'] },
      },
      {
        extends: true,
        // Only these two are played: the navigator is the real one.
        plugins: [withoutPhone, reactNative({ presets: [presets.safeAreaContext(), presets.asyncStorage()] })],
        test: { name: 'screens', include: ['src/**/*.test.tsx'] },
      },
    ],
  },
});
