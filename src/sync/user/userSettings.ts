import { get, set } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { GlobalConfig } from '../../core/GlobalConfig';
import { isRecord, readParts } from '../../core/guards';
import { phone } from '../../core/phone';
import { userSettings } from '../../core/userSettings';
import { updateTimeFormatPreferences } from '../../device/rings/AlarmManager';
import { readRingtone, ringerSettingsForm } from '../../model/checks/ringer';
import { userSettingPath, userSettingsPath } from '../../model/paths';
import { isSameWhenStored } from '../../model/records/compare';
import { omit } from '../../model/records/omit';
import type { AlarmRingtone } from '../../model/records/ringer';
import type { TimeFormat, UserSettings } from '../../model/records/user';
import { setTimeFormat, setUserSettings } from '../../state/actions/userSettings';
import { mirrorSettings } from '../../state/mirrorSettings';
import { initialState, type RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { subjectsOf } from '../queue/order';
import { handlePendingActions } from '../queue/outbox';
import { countChoice } from './countChoice';
import { setAndroidNativePreferences } from './nativePreferences';

const OF_THIS_PHONE = [
  'additionalSetupInstructions',
  'removedSystemMessages',
  'hiddenSystemMessages',
  'colorScheme',
  'categorizedAlarmView',
] as const satisfies (keyof UserSettings)[];
type SyncedSettings = Omit<UserSettings, (typeof OF_THIS_PHONE)[number]>;

const readSettings = readParts<SyncedSettings>({ ...ringerSettingsForm, ...userSettings });

/** Older releases stored only the value of a ringtone. iPhones cannot play the phone's own music as an alarm. */
function chooseRingtone(stored: unknown): AlarmRingtone {
  const { ringtones, defaultAlarmRingtone } = GlobalConfig;
  const known = readRingtone(stored);
  if (known) {
    return phone.os === 'ios' && known.type === 'music' ? defaultAlarmRingtone : known;
  }
  return ringtones.findLast(({ value }) => value === stored) ?? defaultAlarmRingtone;
}

/** A change of a setting says nothing of any alarm, category or list. */
const isSettingWaiting = ({ pendingActions }: RootState): boolean =>
  pendingActions.softPendingActions.some((entry) => !subjectsOf(entry).some(Boolean));

/** Brings the user's settings into the store, the configuration and the phone's alarm clock. */
export const loadUserSettings = (): AsyncAction<Promise<void>> => async (dispatch, getState) => {
  const uid = getUserId();
  const before = getState().userSettings;
  const isWaiting = isSettingWaiting(getState());
  const stored: unknown = (await get(databaseRef(userSettingsPath(uid)))).val();
  if (GlobalConfig.uid !== uid) {
    return;
  }
  if (isWaiting || getState().userSettings !== before) {
    // The user has changed something here: what was read may be older. With each new line it is read anew.
    await dispatch(handlePendingActions());
    return isSettingWaiting(getState()) ? undefined : dispatch(loadUserSettings());
  }
  const { updatedDefaultUserSettings } = GlobalConfig;
  if (!isRecord(stored)) {
    dispatch(setUserSettings(updatedDefaultUserSettings));
    return;
  }
  const alarmRingtone = chooseRingtone(stored.alarmRingtone);
  if (!isSameWhenStored(alarmRingtone, stored.alarmRingtone)) {
    set(databaseRef(userSettingPath(uid, 'alarmRingtone')), alarmRingtone).catch(() => {});
  }
  const settings = { ...readSettings(stored), alarmRingtone };
  dispatch(setUserSettings({ ...updatedDefaultUserSettings, ...settings }));
  mirrorSettings(settings);
  if (phone.os === 'android') {
    setAndroidNativePreferences(settings);
  }
};

/** What one user chose must not keep the next one's alarms silent: all is as on a new phone, until it is loaded. */
export const resetUserSettings = (): AsyncAction => (dispatch) => {
  const settings: SyncedSettings = omit(initialState.userSettings, OF_THIS_PHONE);
  mirrorSettings(settings);
  dispatch(setUserSettings(settings));
  setAndroidNativePreferences(settings);
};

/** Times are shown as the phone shows them, on its alarm screen, too. */
export const updateTimeFormatUserSetting =
  (timeFormat: TimeFormat): AsyncAction =>
  (dispatch) => {
    GlobalConfig.timeFormat = timeFormat;
    dispatch(setTimeFormat(timeFormat));
    set(databaseRef(userSettingPath(getUserId(), 'timeFormat')), timeFormat).catch(() => {});
    countChoice('timeFormat', timeFormat);
    updateTimeFormatPreferences(timeFormat);
  };
