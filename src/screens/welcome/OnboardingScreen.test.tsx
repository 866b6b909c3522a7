import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import type { RouteParams } from '../../ui/routes/routeParams';
import { OnboardingScreen } from './OnboardingScreen';

const Stack = createNativeStackNavigator<RouteParams>();

test('the pictures can be left through after the last one alone, by its arrow or by its words', async () => {
  const onDone = vi.fn<() => void>();
  const stack = createNavigationContainerRef<RouteParams>();
  await render(
    <Provider store={configureStore({ storage: createMemoryStorage() }).store}>
      <NavigationContainer ref={stack}>
        <Stack.Navigator>
          <Stack.Screen name="HomeTabs" component={() => null} />
          <Stack.Screen name="OnboardingScreen" component={OnboardingScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => stack.dispatch(StackActions.push('OnboardingScreen', { onDone })));
  const onward = screen.getAllByLabelText('Next');
  expect([onward.length, screen.getAllByLabelText('Back').length]).toEqual([4, 3]);
  for (const arrow of onward.slice(0, 3)) await fireEvent.press(arrow);
  expect(onDone).not.toHaveBeenCalled();
  await fireEvent.press(onward[3]!);
  await fireEvent.press(screen.getByText('Start >'));
  expect(onDone).toHaveBeenCalledTimes(2);
});
