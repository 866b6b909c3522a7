import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { expect, test, vi } from 'vitest';
import { configureStore } from '../state/store';
import { createMemoryStorage } from '../state/testing/memoryStorage';
import type { RouteParams } from '../ui/routes/routeParams';
import { HomeTabs } from './HomeTabs';

vi.mock('../screens/lists/AlarmListScreen', () => ({ AlarmListScreen: () => null }));

const Stack = createNativeStackNavigator<RouteParams>();

test('the header follows the open tab', async () => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="HomeTabs" component={HomeTabs} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
  const titles: unknown[] = [];
  for (const tab of ['Tasks', 'Settings', 'Alarms']) {
    await fireEvent.press(await screen.findByRole('tab', { name: tab }));
    titles.push(screen.getByRole('heading').props.children);
  }
  expect(titles).toEqual(['Tasks', 'Settings', 'Quorel']);
});
