import { expect, test } from 'vitest';
import { countTasks, getChecklistName, getShownTasks } from '../../model/checklist/tasks.ts';
import type { Checklist } from '../../model/records/checklist.ts';
import { initialState } from '../rootReducer.ts';
import { defaultChecklistSelector, otherChecklistsSelector } from './checklists.ts';

const listOf = (id: string, fields: Partial<Checklist> = {}): Checklist => ({
  id,
  creator: 'anna',
  items: [],
  lastUpdatedAt: 1,
  showCompletedItems: true,
  ...fields,
});

test('the first default list by id is shown as such, and a second one stands among the others', () => {
  const checklists = [
    listOf('-3', { isDefault: true, name: '' }),
    listOf('-4', { name: 'Camping' }),
    listOf('-2', { isDefault: true }),
    listOf('-5', { name: 'bakery' }),
    listOf('-6', { name: '' }), // its title was cleared
    listOf('-7'),
  ];
  const state = { ...initialState, alarms: { ...initialState.alarms, checklists } };
  expect(defaultChecklistSelector(state)).toBe(checklists[2]);
  expect(otherChecklistsSelector(state).map(getChecklistName)).toEqual([
    '',
    'bakery',
    'Camping',
    'untitled',
    'untitled',
  ]);
});

test('tasks stand with the newest on top, and hidden ones still count', () => {
  const task = (id: string, order: number, checked = false) => ({ id, order, checked, name: id });
  const list = listOf('-l', { items: [task('a', 0), task('b', 1, true), task('d', 3), task('c', 3), task('e', 5)] });
  const idsOf = (checklist: Checklist) => getShownTasks(checklist).map(({ id }) => id);
  expect(idsOf(list).join('')).toBe('edcba');
  expect(idsOf({ ...list, showCompletedItems: false }).join('')).toBe('edca');
  expect(countTasks({ ...list, showCompletedItems: false })).toBe('5 tasks, 1 completed');
  expect(countTasks(listOf('-l'))).toBe('No tasks');
});
