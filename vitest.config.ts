import { defineConfig } from 'vitest/config';
import { reactNative } from 'vitest-native';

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
        plugins: [reactNative()],
        test: { name: 'screens', include: ['src/**/*.test.tsx'] },
      },
    ],
  },
});
