import { isRecord } from '../../core/guards.ts';
import { lookBack } from '../../model/checklist/before.ts';
import { createChecklist } from '../../model/checklist/storedForm.ts';
import type {
  HardPendingAction,
  PendingAction,
  PendingActionOf,
  PendingActions,
  SoftPendingAction,
} from '../../model/records/pendingAction.ts';
import type { QueueAction } from '../Action.ts';
import { ActionTypes } from '../ActionTypes.ts';
import { createReducer } from './createReducer.ts';
import {
  append,
  cancelPair,
  changeAnswer,
  changeNotificationSettings,
  changeRingerSettings,
  changeSettings,
  changeTimezone,
  deleteCategory,
  editChecklist,
  forgetAlarm,
  keepFirstForAlarm,
  keepLatest,
  keepLatestForAlarm,
  queueEdit,
  removeChecklist,
  startSnooze,
  stopSnooze,
  updateCategory,
} from './queueRules.ts';
import { removeAll, withChanges } from './records.ts';

const initialState: PendingActions = { pendingActions: [], softPendingActions: [] };

const missingEntry = 'Trying to remove a non-existent pending action ';

/** How an entry joins its queue. */
type Join<Queued, Entry> = (queue: Queued[], entry: Entry) => Queued[];

const isSent = (entry: PendingAction): boolean => entry.isSent === true;

/** The rules see only what has not left the phone yet; the new entry goes behind what has. */
const behindSent = <Entry extends PendingAction>(queue: Entry[], join: (unsent: Entry[]) => Entry[]): Entry[] => [
  ...queue.filter(isSent),
  ...join(queue.filter((entry) => !isSent(entry))),
];

const markAsSent = <Entry extends PendingAction>(queue: Entry[], id: string): Entry[] =>
  queue.map((entry) => (entry.id === id ? { ...entry, isSent: true as const } : entry));

const hard = <Entry extends HardPendingAction>(
  state: PendingActions,
  join: Join<HardPendingAction, Entry>,
  entry: Entry,
) => withChanges(state, { pendingActions: behindSent(state.pendingActions, (queue) => join(queue, entry)) });

/** Nothing here writes the notes, which may be long: with an answer for each day they would fill the phone. */
const withoutNotes = <Entry extends SoftPendingAction>(entry: Entry): Entry =>
  'alarm' in entry ? { ...entry, alarm: { ...entry.alarm, notes: '' } } : entry;

const soft = <Entry extends SoftPendingAction>(
  state: PendingActions,
  join: Join<SoftPendingAction, Entry>,
  entry: Entry,
) =>
  withChanges(state, {
    softPendingActions: behindSent(state.softPendingActions, (queue) => join(queue, withoutNotes(entry))),
  });

