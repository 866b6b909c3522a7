import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { lazy } from 'react';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import type { RouteParams } from '../ui/routes/routeParams';
import { AppScreens } from './AppScreens';

vi.mock('./screens', () => {
  const Loading = lazy(() => new Promise<never>(() => {}));
  return { screens: new Proxy({}, { get: (_, name) => (name === 'HomeTabs' ? () => null : Loading) }) };
});
vi.mock('../ui/frames/ScreenContainer', async () => {
  const { Text } = await import('react-native');
  return { ScreenContainer: () => <Text>Blank</Text> };
});

test.each([
  ['AboutScreen', true],
  ['WelcomeAlarmsListScreen', false],
] as const)('while %s loads it hides what is below: %s', async (name, isHiding) => {
  const stack = createNavigationContainerRef<RouteParams>();
  await render(
    <Provider store={configureStore({ storage: createMemoryStorage() }).store}>
      <NavigationContainer ref={stack}>
        <AppScreens initialRouteName="HomeTabs" />
      </NavigationContainer>
    </Provider>,
  );
  await act(async () => stack.dispatch(StackActions.push(name)));
  expect(stack.getCurrentRoute()?.name).toBe(name);
  expect(screen.queryByText('Blank') !== null).toBe(isHiding);
});
