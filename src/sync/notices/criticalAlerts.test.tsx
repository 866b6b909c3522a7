import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import { plannedNotifications } from '../../platform/notifications/plannedNotifications';
import { StorageManager } from '../../platform/storage/StorageManager';
import { configureStore } from '../../state/store';
import { createMemoryStorage } from '../../state/testing/memoryStorage';
import { closeDialog, openDialogs } from '../../ui/dialogs/openDialogs';
import { finishRequestingPermissions } from '../../ui/phone/permissionRequests';
import { introduceCriticalAlerts } from './criticalAlerts';

vi.mock('../../platform/notifications/plannedNotifications', () => ({
  plannedNotifications: { askToBeCritical: vi.fn(async () => true) },
}));
vi.mock('../../device/phoneState', () => ({ readPhoneState: () => () => {} }));

beforeEach(() => {
  Object.assign(phone, { os: 'ios' });
  GlobalConfig.uid = 'anna';
});
afterEach(async () => {
  Object.assign(phone, { os: 'android' });
  GlobalConfig.uid = undefined;
  vi.clearAllMocks();
  await StorageManager.removeData(['seenCriticalAlertsMessage']);
});

test.each([
  ['Yes, enable for all alarms', true],
  ["No, I'll selectively enable", false],
])('an iPhone asks once whether alarms ring although it is muted: "%s"', async (text, criticalAlerts) => {
  const { store } = configureStore({ storage: createMemoryStorage() });
  const start = () => store.dispatch(introduceCriticalAlerts());
  const started = start();
  await vi.waitFor(() => expect(openDialogs.getItems()).toHaveLength(1));
  expect(await StorageManager.retrieveData(['seenCriticalAlertsMessage'])).toEqual({
    seenCriticalAlertsMessage: 'true',
  });
  const othersMayAsk = vi.fn();
  const waiting = finishRequestingPermissions().then(othersMayAsk);
  await new Promise((resolve) => setTimeout(resolve));
  expect(
    [othersMayAsk, plannedNotifications.askToBeCritical].map((asked) => vi.mocked(asked).mock.calls.length),
  ).toEqual([0, 0]);

  const [dialog] = openDialogs.getItems();
  if (dialog) closeDialog(dialog, dialog.buttons.find((button) => button.text === text)?.onPress);
  await Promise.all([started, waiting]);
  expect(store.getState().userSettings).toMatchObject({ criticalAlerts, criticalAlertsVolume: 80 });
  await start();
  expect(openDialogs.getItems()).toHaveLength(0);
  expect(plannedNotifications.askToBeCritical).toHaveBeenCalledTimes(2);
});
