import { logEvent } from '../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../core/constants/analytics';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isNumber } from '../core/guards';
import { phone } from '../core/phone';
import { session } from '../model/session';
import { device } from '../platform/device';
import { modules, on } from '../platform/phone';
import type { Stop } from '../platform/services';
import { StorageManager } from '../platform/storage/StorageManager';
import { setAppUpdateAvailable } from '../state/actions/appState';
import type { AsyncAction } from '../state/store';

const isUpdate = hasForm({ versionCode: isNumber });

/** It lies on the phone until the user installs it. */
const keepDownloaded =
  (update: unknown): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (!isUpdate(update)) {
      return;
    }
    const { versionCode } = update;
    await StorageManager.storeData({ pendingAppUpdate: JSON.stringify({ timestamp: session.now(), versionCode }) });
    dispatch(setAppUpdateAvailable(true));
    void logEvent(UserAnalyticsEvents.ADD_PENDING_APP_UPDATE);
  };

/** Whether a newer build than the one that runs lies on the phone. */
async function isUpdateWaiting(): Promise<boolean> {
  try {
    const { pendingAppUpdate } = await StorageManager.retrieveData(['pendingAppUpdate']);
    const pending: unknown = JSON.parse(pendingAppUpdate ?? 'null');
    return isUpdate(pending) && pending.versionCode > device.getBuildNumber();
  } catch {
    return false;
  }
}

const loadUpdate = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { isNeeded, isFlexible } = await modules.AppUpdateModule.checkForUpdate(GlobalConfig.release);
  if (isNeeded && isFlexible) {
    await modules.AppUpdateModule.startFlexibleUpdate();
    return;
  }
  dispatch(setAppUpdateAvailable(await isUpdateWaiting()));
};

/** Android's store brings updates while the app is used. Where that fails, the next start tries again. */
export const followAppUpdates = (): AsyncAction<Stop> => (dispatch) => {
  if (phone.os !== 'android') {
    return () => {};
  }
  const stop = on('appUpdateDownloaded', (update) => void dispatch(keepDownloaded(update)).catch(() => {}));
  dispatch(loadUpdate()).catch(() => {});
  return stop;
};

/** "Install": the app ends, and starts anew as the newer one. An update that is gone is no longer offered. */
export const installAppUpdate = (): AsyncAction<Promise<void>> => async (dispatch) => {
  if (await isUpdateWaiting()) {
    void logEvent(UserAnalyticsEvents.TAP_INSTALL_PENDING_APP_UPDATE);
    await modules.AppUpdateModule.installUpdate();
  }
  dispatch(setAppUpdateAvailable(false));
};
