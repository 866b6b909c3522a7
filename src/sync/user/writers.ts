import { set, update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { userSettingPath, userSettingsPath, type UserSettingField } from '../../model/paths';
import type { UserSettings } from '../../model/records/user';
import { getUserId } from '../line/currentUser';
import type { Writers } from '../queue/writer';

/** The entry holds the setting under its own name. */
const write =
  <Name extends UserSettingField & keyof UserSettings>(name: Name) =>
  (entry: Pick<UserSettings, Name>) =>
  () =>
    set(databaseRef(userSettingPath(getUserId(), name)), entry[name]);

type SettingChange =
  | 'updateGlobalAlarmRingerSetings'
  | 'updateRingParticipantAlarmsByDefaultSetting'
  | 'updateRingOnEarphoneOnly'
  | 'updateGestureToDismissAnAlarm'
  | 'addUpdateSpecifyTimezoneForAlarm'
  | 'updateGraduallyIncreaseVolume'
  | 'updateNotificationSettings'
  | 'updateSettings';

export const settingWriters: Writers<SettingChange> = {
  updateGlobalAlarmRingerSetings:
    ({ ringerSettings }) =>
    () =>
      update(databaseRef(userSettingsPath(getUserId())), ringerSettings),
  updateRingParticipantAlarmsByDefaultSetting: write('ringParticipantAlarmsByDefault'),
  updateRingOnEarphoneOnly: write('ringOnEarphoneOnly'),
  updateGestureToDismissAnAlarm: write('gestureToDismissAnAlarm'),
  addUpdateSpecifyTimezoneForAlarm: write('specifyTimezoneForAlarm'),
  updateGraduallyIncreaseVolume: write('graduallyIncreaseVolume'),
  updateNotificationSettings:
    ({ notificationSettings }) =>
    () =>
      update(databaseRef(userSettingPath(getUserId(), 'notificationSettings')), notificationSettings),
  updateSettings:
    ({ settings }) =>
    () =>
      update(databaseRef(userSettingsPath(getUserId())), settings),
};
