import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isText } from '../core/guards';
import { phone } from '../core/phone';
import { setNotificationButtons } from '../device/rings/notificationButtons';
import { device } from '../platform/device';
import { on } from '../platform/phone';
import { StorageManager } from '../platform/storage/StorageManager';
import { ActionCreators } from '../state/ActionCreators';
import { configureStore } from '../state/store';
import { followInstantAlarms } from '../sync/alarms/loading/delivered';
import { askForRun } from '../sync/queue/askForRun';

const isAddress = hasForm({ ip: isText });

async function lookUpAddress(): Promise<void> {
  const { publicAddressUrl } = phone.build;
  const separator = publicAddressUrl.includes('?') ? '&' : '?';
  const reply: unknown = await (await fetch(`${publicAddressUrl}${separator}format=json`)).json();
  if (isAddress(reply) && reply.ip) {
    GlobalConfig.ip = reply.ip;
  }
}

async function lookUpDevice(): Promise<void> {
  const id = await device.getId();
  if (id) {
    GlobalConfig.deviceUid = id;
  }
}

/**
 * All this happens once for each start of the script, whether it shows screens or only carries out a background task.
 * Calls to the backend wait for the device id, and go without an address that could not be looked up.
 */
export const { store, persistor } = configureStore({ storage: StorageManager });
GlobalConfig.store = store;
GlobalConfig.persistor = persistor;
followInstantAlarms(store);
setNotificationButtons();
on('appState', (state) => state === 'background' && void store.dispatch(askForRun()));
const maker = device.getMaker();
if (maker) {
  store.dispatch(ActionCreators.setDeviceManufacturer(maker));
}
lookUpAddress().catch(() => {});
lookUpDevice().catch(() => {});
