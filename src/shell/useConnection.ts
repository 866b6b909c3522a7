import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { logError } from '../core/LogUtils';
import { setAllRings } from '../device/followRings';
import { session } from '../model/session';
import { getOwnTimezone } from '../model/time/ownTimezone';
import { on } from '../platform/phone';
import { syncAlarmsStatusLocally } from '../sync/alarms/expiry';
import { updateTimezoneAndHandleTimezoneChangeIfNeeded } from '../sync/alarms/timezone';
import { handleReturn } from '../sync/appData';
import { startConnection } from '../sync/connection';
import { registerPushToken } from '../sync/pushToken';
import { updateAppEnvInfo } from '../sync/userRecord';
import { NavigationUtils } from '../ui/NavigationUtils';
import { persistor, store } from './startUp';

const setRings = (): void => {
  setAllRings({ store, persistor }).catch((error: unknown) => logError(error, 'Unable to set the rings'));
};

/** The user's alarms travel with the phone, which may have moved while the app was not in front. */
function useTimezone(): void {
  useEffect(() => {
    const check = (timezone: string) => void store.dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded(timezone));
    const stopZone = on('timezoneChanged', ({ timezone }) => check(getOwnTimezone(timezone, new Date())));
    const stopState = on('appState', (state) => {
      if (state === 'active') {
        check(session.timezone());
      }
    });
    return () => {
      stopZone();
      stopState();
    };
  }, []);
}

/** Whenever the app comes to the front the phone is told of every alarm, and the lists of what has passed. */
function useRings(): void {
  useEffect(() => {
    setRings();
    store.dispatch(syncAlarmsStatusLocally());
    return on('appState', (state) => {
      if (state === 'active') {
        setRings();
        store.dispatch(handleReturn());
      }
    });
  }, []);
}

/** The user stays connected, and the phone's rings right, as long as the home screen stands. */
export function useConnection(): void {
  const navigation = useNavigation();
  useTimezone();
  useRings();
  useEffect(
    () =>
      store.dispatch(
        startConnection({
          onSignedIn(isFirst) {
            if (isFirst) {
              store.dispatch(updateAppEnvInfo());
              void store.dispatch(registerPushToken());
            }
          },
          onSessionEnded: () => NavigationUtils.resetNavigation(navigation, [{ name: 'InitialStartupScreen' }], 0),
          onUnsupportedVersion: () => NavigationUtils.navigate(navigation, 'UpdateNowScreen'),
        }),
      ),
    [navigation],
  );
}
