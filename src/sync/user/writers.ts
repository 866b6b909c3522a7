import { set, update } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { userSettingPath, type UserSettingField } from '../../model/paths';
import type { PendingActionOf } from '../../model/records/pendingAction';
import type { UserSettings } from '../../model/records/user';
import { getUserId } from '../line/currentUser';

/** The entry holds the setting under its own name. */
const write =
  <Name extends UserSettingField & keyof UserSettings>(name: Name) =>
  (entry: Pick<UserSettings, Name>) =>
  () =>
    set(databaseRef(userSettingPath(getUserId(), name)), entry[name]);

export const settingWriters = {
  updateRingParticipantAlarmsByDefaultSetting: write('ringParticipantAlarmsByDefault'),
  updateRingOnEarphoneOnly: write('ringOnEarphoneOnly'),
  updateGestureToDismissAnAlarm: write('gestureToDismissAnAlarm'),
  addUpdateSpecifyTimezoneForAlarm: write('specifyTimezoneForAlarm'),
  updateGraduallyIncreaseVolume: write('graduallyIncreaseVolume'),
  updateNotificationSettings:
    ({ notificationSettings }: PendingActionOf<'updateNotificationSettings'>) =>
    () =>
      update(databaseRef(userSettingPath(getUserId(), 'notificationSettings')), notificationSettings),
};
