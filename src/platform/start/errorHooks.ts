import { Alert } from 'react-native';
import type { ErrorHooks } from '../../core/uncaughtErrors';
import { modules } from '../phone';

export const errorHooks: ErrorHooks = {
  onScriptError: (handle) => ErrorUtils.setGlobalHandler((error, isFatal) => handle(error, isFatal === true)),
  /** The phone's own crash recorder hears of these before any script could. */
  onNativeError() {},
  showAlert: (title, message, button) => Alert.alert(title, message, [button], { cancelable: false }),
  endApp: () => modules.DeviceState.endApp(),
};
