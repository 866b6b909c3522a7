import { unbindFirebaseEventHandlers } from '../cloud/FirebaseManager';
import { GlobalConfig } from '../core/GlobalConfig';
import { logError } from '../core/LogUtils';
import { session } from '../model/session';
import { getPhoneDay } from '../model/time/days';
import { whenPlanned } from '../device/rings/notificationClock';
import type { Stop } from '../platform/services';
import { setToday } from '../state/actions/appState';
import type { AsyncAction } from '../state/store';
import { doubtSignIn } from './account/signIn';
import { takeOver } from './account/takeOver';
import { takeOverFromAlarmScreen } from './answers/alarmScreen';
import { loadAlarmCategories } from './alarms/categories/alarmCategories';
import { syncAlarmsStatus, syncAlarmsStatusLocally } from './alarms/expiry';
import { loadAlarms } from './alarms/loading/follow';
import { removeLeftovers } from './alarms/loading/leftovers';
import { loadRecentlyDeletedAlarms } from './alarms/loading/recentlyDeleted';
import { followPhoneTimezone, updateTimezoneAndHandleTimezoneChangeIfNeeded } from './alarms/timezone';
import { followChatsAgain } from './chat/messages';
import { loadAlerts } from './notices/alerts';
import { loadChecklists } from './checklists/follow';
import { loadConnections } from './people/connections';
import { loadContacts } from './people/contacts';
import { loadGroups } from './people/groups';
import { isOnline } from './line/isOnline';
import { APP } from './line/listeners';
import { addMissingConnections } from './people/missingConnections';
import { loadPictures } from './people/personPicture';
import { loadUserInfo } from './user/userInfo';
import { loadUserSettings } from './user/userSettings';

/** Whose data the store follows, how the parts end that are more than listeners, and whether this phone rings by it. */
let followed: { uid: string; stops: Stop[]; areAlarmsSet: boolean } | undefined;

export const isAppDataLoaded = (): boolean => followed !== undefined && followed.uid === GlobalConfig.uid;

const report = (error: unknown) => logError(error, 'Unable to load the data of the user');

/** Who is missing is only known once all others are there. */
const loadPeople = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const run = followed;
  await Promise.all([dispatch(loadContacts()), dispatch(loadConnections())]);
  if (run && run === followed) {
    run.stops.push(dispatch(addMissingConnections()));
  }
};

/** Time has passed since the last run, and the phone may have travelled. */
export const handleExistingAlarmsLoaded = (): AsyncAction => (dispatch) => {
  void dispatch(syncAlarmsStatus(true));
  void dispatch(removeLeftovers());
  void dispatch(updateTimezoneAndHandleTimezoneChangeIfNeeded());
};

const getToday = () => getPhoneDay(session.now());

/** Perhaps the phone may ring only now, or knows only now that its clock is right. */
const takeOverOnceSet = (): AsyncAction => (dispatch) => {
  if (followed?.areAlarmsSet) {
    void dispatch(takeOver());
  }
};

/** Time has passed: the user comes back to the app, or looks at it when a day ends. */
export const handleReturn = (): AsyncAction => (dispatch, getState) => {
  dispatch(setToday(getToday()));
  dispatch(syncAlarmsStatusLocally());
  void dispatch(takeOverFromAlarmScreen());
  dispatch(takeOverOnceSet());
  dispatch(followPhoneTimezone()).catch(report);
  if (isAppDataLoaded() && isOnline(getState())) {
    void dispatch(syncAlarmsStatus(true));
  }
};

/** The clock is read again and again: a sleeping phone would not keep to a time that is far away. */
export const followDay = (): AsyncAction<Stop> => (dispatch, getState) => {
  dispatch(setToday(getToday()));
  const timer = setInterval(() => {
    if (getState().appState.today !== getToday()) {
      dispatch(handleReturn());
    }
  }, 5_000);
  return () => clearInterval(timer);
};

const waiting: (() => void)[] = [];

/** Settles once all alarms of the user have come from the backend, and this phone is set to ring for them. */
export async function whenAlarmsAreSet(): Promise<void> {
  if (!followed?.areAlarmsSet) {
    await new Promise<void>((resolve) => void waiting.push(resolve));
  }
}

const handleAllLoaded = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const run = followed;
  await whenPlanned();
  if (run && run === followed) {
    run.areAlarmsSet = true;
    waiting.splice(0).forEach((goOn) => goOn());
    void dispatch(takeOver());
  }
};

/**
 * From now on the store follows all that the backend holds for the signed-in user. Once is enough, but for the settings:
 * they are only read, and another client may change them. Called for each line.
 */
export const loadAppData = (): AsyncAction => (dispatch) => {
  if (!GlobalConfig.uid) {
    return;
  }
  dispatch(loadUserSettings()).catch(report);
  if (isAppDataLoaded()) {
    dispatch(takeOverOnceSet());
    return;
  }
  const stops: Stop[] = [];
  followed = { uid: GlobalConfig.uid, stops, areAlarmsSet: false };
  const handleLostUser = () => {
    dispatch(unloadAppData());
    void dispatch(doubtSignIn());
  };
  dispatch(loadUserInfo(handleLostUser)); // first: so its answer comes before what the same backend says of alarms
  const onFirstLoad = () => dispatch(handleExistingAlarmsLoaded());
  const onAllLoaded = () => void dispatch(handleAllLoaded());
  stops.push(
    dispatch(loadAlarms(onFirstLoad, onAllLoaded)),
    dispatch(loadChecklists()),
    dispatch(loadAlarmCategories()),
  );
  stops.push(dispatch(loadRecentlyDeletedAlarms()));
  dispatch(loadPeople()).catch(report);
  stops.push(dispatch(loadPictures()));
  dispatch(loadGroups());
  dispatch(loadAlerts());
  dispatch(followChatsAgain());
};

/** What the store holds stays. */
export const unloadAppData = (): AsyncAction => () => {
  followed?.stops.forEach((stop) => stop());
  followed = undefined;
  unbindFirebaseEventHandlers(APP);
  unbindFirebaseEventHandlers('Conversation');
};
