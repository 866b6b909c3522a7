import { get, set } from 'firebase/database';
import { databaseRef } from '../cloud/database';
import { GESTURES_TO_DISMISS_AN_ALARM } from '../core/constants/alarm';
import { COLOR_SCHEMES, TimeFormats } from '../core/constants/options';
import { GlobalConfig } from '../core/GlobalConfig';
import { hasForm, isNumber, isOneOf, isOptional, isRecord, isText, isYesNo, type Guard } from '../core/guards';
import { phone } from '../core/phone';
import { userSettingPath, userSettingsPath } from '../model/paths';
import type { AlarmRingtone } from '../model/records/ringer';
import type { NotificationSettings, UserSettings } from '../model/records/user';
import { setUserSettings } from '../state/actions/userSettings';
import type { AsyncAction } from '../state/store';
import { getUserId } from './currentUser';
import { setAndroidNativePreferences } from './nativePreferences';

type OfThisPhone =
  | 'additionalSetupInstructions'
  | 'removedSystemMessages'
  | 'hiddenSystemMessages'
  | 'colorScheme'
  | 'categorizedAlarmView';
type SyncedSettings = Omit<UserSettings, OfThisPhone>;

const hasRingtoneFields = hasForm({ label: isText, value: isText, type: isText, duration: isOptional(isNumber) });
const isRingtone = (value: unknown): value is AlarmRingtone =>
  hasRingtoneFields(value) && (value.type === 'inbuilt' || value.type === 'music');

const isNotificationSettings = (value: unknown): value is NotificationSettings =>
  isRecord(value) && Object.values(value).every(isYesNo);

const guards: { [Name in keyof SyncedSettings]: Guard<SyncedSettings[Name]> } = {
  alarmRingtone: isRingtone,
  vibrate: isYesNo,
  volume: isNumber,
  ringtoneDuration: isNumber,
  ringOnVibrate: isYesNo,
  autoSnooze: isYesNo,
  autoSnoozeDuration: isNumber,
  autoSnoozeCount: isNumber,
  announceAlarmName: isYesNo,
  criticalAlerts: isYesNo,
  criticalAlertsVolume: isNumber,
  timeFormat: isOneOf(TimeFormats),
  ringParticipantAlarmsByDefault: isYesNo,
  ringOnEarphoneOnly: isYesNo,
  gestureToDismissAnAlarm: isOneOf(GESTURES_TO_DISMISS_AN_ALARM),
  specifyTimezoneForAlarm: isYesNo,
  graduallyIncreaseVolume: isYesNo,
  notificationSettings: isNotificationSettings,
  webColorScheme: isOneOf(COLOR_SCHEMES),
  muteAlarms: isYesNo,
};

/** Leaves out what no setting can be, so that one wrong value does not cost all others. */
function readSettings(stored: object): Partial<SyncedSettings> {
  const guardOf = new Map<string, Guard<unknown>>(Object.entries(guards));
  return Object.fromEntries(Object.entries(stored).filter(([name, value]) => guardOf.get(name)?.(value)));
}

/** Older releases stored only the value of a ringtone. iPhones cannot play the phone's own music as an alarm. */
function chooseRingtone(stored: unknown): AlarmRingtone {
  const { ringtones, defaultAlarmRingtone } = GlobalConfig;
  if (isRingtone(stored)) {
    return phone.os === 'ios' && stored.type === 'music' ? defaultAlarmRingtone : stored;
  }
  return ringtones.findLast(({ value }) => value === stored) ?? defaultAlarmRingtone;
}

/** Brings the user's settings into the store, the configuration and the phone's alarm clock. */
export const loadUserSettings = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const uid = getUserId();
  const stored: unknown = (await get(databaseRef(userSettingsPath(uid)))).val();
  if (GlobalConfig.uid !== uid) {
    return;
  }
  const { updatedDefaultUserSettings, defaultNotificationSettings } = GlobalConfig;
  if (!isRecord(stored)) {
    dispatch(setUserSettings(updatedDefaultUserSettings));
    return;
  }
  const storedRingtone: unknown = Reflect.get(stored, 'alarmRingtone');
  const alarmRingtone = chooseRingtone(storedRingtone);
  if (alarmRingtone !== storedRingtone) {
    set(databaseRef(userSettingPath(uid, 'alarmRingtone')), alarmRingtone).catch(() => {});
  }
  const settings = { notificationSettings: defaultNotificationSettings, ...readSettings(stored), alarmRingtone };
  dispatch(setUserSettings({ ...updatedDefaultUserSettings, ...settings }));
  Object.assign(GlobalConfig, settings);
  if (phone.os === 'android') {
    setAndroidNativePreferences(settings);
  }
};
