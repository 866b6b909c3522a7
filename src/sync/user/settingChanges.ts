import * as AlarmManager from '../../device/AlarmManager';
import type { UserSettings } from '../../model/records/user';
import { pickChanges } from '../../model/writes/difference';
import type { QueueAction, SliceAction } from '../../state/Action';
import * as queue from '../../state/actions/pendingActions';
import * as store from '../../state/actions/userSettings';
import { mirrorSettings } from '../../state/mirrorSettings';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';

type Setting<Value> = {
  store: (value: Value) => SliceAction;
  /** The phone's own alarm screen goes by it, too. */
  preference?: (value: Value) => void;
  queue: (value: Value, before: Value) => QueueAction;
};

type SettingName =
  | 'ringParticipantAlarmsByDefault'
  | 'ringOnEarphoneOnly'
  | 'gestureToDismissAnAlarm'
  | 'specifyTimezoneForAlarm'
  | 'graduallyIncreaseVolume'
  | 'notificationSettings';

const settings: { [Name in SettingName]: Setting<UserSettings[Name]> } = {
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
  <Name extends SettingName>(name: Name, value: UserSettings[Name]): AsyncAction =>
  (dispatch, getState) => {
    const before = getState().userSettings[name];
    if (before === value) {
      return; // the queue takes the same switch twice for one that was turned back
    }
    const setting: Setting<UserSettings[Name]> = settings[name];
    mirrorSettings({ [name]: value }); // first: the rings that follow from the store read it
    dispatch(setting.store(value));
    setting.preference?.(value);
    dispatch(send(setting.queue(value, before)));
  };
