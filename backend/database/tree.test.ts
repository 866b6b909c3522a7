import { expect, test } from 'vitest';
import { setAt, type Value } from './tree.ts';

test.each([
  ['from the start', [0, 1, 2, 3, 4]],
  ['from the end', [4, 3, 2, 1, 0]],
  ['from the middle', [2, 1, 3, 4, 0]],
])('a branch keeps what is left in it, and goes with the last of it: emptied %s', (_, order) => {
  const fill = (root: Value): Value =>
    order.reduce<Value>((tree, key) => setAt(tree, ['a', 'b', `k${key}`], key), root);
  let root = fill(null);
  for (const key of order.slice(0, 3)) root = setAt(root, ['a', 'b', `k${key}`], null);
  root = fill(root);
  for (const [index, key] of order.entries()) {
    root = setAt(root, ['a', 'b', `k${key}`], null);
    const left = order.slice(index + 1).map((other) => [`k${other}`, other]);
    expect(root).toEqual(left.length > 0 ? { a: { b: Object.fromEntries(left) } } : null);
  }
});
