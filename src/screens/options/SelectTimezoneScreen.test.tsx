import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setWorld } from '../../model/testing/world';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { SelectTimezoneScreen } from './SelectTimezoneScreen';

async function open(selectedTimezone: string | null) {
  const onSaveTimezone = vi.fn();
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, SelectTimezoneScreen });
  await act(async () => stack.navigate('SelectTimezoneScreen', { selectedTimezone, onSaveTimezone }));
  return onSaveTimezone;
}

const search = async (text: string) => {
  if (!screen.queryByPlaceholderText('Search')) {
    await fireEvent.press(screen.getByLabelText('Search'));
  }
  await fireEvent.changeText(screen.getByPlaceholderText('Search'), text);
};

beforeEach(() => setWorld('2026-06-10T07:10+02:00'));
afterEach(() => vi.restoreAllMocks());

test.each([
  ['new york', null, 'America/New_York'],
  ['NEW YORK', 'America/New_York', null],
  ['+05:45', 'America/New_York', 'Asia/Kathmandu'],
])('the first found by "%s" while %s is marked gives %s', async (text, selected, answer) => {
  const onSaveTimezone = await open(selected);
  await search(text);
  const [first] = screen.getAllByRole('radio');
  if (first) {
    await fireEvent.press(first);
  }
  expect(onSaveTimezone.mock.calls).toEqual([[answer]]);
  expect(screen.queryByRole('radio')).toBeNull();
});

test('from the westernmost zone on, and all of them again after a search', async () => {
  await open(null);
  expect(screen.getByText('(GMT-12:00) Etc/GMT+12')).toBeTruthy();
  await search('new_york');
  expect(screen.getByText('No timezones found')).toBeTruthy();
  await fireEvent.press(screen.getByText('Cancel'));
  expect(screen.getByText('(GMT-12:00) Etc/GMT+12')).toBeTruthy();
});
