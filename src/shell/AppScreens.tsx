import { createNativeStackNavigator, type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { Suspense, type ReactNode } from 'react';
import { colors } from '../core/colorThemes';
import { useFocusReturn, usePageFocus } from '../ui/focus';
import { Main } from '../ui/frames/Main';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import type { RouteName, RouteParams } from '../ui/routes/routeParams';
import { getHeaderTitle, routes } from '../ui/routes/routes';
import { HeaderTitle } from '../ui/texts/HeaderTitle';
import { useColorTheme } from '../ui/theme';
import { BackButton } from './BackButton';
import { headerOptions } from './headerOptions';
import { screens } from './screens';

const Stack = createNativeStackNavigator<RouteParams>();
const routeNames = Object.keys(routes) as RouteName[];

function getOptions(name: RouteName, params?: object): NativeStackNavigationOptions {
  const { title, shownAs, hasHeader = true, hasBackButton = true } = routes[name];
  return {
    ...(shownAs === 'overlay' && { presentation: 'transparentModal', animation: 'none' }),
    ...(shownAs === 'modal' && { presentation: 'modal' }),
    ...(shownAs === 'modal' && title && { headerLeft: () => <BackButton /> }),
    headerShown: hasHeader,
    headerTitle: () => <HeaderTitle title={getHeaderTitle(name, params)} />,
    ...(!hasBackButton && { headerBackVisible: false, headerLeft: () => null }),
  };
}

function renderRoute<Name extends RouteName>(name: Name) {
  return (
    <Stack.Screen
      key={name}
      name={name}
      component={screens[name]}
      options={({ route }) => getOptions(name, route.params)}
    />
  );
}

/** Beside the screen, so that it waits until that is loaded. */
function PageFocus() {
  usePageFocus();
  return null;
}

/** What is below an overlay stays in sight, also while its screen loads. */
function Page({ isOverlay, children }: { isOverlay: boolean; children: ReactNode }) {
  useFocusReturn(true);
  return (
    <Suspense fallback={isOverlay ? null : <ScreenContainer />}>
      <PageFocus />
      {children}
    </Suspense>
  );
}

/** The one stack on which every screen lies. */
export function AppScreens({ initialRouteName }: { initialRouteName: RouteName }) {
  const { navBarBackgroundColor } = useColorTheme();
  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenLayout={({ route, children }) => {
        const isOverlay = routes[route.name].shownAs === 'overlay';
        const isWhole = isOverlay || route.name === 'HomeTabs'; // each tab has its own
        return <Page isOverlay={isOverlay}>{isWhole ? children : <Main>{children}</Main>}</Page>;
      }}
      screenOptions={{
        headerStyle: { backgroundColor: navBarBackgroundColor },
        headerShadowVisible: false,
        headerTintColor: colors.white,
        headerBackButtonDisplayMode: 'minimal',
        ...headerOptions,
      }}
    >
      {routeNames.map(renderRoute)}
    </Stack.Navigator>
  );
}