/** Changes on their way to the backend: alarms and checklists in the hard queue, all else in the soft one. */
export const pendingActions = createReducer<PendingActions, QueueAction['type']>(initialState, {
  [ActionTypes.REMOVE_PENDING_ACTION]: (state, { payload: { id } }) =>
    withChanges(state, { pendingActions: removeAll(state.pendingActions, [id], missingEntry + id) }),
  [ActionTypes.REMOVE_SOFT_PENDING_ACTION]: (state, { payload: { id } }) =>
    withChanges(state, { softPendingActions: removeAll(state.softPendingActions, [id], missingEntry + id) }),

  [ActionTypes.MARK_PENDING_ACTION_AS_SENT]: (state, { payload: { id } }) => ({
    pendingActions: markAsSent(state.pendingActions, id),
    softPendingActions: markAsSent(state.softPendingActions, id),
  }),

  [ActionTypes.SET_PENDING_ACTIONS]: (state, { payload }) => withChanges(state, payload),

  [ActionTypes.ADD_DELETE_ALARM_PENDING_ACTION]: (state, { payload }) => ({
    pendingActions: behindSent(state.pendingActions, (queue) =>
      append(forgetAlarm(queue, payload.alarm.id), { name: 'deleteAlarm', ...payload }),
    ),
    softPendingActions: behindSent(state.softPendingActions, (queue) => forgetAlarm(queue, payload.alarm.id)),
  }),
  [ActionTypes.ADD_ADD_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, append, { name: 'addAlarm', ...payload }),
  [ActionTypes.ADD_EDIT_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, (queue, edit: PendingActionOf<'editAlarm'>) => queueEdit(queue, edit, state.softPendingActions), {
      name: 'editAlarm',
      ...payload,
    }),
  [ActionTypes.ADD_ENABLE_DISABLE_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, keepLatestForAlarm, { name: 'enableDisableAlarm', ...payload }),
  [ActionTypes.ADD_RESTORE_ALARM_PENDING_ACTION]: (state, { payload }) =>
    hard(state, keepLatestForAlarm, { name: 'restoreAlarm', ...payload }),
  [ActionTypes.ADD_CHANGE_TIMEZONE_PENDING_ACTION]: (state, { payload }) =>
    hard(state, changeTimezone, { name: 'changeTimezone', ...payload }),
  [ActionTypes.ADD_TELL_OTHERS_PENDING_ACTION]: (state, { payload }) =>
    hard(state, append, { name: 'tellOthers', ...payload }),
  [ActionTypes.ADD_ADD_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    hard(state, append, { name: 'addChecklist', ...payload }),
  [ActionTypes.ADD_EDIT_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    withChanges(state, { pendingActions: behindSent(state.pendingActions, (queue) => editChecklist(queue, payload)) }),
  [ActionTypes.ADD_REMOVE_CHECKLIST_PENDING_ACTION]: (state, { payload }) =>
    hard(state, removeChecklist, { name: 'removeChecklist', ...payload }),

  [ActionTypes.ADD_START_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, startSnooze, { name: 'startSnoozeForCreator', ...payload }),
  [ActionTypes.ADD_STOP_SNOOZE_FOR_CREATOR_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, stopSnooze, { name: 'stopSnoozeForCreator', ...payload }),
  [ActionTypes.ADD_START_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, startSnooze, { name: 'startSnoozeForParticipant', ...payload }),
  [ActionTypes.ADD_STOP_SNOOZE_FOR_PARTICIPANT_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, stopSnooze, { name: 'stopSnoozeForParticipant', ...payload }),

  [ActionTypes.ADD_OCCURRENCE_ANSWER_SOFT_PENDING_ACTION]: (state, { payload }) => soft(state, append, payload),
  [ActionTypes.ADD_MARK_ALARM_AS_DELIVERED_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatestForAlarm, { name: 'markAlarmAsDelivered', ...payload }),
  [ActionTypes.ADD_MARK_ALARM_AS_SEEN_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatestForAlarm, { name: 'markAlarmAsSeen', ...payload }),
  [ActionTypes.ADD_SET_PARTICIPANT_ALARM_RESPONSE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeAnswer, { name: 'setParticipantAlarmResponse', ...payload }),
  [ActionTypes.ADD_SET_RECIPIENT_ALARM_RESPONSE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeAnswer, { name: 'setRecipientAlarmResponse', ...payload }),

  [ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepFirstForAlarm, { name: 'updateParticipantAlarmRingerSettings', ...payload }),
  [ActionTypes.ADD_UPDATE_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepFirstForAlarm, { name: 'updateAlarmRingerSettings', ...payload }),
  [ActionTypes.ADD_UPDATE_ALARM_PRE_REMINDER_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepFirstForAlarm, { name: 'updateAlarmPreReminderDuration', ...payload }),
  [ActionTypes.ADD_UPDATE_PARTICIPANT_ALARM_PRE_REMINDER_DURATION_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepFirstForAlarm, { name: 'updateParticipantAlarmPreReminderDuration', ...payload }),

  [ActionTypes.ADD_UPDATE_GLOBAL_ALARM_RINGER_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeRingerSettings, { name: 'updateGlobalAlarmRingerSetings', ...payload }),
  [ActionTypes.ADD_UPDATE_RING_ON_EARPHONE_ONLY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest, { name: 'updateRingOnEarphoneOnly', ...payload }),
  [ActionTypes.ADD_UPDATE_GESTURE_TO_DISMISS_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, keepLatest, { name: 'updateGestureToDismissAnAlarm', ...payload }),
  [ActionTypes.ADD_UPDATE_NOTIFICATION_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeNotificationSettings, { name: 'updateNotificationSettings', ...payload }),
  [ActionTypes.ADD_UPDATE_RING_PARTICIPANT_ALARMS_BY_DEFAULT_SETTING_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, cancelPair, { name: 'updateRingParticipantAlarmsByDefaultSetting', ...payload }),
  [ActionTypes.ADD_UPDATE_SPECIFY_TIMEZONE_FOR_ALARM_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, cancelPair, { name: 'addUpdateSpecifyTimezoneForAlarm', ...payload }),
  [ActionTypes.ADD_UPDATE_GRADUALLY_INCREASE_VOLUME_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, cancelPair, { name: 'updateGraduallyIncreaseVolume', ...payload }),
  [ActionTypes.ADD_UPDATE_SETTINGS_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, changeSettings, { name: 'updateSettings', ...payload }),

  [ActionTypes.ADD_CREATE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append, { name: 'createAlarmCategory', ...payload }),
  [ActionTypes.ADD_UPDATE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, updateCategory, { name: 'updateAlarmCategory', ...payload }),
  [ActionTypes.ADD_DELETE_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, deleteCategory, { name: 'deleteAlarmCategory', ...payload }),
  [ActionTypes.ADD_ADD_ALARM_TO_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append, { name: 'addAlarmToAlarmCategory', ...payload }),
  [ActionTypes.ADD_REMOVE_ALARM_FROM_ALARM_CATEGORY_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append, { name: 'removeAlarmFromAlarmCategory', ...payload }),

  [ActionTypes.ADD_ADD_MESSAGE_SOFT_PENDING_ACTION]: (state, { payload }) =>
    soft(state, append, { name: 'addMessage', ...payload }),
});

/**
 * A flight noted by an older release names no alarms: they are the phone's to move when the app starts. Its edit of a
 * checklist holds the list, which the store has, too.
 */
export function repairRestoredQueues(restored: PendingActions): PendingActions {
  const repair = (entry: HardPendingAction): HardPendingAction[] => {
    if (entry.name === 'editChecklist' && 'checklist' in entry) {
      const { name, id, time, key, isSent } = entry;
      const checklist = createChecklist(entry.checklist);
      const previous = 'prevChecklist' in entry && createChecklist(entry.prevChecklist);
      const before = checklist && previous && { before: lookBack(previous, checklist) };
      return checklist
        ? [{ name, id, time, key, ...(isSent && { isSent }), checklistId: checklist.id, ...before }]
        : [];
    }
    return entry.name !== 'changeTimezone' || isRecord(entry.zonesBefore) ? [entry] : [];
  };
  return { ...restored, pendingActions: restored.pendingActions.flatMap(repair) };
}
