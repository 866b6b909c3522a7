import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { render } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { Provider } from 'react-redux';
import type { Store } from '../../state/store';
import type { ScreenProps } from '../navigation/stack';
import { Overlays } from '../Overlays';
import type { RouteName, RouteParams } from '../routes/routeParams';

const Stack = createNativeStackNavigator<RouteParams>();
const noProgress = { state: '', message: '', closeable: false } as const;
const Nothing = () => null;

/** With `null` a page stays empty: the test only sees that it opens. */
type Screens = { [Name in RouteName]?: ComponentType<ScreenProps<Name>> | null };

/** The app with a few of its screens, the first of them open, and with its dialogs. Gives its stack. */
export async function openScreens(store: Store, screens: Screens) {
  const stack = createNavigationContainerRef<RouteParams>();
  await render(
    <Provider store={store}>
      <NavigationContainer ref={stack}>
        <Stack.Navigator>
          {(Object.keys(screens) as RouteName[]).map((name) => (
            <Stack.Screen key={name} name={name} component={(screens[name] as ComponentType | null) ?? Nothing} />
          ))}
        </Stack.Navigator>
      </NavigationContainer>
      <Overlays progress={noProgress} onCloseProgress={() => {}} />
    </Provider>,
  );
  return stack;
}

export type OpenStack = Awaited<ReturnType<typeof openScreens>>;
