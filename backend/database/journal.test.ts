import * as fs from 'node:fs';
import * as os from 'node:os';
import * as path from 'node:path';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Journal } from './journal.ts';
import { isBranch, setAt, type Value } from './tree.ts';

let folder: string;

beforeEach(() => {
  folder = fs.mkdtempSync(path.join(os.tmpdir(), 'quorel-journal-'));
});

afterEach(() => fs.rmSync(folder, { recursive: true }));

function write(journal: Journal, key: string, value: Value): void {
  journal.append([{ path: ['a', key], value }]);
  journal.root = setAt(journal.root, ['a', key], value);
}

const sorted = (value: Value): unknown =>
  isBranch(value)
    ? Object.keys(value)
        .toSorted()
        .map((key) => [key, sorted(value[key] ?? null)])
    : value;

async function reopened(from = folder): Promise<Value> {
  const journal = new Journal(from);
  await journal.close();
  return journal.root;
}

test('keeps what is written before, while and after a snapshot is made', async () => {
  const journal = new Journal(folder);
  write(journal, 'before', 1);
  write(journal, '__proto__', 'a key like any other');
  const made = journal.compact();
  write(journal, 'while', 1);
  write(journal, 'before', null);
  const killed = fs.mkdtempSync(`${folder}-`); // as a process killed now would leave it
  fs.cpSync(folder, killed, { recursive: true });
  await made;
  write(journal, 'after', 1);
  await journal.close();

  const kept = { ['__proto__']: 'a key like any other', while: 1 };
  expect(JSON.stringify(await reopened())).toBe(JSON.stringify({ a: { ...kept, after: 1 } }));
  expect(JSON.stringify(await reopened(killed))).toBe(JSON.stringify({ a: kept }));
  const files = ['journal-1.json', 'journal-2.json', 'snapshot-1.json', 'snapshot-2.json'];
  expect(fs.readdirSync(folder).toSorted()).toEqual(files);
  fs.rmSync(killed, { recursive: true });
});

test('drops the line that a killed process left unfinished, and writes on behind it', async () => {
  const journal = new Journal(folder);
  write(journal, 'whole', 1);
  await journal.close();
  fs.appendFileSync(path.join(folder, 'journal-1.json'), '[["a/half",');
  fs.writeFileSync(path.join(folder, 'snapshot-2.json.tmp'), '{"a":');

  const next = new Journal(folder);
  write(next, 'next', 2);
  await next.close();
  expect(await reopened()).toEqual({ a: { whole: 1, next: 2 } });
});

test('a snapshot that is made piece by piece misses nothing that is written meanwhile', async () => {
  const journal = new Journal(folder);
  const keys = Array.from({ length: 12 }, (_, index) => `k${index}`);
  const oneOf = <Item>(items: readonly Item[]): Item => items[Math.floor(Math.random() * items.length)]!;
  const large = (): Value => ({ x: 'x'.repeat(30_000), y: { z: Math.random() } });
  const put = (place: string[], value: Value): void => {
    journal.append([{ path: place, value }]);
    journal.root = setAt(journal.root, place, structuredClone(value));
  };
  const change = (): void => {
    const place = [oneOf(keys), oneOf(keys), 'y', 'z'].slice(0, oneOf([1, 2, 2, 3, 4]));
    put(place, oneOf([null, large(), Math.random()]));
  };
  for (let round = 0; round < 10; round++) {
    for (const key of keys) for (const below of keys) put([key, below], large());
    const made = journal.compact();
    for (let turn = 0; turn < 50; turn++) {
      if (turn % 10 === 0) change();
      await new Promise(setImmediate);
    }
    await made;
    const killed = fs.mkdtempSync(`${folder}-`);
    fs.cpSync(folder, killed, { recursive: true });
    expect(JSON.stringify(sorted(await reopened(killed)))).toBe(JSON.stringify(sorted(journal.root)));
    fs.rmSync(killed, { recursive: true });
  }
  await journal.close();
});

test('loses only the lines that a power cut has spoilt, or that hold no writes', async () => {
  const strange = ['{}', '5', 'null', '[7]', '["a/first"]', '[["a/first"]]', '[["a/x",2],["a/first",{"#":1}]]'];
  const lines = ['[["a/first",1]]', '\0'.repeat(20), ...strange, '[["a/last",3]]', ''];
  fs.writeFileSync(path.join(folder, 'journal-0.json'), lines.join('\n'));
  expect(await reopened()).toEqual({ a: { first: 1, last: 3 } });
});

test.each([1, 2])('names snapshot %i when it is damaged; the files before it hold the same', async (newest) => {
  const journal = new Journal(folder);
  write(journal, 'early', 1);
  if (newest === 2) await journal.compact();
  write(journal, 'late', 2);
  await journal.close();
  const damaged = path.join(folder, `snapshot-${newest}.json`);
  fs.writeFileSync(damaged, '{"users":{"anna":{"mobileNumber":+49151');
  expect(() => new Journal(folder)).toThrow(
    /^\S+snapshot-\d.json is damaged and cannot be read. Move it elsewhere[^+]+$/,
  );
  fs.rmSync(damaged);
  expect(await reopened()).toEqual({ a: { early: 1, late: 2 } });
});

test('goes on when a snapshot can neither be written nor cleared away', async () => {
  const journal = new Journal(folder);
  fs.mkdirSync(path.join(folder, 'snapshot-1.json.tmp'));
  write(journal, 'before', 1);
  await journal.compact();
  write(journal, 'after', 2);
  await journal.close();
  expect(await reopened()).toEqual({ a: { before: 1, after: 2 } });
});
