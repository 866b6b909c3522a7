import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import type { Journal } from './journal.ts';
import { setAt } from './tree.ts';

const folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-room-'));
let open: () => Journal;
let isDiskFull = false;

function writeSync(file: number, data: Buffer, offset: number): number {
  if (isDiskFull) throw new Error('ENOSPC');
  return fs.writeSync(file, data, offset);
}

/** On a machine with so little memory that a database of 1 MB fills it. */
beforeAll(async () => {
  vi.resetModules();
  vi.doMock('node:v8', () => ({ getHeapStatistics: () => ({ heap_size_limit: 11_000_000 }) }));
  vi.doMock('node:fs', () => ({ ...fs, writeSync }));
  const { Journal: Small } = await import('./journal.ts');
  open = () => new Small(folder);
});
afterAll(() => {
  vi.doUnmock('node:v8');
  vi.doUnmock('node:fs');
  vi.resetModules();
  fs.rmSync(folder, { recursive: true });
});

test('a user who floods the database is refused alone, and nobody fills it beyond what can be read again', async () => {
  const said = vi.spyOn(console, 'error').mockReturnValue();
  let journal = open();
  let count = 0;
  const write = (uid?: string, key = `${count++}`, value: string | null = 'x'.repeat(10_000)): boolean => {
    try {
      journal.append([{ path: ['a', key], value }], uid);
    } catch {
      return false;
    }
    journal.root = setAt(journal.root, ['a', key], value);
    return true;
  };
  while (write('eve'));
  expect(count).toBeGreaterThan(20);
  expect([write('eve'), write('anna')]).toEqual([false, true]);
  expect(said.mock.calls.flat()).toEqual([expect.stringMatching(/quorel-room-\w+ has \d MB. The user eve/)]);

  for (let user = 0; user < 10; user++) while (write(`user ${user}`));
  expect([write('anna'), write()]).toEqual([false, true]); // the backend itself still signs people in
  while (write());
  expect(JSON.stringify(journal.root).length).toBeLessThan(1_200_000);
  await journal.close();

  journal = open();
  expect(write('anna')).toBe(false);
  for (let key = 0; key < 30; key++) expect(write('anna', `${key}`, null)).toBe(true);
  await journal.compact();
  expect(write('anna')).toBe(true);
  await journal.close();
  said.mockRestore();
});

test('a full disk refuses a change for now, as a full database does: phones send it again, however often', async () => {
  const said = vi.spyOn(console, 'error').mockReturnValue();
  const journal = open();
  isDiskFull = true;
  for (let attempt = 0; attempt < 20_000; attempt++) {
    expect(() => journal.append([{ path: ['a', 'new'], value: 1 }])).toThrow(
      expect.objectContaining({ constructor: expect.objectContaining({ name: 'Full' }) }),
    );
  }
  expect(said.mock.calls.flat()).toEqual([expect.stringMatching(/MB. The disk takes no more/)]);
  isDiskFull = false;
  journal.append([{ path: ['a', 'new'], value: 1 }]);
  await journal.close();
  said.mockRestore();
});
