import type { UserSettingValues } from '../../core/userSettings';
import * as AlarmManager from '../../device/rings/AlarmManager';
import { pickChanges } from '../../model/records/compare';
import type { UserSettings } from '../../model/records/user';
import type { QueueAction, SliceAction } from '../../state/Action';
import * as queue from '../../state/actions/pendingActions';
import * as store from '../../state/actions/userSettings';
import { mirrorSettings } from '../../state/mirrorSettings';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';
import { countChoice } from './countChoice';

/** Muting goes no further than this phone, and the time format follows the phone's. */
export type ChosenSetting = Exclude<keyof UserSettingValues, 'muteAlarms' | 'timeFormat'>;

type Way<Value> = {
  store: (value: Value) => SliceAction;
  /** The phone's own alarm screen goes by it, too. */
  preference?: (value: Value) => void;
  queue: (value: Value, before: Value) => QueueAction;
};

/** Older settings have changes of their own, which may wait in a queue since before an update of the app. */
const ownWays: { [Name in ChosenSetting]?: Way<UserSettings[Name]> } = {
  ringParticipantAlarmsByDefault: {
    store: store.setRingParticipantAlarmsByDefault,
    queue: queue.addUpdateRingParticipantAlarmsByDefaultSettingSoftPendingAction,
  },
  ringOnEarphoneOnly: {
    store: store.setRingOnEarphoneOnly,
    preference: AlarmManager.updateRingOnEarphoneOnlyPreferences,
    queue: queue.addUpdateRingOnEarphoneOnlySoftPendingAction,
  },
  gestureToDismissAnAlarm: {
    store: store.setGestureToDismissAnAlarm,
    preference: AlarmManager.updateGestureToDismissAnAlarmPreferences,
    queue: queue.addUpdateGestureToDimissAnAlarmSoftPendingAction,
  },
  specifyTimezoneForAlarm: {
    store: store.setSpecifyTimezoneForAlarm,
    queue: queue.addUpdateSpecifyTimezoneForAlarmSoftPendingAction,
  },
  graduallyIncreaseVolume: {
    store: store.setGraduallyIncreaseVolume,
    preference: AlarmManager.updateGraduallyIncreaseVolumePreferences,
    queue: queue.addUpdateGraduallyIncreaseVolumeSoftPendingAction,
  },
  notificationSettings: {
    store: store.setNotificationSettingsUserSettings,
    queue: (value, before) => queue.addUpdateNotificationSettingsSoftPendingAction(pickChanges(before, value)),
  },
};

/** Changes a setting that goes with the user from phone to phone. */
export const changeSetting =
  <Name extends ChosenSetting>(name: Name, value: UserSettings[Name]): AsyncAction =>
  (dispatch, getState) => {
    countChoice(name, value);
    const before = getState().userSettings[name];
    if (before === value) {
      return; // the queue takes the same switch twice for one that was turned back
    }
    const changed = { [name]: value };
    const own: Way<UserSettings[Name]> | undefined = ownWays[name];
    mirrorSettings(changed); // first: the rings that follow from the store read it
    dispatch(own?.store(value) ?? store.setUserSettings(changed));
    own?.preference?.(value);
    dispatch(send(own?.queue(value, before) ?? queue.addUpdateSettingsSoftPendingAction(changed)));
  };
