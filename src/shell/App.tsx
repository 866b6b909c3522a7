import { DarkTheme, DefaultTheme, NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Provider, useSelector } from 'react-redux';
import { getColorTheme } from '../core/colorThemes';
import { COLOR_SCHEMES, type ColorScheme } from '../core/constants/options';
import { GlobalConfig } from '../core/GlobalConfig';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { on } from '../platform/phone';
import { SafeArea } from '../platform/window/SafeArea';
import { StorageManager } from '../platform/storage/StorageManager';
import type { RootState } from '../state/rootReducer';
import { updateColorScheme } from '../sync/user/appearance';
import { HearingEachChange } from '../ui/frames/HearingEachChange';
import { Overlays } from '../ui/Overlays';
import { useIsPhoneDark } from '../ui/phoneAppearance';
import { dismissProgress } from '../ui/progress';
import type { RouteParams } from '../ui/routes/routeParams';
import { isDarkScheme, Theme } from '../ui/theme';
import { AppScreens } from './AppScreens';
import { store } from './startUp';

const themes = {
  light: { ...DefaultTheme, colors: { ...DefaultTheme.colors, ...getColorTheme('light') } },
  dark: { ...DarkTheme, colors: { ...DarkTheme.colors, ...getColorTheme('dark') } },
};

const isColorScheme = (text: string | null): text is ColorScheme =>
  Object.values<string | null>(COLOR_SCHEMES).includes(text);

/** The scheme that the user chose last, from the first screen on and as soon as it changes. */
function useStoredColorScheme(): ColorScheme {
  const [colorScheme, setColorScheme] = useState(GlobalConfig.defaultColorScheme);
  useEffect(() => {
    StorageManager.retrieveData(['colorScheme']).then(
      ({ colorScheme: stored }) => {
        GlobalConfig.colorScheme = isColorScheme(stored) ? stored : GlobalConfig.defaultColorScheme;
        setColorScheme(GlobalConfig.colorScheme);
      },
      (error: unknown) => logError(error, 'Unable to start the app'),
    );
    const listener = GlobalConfig.eventEmitter.addListener('changeTheme', setColorScheme);
    return () => listener.remove();
  }, []);
  return colorScheme;
}

/** The automatic schemes follow the phone, also while the app is open. */
function useAutomaticColorScheme(colorScheme: ColorScheme): void {
  const isPhoneDark = useIsPhoneDark();
  useEffect(() => {
    const fitting = isPhoneDark ? COLOR_SCHEMES.AUTO_DARK : COLOR_SCHEMES.AUTO_LIGHT;
    if (colorScheme.startsWith('auto') && colorScheme !== fitting) {
      store.dispatch(updateColorScheme(fitting));
    }
  }, [colorScheme, isPhoneDark]);
}

/** The app reaches under the phone's status bar, which has no colour of its own. */
function StatusBarGround({ color }: { color: string }) {
  const { top } = useSafeAreaInsets();
  return <View style={[styles.statusBar, { height: top, backgroundColor: color }]} />;
}

function ProgressAndDialogs() {
  const progress = useSelector((state: RootState) => state.progress);
  return <Overlays progress={progress} onCloseProgress={dismissProgress} />;
}

/** The top of the screen tree. */
export function App() {
  const colorScheme = useStoredColorScheme();
  useAutomaticColorScheme(colorScheme);
  const navigation = useNavigationContainerRef<RouteParams>();

  // Asked last: whatever lies above the stack, and screens that hold the user, come first.
  useEffect(
    () =>
      on('hardwareBackPress', () => {
        if (!navigation.isReady() || !navigation.canGoBack()) {
          return false;
        }
        navigation.goBack();
        return true;
      }),
    [navigation],
  );

  const { screenBackgroundColor, statusBarColor } = getColorTheme(colorScheme);
  return (
    <SafeArea>
      <Provider store={store}>
        <Theme colorScheme={colorScheme}>
          <View style={[styles.window, { backgroundColor: screenBackgroundColor }]}>
            <NavigationContainer ref={navigation} theme={isDarkScheme(colorScheme) ? themes.dark : themes.light}>
              <StatusBar barStyle={phone.os === 'ios' ? 'light-content' : 'default'} />
              <AppScreens initialRouteName="InitialStartupScreen" />
            </NavigationContainer>
            <StatusBarGround color={statusBarColor} />
            <HearingEachChange>
              <ProgressAndDialogs />
            </HearingEachChange>
          </View>
        </Theme>
      </Provider>
    </SafeArea>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  statusBar: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'none' },
});
