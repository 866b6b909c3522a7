import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { afterEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../core/GlobalConfig';
import type { StorageKey } from '../core/storageKeys';
import { StorageManager } from '../platform/storage/StorageManager';
import type { RouteParams } from '../ui/routes/routeParams';
import { InitialStartupScreen } from './InitialStartupScreen';
import { store } from './startUp';

vi.mock('../platform/phone', () => {
  const module = new Proxy({}, { get: () => async () => {} });
  return { modules: { AlarmManagerModule: module, DeviceState: module }, on: () => () => {} };
});

const Stack = createNativeStackNavigator<RouteParams>();
const Home = () => <Text>Home</Text>;
const Welcome = () => <Text>Welcome</Text>;
const Profile = ({ route }: { route: { params: { uid: string } } }) => <Text>{`Profile of ${route.params.uid}`}</Text>;

async function start(stored: Partial<Record<StorageKey, string>>): Promise<void> {
  await StorageManager.storeData(stored);
  await render(
    <Provider store={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="InitialStartupScreen" component={InitialStartupScreen} />
          <Stack.Screen name="HomeTabs" component={Home} />
          <Stack.Screen name="WelcomeScreen" component={Welcome} />
          <Stack.Screen name="EnterProfileInfoScreen" component={Profile} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
}

const { test: isTest, testUser, uid, username, phoneId } = GlobalConfig;
afterEach(async () => {
  Object.assign(GlobalConfig, { test: isTest, testUser, uid, username, phoneId });
  await StorageManager.removeData(['uid', 'username', 'userRegistrationProgress']);
});

const verified = JSON.stringify({ stage: 'userVerified', data: { uid: 'anna', phoneId: 'p' } });
const elsewhere = JSON.stringify({ stage: 'codeSent', data: { uid: 'anna' } });
const tess = { test: true, testUser: 'tess' };

test.each([
  ['a known user', { uid: 'anna', username: 'Anna' }, {}, 'Home', ['anna', 'Anna']],
  ['nobody', { uid: '' }, {}, 'Welcome', []],
  ['a verified number without a name', { userRegistrationProgress: verified }, {}, 'Profile of anna', []],
  ['another stage', { userRegistrationProgress: elsewhere }, {}, 'Welcome', []],
  ['the test account', { uid: 'anna', username: 'Anna' }, tess, 'Home', ['tess']],
  ['the test account again', { uid: 'tess', username: 'T' }, tess, 'Home', ['tess', 'T']],
])('a start with %s', async (_, stored, build, opened, user) => {
  Object.assign(GlobalConfig, build);
  await start(stored);
  expect(await screen.findByText(opened)).toBeTruthy();
  expect([GlobalConfig.uid, GlobalConfig.username]).toEqual([user[0], user[1]]);
});

test('a start that failed is tried again', async () => {
  vi.spyOn(StorageManager, 'retrieveData').mockRejectedValueOnce(new Error('The phone is busy'));
  await start({ uid: 'anna' });
  await fireEvent.press(await screen.findByText('Try Again'));
  expect(await screen.findByText('Home')).toBeTruthy();
});
