import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { expect, test } from 'vitest';
import { Database, Denied } from './database.ts';
import { fingerprint } from './query.ts';
import { Rules } from '../rules/rules.ts';

test('refuses what could not be judged or kept', async () => {
  const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-database-'));
  const rules = new Rules('{"rules": {"$id": {".write": "newData.child(\'creator\').val() === auth.uid"}}}');
  const database = new Database(folder, rules);
  const anna = { uid: 'anna', token: {} };
  const write = (values: Record<string, unknown>) => () => database.write([], values, anna);
  expect(write({ a: { creator: 'anna' }, 'a/creator': 'ben' })).toThrow('overlap');
  expect(write({ 'a/creator': 'anna', '/a//creator': 'ben' })).toThrow('overlap');
  expect(write({ a: { creator: 'anna', count: { '.sv': { increment: Infinity } } } })).toThrow('out of range');
  write({ 'a/creator': 'anna', 'ab/creator': 'anna' })();
  expect(database.root).toEqual({ a: { creator: 'anna' }, ab: { creator: 'anna' } });
  // Whoever may not read has no guess compared with it: for a large place all others would wait.
  const guess = fingerprint({ creator: 'anna' });
  expect(() => database.write(['a'], { '': { creator: 'anna' } }, anna, guess)).toThrow(Denied);
  await database.close();
  fs.rmSync(folder, { recursive: true });
});
