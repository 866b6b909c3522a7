import { StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { expect, test, vi } from 'vitest';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { openScreens } from '../../ui/testing/openScreens';
import { OnboardingScreen } from './OnboardingScreen';

test('the pictures can be left through after the last one alone, by its arrow or by its words', async () => {
  const onDone = vi.fn<() => void>();
  const { store } = configureStore({ storage: createMemoryStorage() });
  const stack = await openScreens(store, { HomeTabs: null, OnboardingScreen });
  await act(async () => stack.dispatch(StackActions.push('OnboardingScreen', { onDone })));
  const onward = screen.getAllByLabelText('Next');
  expect([onward.length, screen.getAllByLabelText('Back').length]).toEqual([4, 3]);
  for (const arrow of onward.slice(0, 3)) await fireEvent.press(arrow);
  expect(onDone).not.toHaveBeenCalled();
  await fireEvent.press(onward[3]!);
  await fireEvent.press(screen.getByText('Start >'));
  expect(onDone).toHaveBeenCalledTimes(2);
});
