import { defineTask } from 'expo-task-manager';
import {
  Appearance,
  AppRegistry,
  AppState,
  BackHandler,
  DeviceEventEmitter,
  Linking,
  NativeModules,
  Platform,
} from 'react-native';
import { logError } from '../core/LogUtils';
import type { Events } from './events';
import { startTask, tellHeld } from './notifications/iphone';
import { iphoneModules } from './notifications/iphoneModules';
import type { Modules } from './modules';

const isIphone = Platform.OS === 'ios';

export const modules = isIphone ? iphoneModules : (NativeModules as Modules);

/** The phone's time. */
export const now = (): number => Date.now();

/** The user sees the app; false while a background task runs without screens. */
export const isInFront = (): boolean => AppState.currentState === 'active';

type Tell = (payload: unknown) => unknown;
type Subscription = { remove(): void };

/** Events that come from the system; all others are device events of the native layer, or of `iphone.ts`. */
const systemEvents: { [Event in keyof Events]?: (tell: Tell) => Subscription } = {
  hardwareBackPress: (tell) => BackHandler.addEventListener('hardwareBackPress', () => tell(null) === true),
  appState: (tell) =>
    AppState.addEventListener('change', (state) => tell(state === 'active' ? 'active' : 'background')),
  linkOpened: (tell) => Linking.addEventListener('url', ({ url }) => tell(url)),
  darkChanged: (tell) => Appearance.addChangeListener(({ colorScheme }) => tell(colorScheme === 'dark')),
};

/** Listens to the phone; the answer ends it. */
export const on = <Event extends keyof Events>(
  event: Event,
  listener: (payload: Events[Event]) => unknown,
): (() => void) => {
  const tell: Tell = (payload) => listener(payload as Events[Event]);
  const subscription = systemEvents[event]?.(tell) ?? DeviceEventEmitter.addListener(event, tell);
  tellHeld(event, tell);
  return () => subscription.remove();
};

/** Registers a background task, which the phone may start while the app is closed and shows no screen. */
export const task = (name: string, run: (data: unknown) => Promise<unknown>): void => {
  /** Android would wait for a task that has failed, and stay awake, and nobody would hear of the failure. */
  const attempt = async (data: unknown): Promise<void> => {
    await run(data).catch((error: unknown) => logError(error, `Unable to carry out ${name}`));
  };
  if (isIphone) startTask(name, attempt);
  else if (name === 'BackgroundFetchHandler') defineTask(name, attempt); // the one that Expo starts (`backgroundRun.ts`)
  else AppRegistry.registerHeadlessTask(name, () => attempt);
};

/**
 * Resolves when the user opens the app. Android runs a background task without screens by itself; iOS may draw them
 * where nobody sees them.
 */
export const shown = (): Promise<void> =>
  new Promise((resolve) => {
    if (!isIphone || AppState.currentState !== 'background') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state === 'background') return;
      subscription.remove();
      resolve();
    });
  });

/** Phones read texts aloud in their own language. */
export const nameLanguage = (_language: string): void => {};
