import { beforeAll } from 'vitest';
import { LONGEST_WAIT } from './vitest.setup.ts';

beforeAll(async () => {
  const { configure } = await import('@testing-library/react-native'); // not before React Native is there
  configure({ asyncUtilTimeout: LONGEST_WAIT });
});
