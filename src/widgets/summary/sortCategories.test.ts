import { expect, test } from 'vitest';
import { sortCategories } from './sortCategories.ts';

test('the fullest category comes first, then capitals before small letters', () => {
  const create = (name: string, ...alarmIds: string[]) =>
    ({ id: name, name, color: 'pink', source: 'user', ...(alarmIds.length > 0 && { alarmIds }) }) as const;
  const categories = [create('art'), create('Zoo'), create('Ben'), create('home', 'a'), create('work', 'a', 'gone')];
  expect(sortCategories(categories).map(({ name }) => name)).toEqual(['work', 'home', 'Ben', 'Zoo', 'art']);
});
