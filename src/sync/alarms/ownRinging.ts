import { I18n } from '../../core/I18n';
import { findOwnParticipant } from '../../model/alarm/participants';
import { computeRingerSettings } from '../../model/alarm/ringerSettings';
import { updateAlarm } from '../../model/alarm/updateAlarm';
import { updateAlarmParticipant } from '../../model/alarm/updateAlarmParticipant';
import type { Alarm } from '../../model/records/alarm';
import type { RingerSettings } from '../../model/records/ringer';
import { session } from '../../model/session';
import { findOwnRinging, type OwnRinging } from '../../model/writes/ownRinging';
import type { QueueAction } from '../../state/Action';
import { softUpdateLocalAlarm } from '../../state/actions/alarms';
import { softUpdateLocalParticipantAlarm } from '../../state/actions/participantAlarms';
import {
  addUpdateAlarmPreReminderSoftPendingAction,
  addUpdateAlarmRingerSettingsSoftPendingAction,
  addUpdateParticipantAlarmRingerSettingsSoftPendingAction,
  addUpdateParticipantPreReminderDurationSoftPendingAction,
} from '../../state/actions/pendingActions';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { send } from '../queue/outbox';
import { tellThatAlarmIsGone } from './snoozes/snooze';

// How an alarm rings for the signed-in user alone. The phone's ring follows from the store.

type Enqueue = (alarm: Alarm) => QueueAction;

const change =
  <Field extends keyof OwnRinging>(
    field: Field,
    byCreator: Enqueue,
    byParticipant: Enqueue,
    tellThatItFailed: () => void,
  ) =>
  (alarmId: string, value: OwnRinging[Field]): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    const participant = alarm && findOwnParticipant(alarm);
    if (alarm && alarm.creator === session.userId()) {
      dispatch(softUpdateLocalAlarm(updateAlarm(alarm, { [field]: value })));
      dispatch(send(byCreator(alarm)));
    } else if (alarm && participant) {
      dispatch(softUpdateLocalParticipantAlarm(updateAlarmParticipant(alarm, participant.id, { [field]: value })));
      dispatch(send(byParticipant(alarm)));
    } else {
      tellThatItFailed();
    }
  };

const setRingerSettings = change(
  'ringerSettings',
  addUpdateAlarmRingerSettingsSoftPendingAction,
  addUpdateParticipantAlarmRingerSettingsSoftPendingAction,
  () => tellThatAlarmIsGone(I18n.t('unableToUpdateAlarmRingerSettings'), 'updateAlarmRingerSettings'),
);

/** `changes`: what the user chose anew, on a page that may have been open for long. */
export const updateAlarmRingerSettings =
  (alarmId: string, changes: Partial<RingerSettings>): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    const before = alarm && findOwnRinging(alarm)?.ringerSettings;
    dispatch(setRingerSettings(alarmId, { ...computeRingerSettings(before), ...changes }));
  };

/** 0 takes the pre-reminder away. */
export const updateAlarmPreReminderDuration: (alarmId: string, duration: number) => AsyncAction = change(
  'preReminderDuration',
  addUpdateAlarmPreReminderSoftPendingAction,
  addUpdateParticipantPreReminderDurationSoftPendingAction,
  () => tellThatAlarmIsGone(I18n.t('updateParticipantPreReminderDuration'), 'updateAlarmPreReminderDuration'),
);
