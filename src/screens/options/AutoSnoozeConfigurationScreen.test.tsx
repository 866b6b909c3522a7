import { act, fireEvent, screen } from '@testing-library/react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { phone } from '../../core/phone';
import { openDialogs } from '../../ui/dialogs/openDialogs';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { tap } from '../../ui/testing/tap';
import { AutoSnoozeConfigurationScreen } from './AutoSnoozeConfigurationScreen';

const MINUTE = 60_000;

async function open(enabled = true) {
  const onSave = vi.fn();
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, AutoSnoozeConfigurationScreen });
  const params = { enabled, duration: 10 * MINUTE, count: 3, onSave };
  await act(async () => stack.navigate('AutoSnoozeConfigurationScreen', params));
  return { onSave, stack, isOpen: () => stack.getCurrentRoute()?.name === 'AutoSnoozeConfigurationScreen' };
}

const getMarked = () => screen.queryAllByRole('radio', { checked: true }).length;

afterEach(() => {
  phone.os = 'android';
  openDialogs.getItems().forEach(openDialogs.remove);
});

const changed = { enabled: true, duration: 5 * MINUTE, count: -1 };

test.each<[what: string, taps: string[], questions: number, answers: string[], staysOpen: boolean, saved: unknown[]]>([
  ['nothing changed', [], 0, [], false, []],
  ['all changed back', ['5 minutes', '10 minutes'], 0, [], false, []],
  ['a change, and without an answer', ['5 minutes'], 1, [], true, []],
  ['a change that is not kept', ['5 minutes'], 1, ['No'], false, []],
  ['changes that are kept', ['5 minutes', 'Forever'], 1, ['Yes'], false, [[changed]]],
])('going back with %s', async (_, taps, questions, answers, staysOpen, saved) => {
  const { onSave, stack, isOpen } = await open();
  await tap(...taps);
  await act(async () => stack.goBack());
  expect(openDialogs.getItems()).toHaveLength(questions);
  await tap(...answers);
  expect(isOpen()).toBe(staysOpen);
  expect(onSave.mock.calls).toEqual(saved);
});

test('the header hands the values over and closes the page', async () => {
  const { onSave, isOpen } = await open();
  await tap('1 hour', 'Next');
  expect(isOpen()).toBe(false);
  expect(onSave).toHaveBeenCalledExactlyOnceWith({ enabled: true, duration: 60 * MINUTE, count: 3 });
});

test('the end of a session asks nothing', async () => {
  const { stack, isOpen } = await open();
  await tap('1 hour');
  await act(async () => stack.reset({ routes: [{ name: 'HomeTabs' }], index: 0 }));
  expect([isOpen(), openDialogs.getItems().length]).toEqual([false, 0]);
});

test('while it is off, nothing is marked or can be chosen', async () => {
  const { onSave } = await open(false);
  expect(getMarked()).toBe(0);
  await tap('5 minutes');
  await fireEvent(screen.getByRole('switch'), 'valueChange', true);
  expect(getMarked()).toBe(2);
  await tap('Next');
  expect(onSave).toHaveBeenCalledWith({ enabled: true, duration: 10 * MINUTE, count: 3 });
});

test('iPhones do not ask how often', async () => {
  phone.os = 'ios';
  await open();
  expect(screen.queryByText('Forever')).toBeNull();
});
