import { afterEach, expect, test, vi } from 'vitest';
import { openMemory } from './memory.ts';

const ROOM = 150_000;

/** A browser's storage with little room, and its news of changes from another frame. */
function makeStorage() {
  const texts = new Map<string, string>();
  const written: string[] = [];
  let tell: (change: object) => void = () => {};
  vi.stubGlobal('addEventListener', (...[, listener]: [string, typeof tell]) => (tell = listener));
  const storage = {
    getItem: (name: string) => texts.get(name) ?? null,
    removeItem: (name: string) => void texts.delete(name),
    setItem(name: string, text: string) {
      const used = [...texts].reduce((sum, [other, { length }]) => sum + (other === name ? 0 : length), 0);
      if (used + text.length > ROOM) throw new Error('QuotaExceededError');
      texts.set(name, text);
      written.push(name);
    },
  } as unknown as Storage;
  const clearFromApp = (): void => {
    texts.clear();
    tell({ key: null, newValue: null });
  };
  return { storage, written, clearFromApp };
}

afterEach(() => void vi.unstubAllGlobals());

test('the phone keeps its alarms when the app clears the storage, or fills it', async () => {
  const { storage, clearFromApp } = makeStorage();
  const memory = openMemory(storage);
  memory.write('rings', ['tablets']);
  await Promise.resolve();
  clearFromApp();
  expect(openMemory(storage).read('rings', [])).toEqual(['tablets']);

  expect(() => {
    for (;;) storage.setItem(`app ${Math.random()}`, 'x'.repeat(500));
  }).toThrow();
  memory.write(
    'rings',
    Array.from({ length: 500 }, () => 'tablets'),
  );
  await Promise.resolve();
  expect(openMemory(storage).read('rings', [])).toHaveLength(500);
});

test('a burst of changes is written once, before whoever made them goes on', async () => {
  const { storage, written } = makeStorage();
  const memory = openMemory(storage);
  for (let count = 1; count <= 1000; count++) memory.write('rings', count);
  await Promise.resolve();
  expect(written.filter((name) => name.startsWith('phone:'))).toEqual(['phone:rings']);
  expect(openMemory(storage).read('rings', 0)).toBe(1000);
});
