import { Alert, BackHandler } from 'react-native';
import type { ErrorHooks } from '../core/uncaughtErrors';
import { restart } from './restart';

export const errorHooks: ErrorHooks = {
  onScriptError: (handle) => ErrorUtils.setGlobalHandler((error, isFatal) => handle(error, isFatal === true)),
  /** The phone's own crash recorder hears of these before any script could. */
  onNativeError() {},
  showAlert: (title, message, button) => Alert.alert(title, message, [button], { cancelable: false }),
  /** Leaving the app keeps its script, with whatever broke in it, so that starts afresh for the next opening. */
  endApp() {
    BackHandler.exitApp();
    void restart();
  },
};
