import * as fs from 'node:fs';
import { createRequire } from 'node:module';
import * as path from 'node:path';
import { expect, test } from 'vitest';
import { bundleFunctions } from './bundle.ts';
import { operations } from './handlers/table.ts';

test('a real project gets every operation', async () => {
  const folder = path.join(import.meta.dirname, '../dist/functions-test'); // finds its packages from here
  await bundleFunctions(folder);
  process.env.FIREBASE_CONFIG = JSON.stringify({ storageBucket: 'pictures' }); // as the project gives it
  const functions: Record<string, unknown> = createRequire(import.meta.url)(folder);
  expect(Object.keys(functions)).toEqual([
    ...Object.keys(operations).map((name) => `${name}Https`),
    'answerTask',
    'storeThumbnail',
    'removeDeletedAlarms',
  ]);
  expect(Object.values(functions).every((callable) => typeof callable === 'function' && '__endpoint' in callable)).toBe(
    true,
  );
  fs.rmSync(folder, { recursive: true });
});
