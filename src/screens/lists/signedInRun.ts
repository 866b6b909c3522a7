import { GlobalConfig } from '../../core/GlobalConfig';
import { logMessage } from '../../core/LogUtils';
import { updateAlarmListWidget } from '../../device/rings/AlarmManager';
import { followAppUpdates } from '../../device/appUpdates';
import { cancelContactsSync, syncContacts } from '../../device/ContactUtils';
import { askToRing } from '../../device/PermissionManager';
import { followLinks, openInitialLink } from '../../events/links';
import { followInitialNotification, followPhone } from '../../events/phoneEvents';
import { startShortcuts } from '../../events/shortcuts';
import { on } from '../../platform/phone';
import { push } from '../../platform/notifications/push';
import type { Stop } from '../../platform/services';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setSeenSpecifyTimezoneAlert } from '../../state/actions/appState';
import type { AsyncAction } from '../../state/store';
import { syncAlarmsStatusLocally } from '../../sync/alarms/expiry';
import { removeLeftovers } from '../../sync/alarms/loading/leftovers';
import { followPhoneTimezone, updateTimezoneAndHandleTimezoneChangeIfNeeded } from '../../sync/alarms/timezone';
import { followDay, handleReturn } from '../../sync/appData';
import { stayOnline } from '../../sync/account/stayOnline';
import { askForRun } from '../../sync/queue/askForRun';
import { handlePendingActions } from '../../sync/queue/outbox';
import { registerPushToken } from '../../sync/account/pushToken';
import { reachBackend } from '../../sync/account/reach';
import { introduceCriticalAlerts } from '../../sync/notices/criticalAlerts';
import { checkMinimumRelease, demandUpdate, introduceRelease } from '../../sync/notices/release';
import { loadSetupAdvice } from '../../sync/notices/setupAdvice';
import { showWelcomeAlarmsIfNeeded } from '../../sync/notices/welcomeAlarms';
import { followTimeFormat } from '../../sync/user/timeFormat';
import { updateAppEnvInfo } from '../../sync/user/userRecord';
import { resetNavigation, type OwnNavigation } from '../../ui/navigation/stack';
import { attempt, keepHouse, lookAtPhone, setRingsAnew } from './startChecks';

/** Notices that the user has had on this phone. */
const readSeenNotices = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const { seenSpecifyTimezoneAlert } = await StorageManager.retrieveData(['seenSpecifyTimezoneAlert']);
  if (seenSpecifyTimezoneAlert) {
    dispatch(setSeenSpecifyTimezoneAlert());
  }
};

const comeBack =
  (stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    dispatch(handleReturn());
    dispatch(lookAtPhone());
    if (await dispatch(reachBackend({ isFresh: true }))) {
      attempt(checkMinimumRelease(stack));
      attempt(dispatch(followTimeFormat()));
      attempt(dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded()));
      await dispatch(handlePendingActions());
      attempt(dispatch(removeLeftovers()));
      dispatch(keepHouse());
      dispatch(syncContacts());
    }
  };

/** What the user is told comes before the phone asks for its phone book. */
const introduce =
  (stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(introduceRelease(stack));
    await dispatch(introduceCriticalAlerts());
    await dispatch(showWelcomeAlarmsIfNeeded(stack));
    dispatch(syncContacts());
  };

const handleFirstSignIn =
  (stack: OwnNavigation): AsyncAction<Stop[]> =>
  (dispatch) => {
    attempt(dispatch(introduce(stack)));
    dispatch(updateAppEnvInfo());
    void dispatch(registerPushToken());
    dispatch(keepHouse());
    attempt(dispatch(openInitialLink(stack)));
    return [push.onNewToken(() => void dispatch(registerPushToken())), dispatch(followAppUpdates())];
  };

/**
 * Keeps phone, store and backend in step, and hears what comes from outside, until it is stopped: as long as the home
 * screen stands.
 */
export const startSignedInRun =
  (stack: OwnNavigation): AsyncAction<Stop> =>
  (dispatch) => {
    logMessage(`User ${GlobalConfig.uid}`);
    dispatch(syncAlarmsStatusLocally());
    dispatch(lookAtPhone());
    attempt(dispatch(askToRing()));
    attempt(dispatch(startShortcuts(stack)));
    attempt(dispatch(readSeenNotices()));
    attempt(dispatch(loadSetupAdvice()));
    let tellSignedIn = (): void => {};
    const signedIn = new Promise<void>((resolve) => (tellSignedIn = resolve));
    const stops: Stop[] = [
      cancelContactsSync,
      dispatch(followPhone(stack)),
      dispatch(followInitialNotification(stack, signedIn)),
      dispatch(followLinks(stack)),
      dispatch(followDay()),
      on('timezoneChanged', () => {
        setRingsAnew(); // its clock may have been turned
        attempt(dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded()));
        void dispatch(askForRun()); // in the background nobody tells the app of the ring for which an alarm may wait now
      }),
      on('appState', (state) => {
        if (state === 'active') {
          attempt(dispatch(comeBack(stack)));
        } else {
          cancelContactsSync();
          attempt(dispatch(followPhoneTimezone())); // after a journey an alarm may have waited for the ring that has come
          updateAlarmListWidget();
        }
      }),
    ];
    const leaveLine = dispatch(
      stayOnline({
        onSignedIn(isFirst) {
          if (isFirst) {
            stops.push(...dispatch(handleFirstSignIn(stack)));
            tellSignedIn();
          }
        },
        onSessionEnded: () => resetNavigation(stack, [{ name: 'InitialStartupScreen' }], 0),
        onUnsupportedVersion: () => attempt(demandUpdate(stack)),
      }),
    );
    return () => [leaveLine, ...stops].forEach((stop) => stop());
  };
