import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render } from '@testing-library/react-native';
import { expect, test, vi } from 'vitest';
import type { RouteParams } from '../routes/routeParams';
import { pop, push } from './stack';
import { useWhileSeen } from './useWhileSeen';

vi.mock('../../platform/phone', async (load) => ({
  ...(await load<typeof import('../../platform/phone')>()),
  isInFront: () => true,
}));

const Stack = createNativeStackNavigator<RouteParams>();
const Nothing = () => null;

test('a page is seen while no other lies above it', async () => {
  const seen: boolean[] = [];
  function Page() {
    useWhileSeen(() => {
      seen.push(true);
      return () => seen.push(false);
    });
    return null;
  }
  const stack = createNavigationContainerRef<RouteParams>();
  await render(
    <NavigationContainer ref={stack}>
      <Stack.Navigator>
        <Stack.Screen name="HomeTabs" component={Page} />
        <Stack.Screen name="AllAlarmsScreen" component={Nothing} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  expect(seen).toEqual([true]);
  await act(async () => push(stack, 'AllAlarmsScreen'));
  expect(seen).toEqual([true, false]);
  await act(async () => pop(stack));
  expect(seen).toEqual([true, false, true]);
});
