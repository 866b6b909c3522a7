import type { HardPendingAction, PendingActions, SoftPendingAction } from '../../model/records/pendingAction.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import {
  append,
  cancelPair,
  changeAnswer,
  deleteCategory,
  editAlarm,
  editChecklist,
  forgetAlarm,
  keepLatest,
  keepLatestForAlarm,
  removeChecklist,
  startSnooze,
  stopSnooze,
  updateCategory,
} from './queueRules.ts';
import { removeAll, withChanges } from './records.ts';

const initialState: PendingActions = { pendingActions: [], softPendingActions: [] };

const missingEntry = 'Trying to remove a non-existent pending action ';

const hard = (state: PendingActions, pendingActions: HardPendingAction[]) => withChanges(state, { pendingActions });
const soft = (state: PendingActions, softPendingActions: SoftPendingAction[]) =>
  withChanges(state, { softPendingActions });

/** Writes that wait for the connection: alarms and checklists in the hard queue, all else in the soft one. */
export const pendingActions = createReducer(initialState, {
  [ActionTypes.REMOVE_PENDING_ACTION]: (state, { payload: { id } }) =>
    hard(state, removeAll(state.pendingActions, [id], missingEntry + id)),
  [ActionTypes.REMOVE_SOFT_PENDING_ACTION]: (state, { payload: { id } }) =>
    soft(state, removeAll(state.softPendingActions, [id], missingEntry + id)),

  [ActionTypes.ADD_DELETE_ALARM_PENDING_ACTION]: (state, { payload }) => ({
    pendingActions: append(forgetAlarm(state.pendingActions, payload.alarm.id), { name: 'deleteAlarm', ...payload }),
    softPendingActions: forgetAlarm(state.softPendingActions, payload.alarm.id),
  }),
  [ActionTypes.ADD_ADD_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, append(state.pendingActions, { name: 'addAlarm', ...payload })),
  [ActionTypes.ADD_EDIT_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, editAlarm(state.pendingActions, { name: 'editAlarm', ...payload })),
  [ActionTypes.ADD_ENABLE_DISABLE_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, keepLatestForAlarm(state.pendingActions, { name: 'enableDisableAlarm', ...payload })),
  [ActionTypes.ADD_ADD_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    hard(state, append(state.pendingActions, { name: 'addChecklist', ...payload })),
  [ActionTypes.ADD_EDIT_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    hard(state, editChecklist(state.pendingActions, { name: 'editChecklist', ...payload })),
  [ActionTypes.ADD_REMOVE_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    hard(state, removeChecklist(state.pendingActions, { name: 'removeChecklist', ...payload })),

  [ActionTypes.ADD_START_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION]: (state, { payload }) => {
    const start = { name: 'startSnoozeForCreator', ...payload } as const;
    return soft(state, startSnooze(state.softPendingActions, start, 'stopSnoozeForCreator'));
  },
  [ActionTypes.ADD_STOP_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION]: (state, { payload }) => {
    const stop = { name: 'stopSnoozeForCreator', ...payload } as const;
    return soft(state, stopSnooze(state.softPendingActions, stop, 'startSnoozeForCreator'));
  },
  [ActionTypes.ADD_START_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION]: (state, { payload }) => {
    const start = { name: 'startSnoozeForParticipant', ...payload } as const;
    return soft(state, startSnooze(state.softPendingActions, start, 'stopSnoozeForParticipant'));
  },
  [ActionTypes.ADD_STOP_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION]: (state, { payload }) => {
    const stop = { name: 'stopSnoozeForParticipant', ...payload } as const;
    return soft(state, stopSnooze(state.softPendingActions, stop, 'startSnoozeForParticipant'));
  },

  [ActionTypes.ADD_MARK_PERSONAL_ALARM_DONE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'markPersonalAlarmDone', ...payload })),
  [ActionTypes.ADD_SKIP_PERSONAL_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'skipPersonalAlarm', ...payload })),
  [ActionTypes.ADD_SKIP_PERSONAL_PARTICIPANT_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'skipPersonalParticipantAlarm', ...payload })),
  [ActionTypes.ADD_SKIP_RECIPIENT_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'skipRecipientAlarm', ...payload })),
  [ActionTypes.ADD_SKIP_RECIPIENT_CREATOR_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'skipRecipientCreatorAlarm', ...payload })),
  [ActionTypes.ADD_MARK_RECIPIENT_ALARM_DONE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'markRecipientAlarmDone', ...payload })),
  [ActionTypes.ADD_SET_PAST_ALARM_OCCURRENCE_RESPONSE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'setPastAlarmOccurrenceResponse', ...payload })),
  [ActionTypes.ADD_MARK_PARTICIPANT_RESPONSE_FOR_GROUP_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'markParticipantResponseForGroupAlarm', ...payload })),
  [ActionTypes.ADD_MARK_CREATOR_RESPONSE_FOR_GROUP_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'markCreatorResponseForGroupAlarm', ...payload })),
  [ActionTypes.ADD_SET_PARTICIPANT_ALARM_RESPONSE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeAnswer(state.softPendingActions, { name: 'setParticipantAlarmResponse', ...payload })),
  [ActionTypes.ADD_SET_RECIPIENT_ALARM_RESPONSE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeAnswer(state.softPendingActions, { name: 'setRecipientAlarmResponse', ...payload })),

  [ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(
      state,
      keepLatestForAlarm(state.softPendingActions, { name: 'updateParticipantAlarmRingerSettings', ...payload }),
    ),
  [ActionTypes.ADD_UPDATE_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatestForAlarm(state.softPendingActions, { name: 'updateAlarmRingerSettings', ...payload })),
  [ActionTypes.ADD_UPDATE_ALARM_PRE_REMINDER_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatestForAlarm(state.softPendingActions, { name: 'updateAlarmPreReminderDuration', ...payload })),
  [ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_PRE_REMINDER_DURATION_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(
      state,
      keepLatestForAlarm(state.softPendingActions, { name: 'updateParticipantAlarmPreReminderDuration', ...payload }),
    ),

  [ActionTypes.ADD_UPDATE_GLOBAL_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest(state.softPendingActions, { name: 'updateGlobalAlarmRingerSetings', ...payload })),
  [ActionTypes.ADD_UPDATE_RING_ON_EARPHONE_ONLY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest(state.softPendingActions, { name: 'updateRingOnEarphoneOnly', ...payload })),
  [ActionTypes.ADD_UPDATE_GESTURE_TO_DISMISS_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest(state.softPendingActions, { name: 'updateGestureToDismissAnAlarm', ...payload })),
  [ActionTypes.ADD_UPDATE_NOTIFICATION_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest(state.softPendingActions, { name: 'updateNotificationSettings', ...payload })),
  [ActionTypes.ADD_UPDATE_RING_PARTICIPANT_ALARMS_BY_DEFAULT_SETTING_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(
      state,
      cancelPair(state.softPendingActions, { name: 'updateRingParticipantAlarmsByDefaultSetting', ...payload }),
    ),
  [ActionTypes.ADD_UPDATE_SPECIFY_TIMEZONE_FOR_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, cancelPair(state.softPendingActions, { name: 'addUpdateSpecifyTimezoneForAlarm', ...payload })),
  [ActionTypes.ADD_UPDATE_GRADUALLY_INCREASE_VOLUME_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, cancelPair(state.softPendingActions, { name: 'updateGraduallyIncreaseVolume', ...payload })),

  [ActionTypes.ADD_CREATE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'createAlarmCategory', ...payload })),
  [ActionTypes.ADD_UPDATE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, updateCategory(state.softPendingActions, { name: 'updateAlarmCategory', ...payload })),
  [ActionTypes.ADD_DELETE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, deleteCategory(state.softPendingActions, { name: 'deleteAlarmCategory', ...payload })),
  [ActionTypes.ADD_ADD_ALARM_TO_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'addAlarmToAlarmCategory', ...payload })),
  [ActionTypes.ADD_REMOVE_ALARM_FROM_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append(state.softPendingActions, { name: 'removeAlarmFromAlarmCategory', ...payload })),
});
