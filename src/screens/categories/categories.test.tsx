import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { findNameProblem, suggestColor } from '../../model/categories';
import type { AlarmCategory } from '../../model/records/category';
import { createTestAlarm } from '../../model/testing/alarms';
import { updateAlarm } from '../../state/actions/alarms';
import { setAlarmCategories } from '../../state/actions/userInfo';
import { getAlarmCategoryForAlarm } from '../../state/selectors/alarms/categoryMembership';
import { configureStore, type Store } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens, type OpenStack } from '../../ui/testing/openScreens';
import { chooseCategory } from '../../widgets/rowMenu/alarmActions';
import { AlarmCategoriesListScreen } from './AlarmCategoriesListScreen';
import { EditAlarmCategoryScreen } from './EditAlarmCategoryScreen';

let stack: OpenStack;
let store: Store;

const category = (name: string, changes: Partial<AlarmCategory> = {}): AlarmCategory => ({
  ...{ id: name, name, color: 'pink', source: 'user' },
  ...changes,
});

beforeEach(async () => {
  GlobalConfig.uid = 'anna';
  ({ store } = configureStore({ storage: createMemoryStorage() }));
  GlobalConfig.store = store;
  const categories = { A: category('A', { alarmIds: ['a'] }), B: category('B'), H: category('H', { disabled: true }) };
  store.dispatch(setAlarmCategories(categories));
  store.dispatch(updateAlarm('a', createTestAlarm({ id: 'a', creator: 'anna' })));
  store.dispatch(updateAlarm('free', createTestAlarm({ id: 'free', creator: 'anna' })));
  stack = await openScreens(store, { HomeTabs: null, AlarmCategoriesListScreen, EditAlarmCategoryScreen });
});
afterEach(() => {
  GlobalConfig.uid = undefined;
  GlobalConfig.store = undefined;
});

const acts = {
  async leave() {
    await act(async () => stack.goBack());
  },
  async make() {
    await fireEvent.press(screen.getByLabelText('New Category'));
    await fireEvent.changeText(screen.getByPlaceholderText('Specify a name'), ' New ');
    await fireEvent.press(screen.getByText('Save'));
  },
};

/** A letter taps that category. */
const follow = async (steps: string[]) => {
  for (const step of steps) {
    if (step === 'leave' || step === 'make') await acts[step]();
    else await fireEvent.press(screen.getByText(step));
  }
};

test.each([
  ['a', ['B'], 'B'],
  ['a', ['A', 'leave'], 'Not Categorized'],
  ['a', ['A', 'A', 'leave'], 'A'],
  ['a', ['A', 'B'], 'B'],
  ['a', ['leave'], 'A'],
  ['a', ['make'], 'New'],
  ['a', ['A', 'make'], 'New'],
  ['free', ['leave'], 'Not Categorized'],
  ['free', ['A'], 'A'],
])('the chooser opened for %s, then %j: the alarm is in %s, and only there', async (alarmId, steps, expected) => {
  await act(async () => store.dispatch(chooseCategory(alarmId, stack)));
  expect(screen.queryByText('H')).toBeNull();
  await follow(steps);
  const { alarmCategories } = store.getState().userInfo;
  const holding = Object.values(alarmCategories).filter(({ alarmIds }) => alarmIds?.includes(alarmId));
  expect([getAlarmCategoryForAlarm(alarmCategories, alarmId).name, holding.length]).toEqual([
    expected,
    expected === 'Not Categorized' ? 0 : 1,
  ]);
  expect(stack.getCurrentRoute()?.name).toBe('HomeTabs');
});

test('names and colours of a new category', () => {
  const known = [category('Work', { color: 'pink' }), category('Old', { color: 'blue', disabled: true })];
  expect(suggestColor(known, 0)).toBe('deepPurple');
  const problems = [' ', ' Work ', 'work', 'Old'].map((name) => findNameProblem(name, '', known));
  expect(problems).toEqual(['setValidName', 'alarmCategoryWithSameNameExists', undefined, undefined]);
  expect(findNameProblem('Work', 'Work', known)).toBeUndefined();
});
