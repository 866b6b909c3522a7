import { AlarmCreationModes, AlarmTypes } from '../../core/constants/alarm.ts';
import { getAlarmAcknowledgementStatusForOccurrenceForAlarm } from '../../model/alarm/acknowledgements.ts';
import { isAlarmDeleted, willParticipantAlarmRing } from '../../model/alarm/status.ts';
import { getAnswerWords, type AnswerWord } from '../../model/answers/standing.ts';
import { isNeverReminded } from '../../model/rings/rings.ts';
import { findRunningSnooze } from '../../model/rings/runningSnooze.ts';
import { session } from '../../model/session.ts';
import type { RootState } from '../../state/rootReducer.ts';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm.ts';
import { isOwnAlarm, type ListedAlarm } from '../../state/selectors/alarms/listedAlarm.ts';
import { momentSelector } from '../../state/selectors/alarms/moment.ts';

export type AnswerEntry = 'markAlarmDone' | 'skipAlarm' | 'confirmGroupAlarm' | 'declineGroupAlarm';

export type MenuEntryId =
  | AnswerEntry
  | 'snoozeAlarm'
  | 'editAlarm'
  | 'duplicateAlarm'
  | 'deleteAlarm'
  | 'addPreReminder'
  | 'setAlarmCategory'
  | 'saveToCalendar'
  | 'shareAlarm';

/** The key of the text under which a menu offers an answer. */
export const answerEntries: Record<AnswerWord, AnswerEntry> = {
  Done: 'markAlarmDone',
  Skip: 'skipAlarm',
  Confirm: 'confirmGroupAlarm',
  Decline: 'declineGroupAlarm',
};

/** An alarm in a list, and the occurrence that its row shows. */
export type ShownAlarm = { alarm: ListedAlarm; occurrence: number | undefined };

/** What stands in the menu of an alarm's row at this moment. */
export function getMenuEntries({ alarm, occurrence }: ShownAlarm, state: RootState): MenuEntryId[] {
  if (isAlarmDeleted(alarm)) {
    return [];
  }
  const isOwn = isOwnAlarm(alarm);
  const { type } = alarm;
  const moment = momentSelector(state);
  const { currentDate, hasExpired, nextRing } = getCurrentAlarm(alarm, moment);
  const isOn = isOwn
    ? alarm.status
    : willParticipantAlarmRing(alarm, state.userSettings.ringParticipantAlarmsByDefault);

  const isOpen =
    occurrence !== undefined &&
    !getAlarmAcknowledgementStatusForOccurrenceForAlarm(alarm, occurrence, moment.acknowledgements);
  const isWaiting = hasExpired && occurrence === currentDate;
  const canRingAgain = !isNeverReminded(alarm, session.userId()) && !findRunningSnooze(alarm);
  const hasPreReminder = nextRing && type !== (isOwn ? AlarmTypes.RECIPIENT : AlarmTypes.CASCADING);

  const entries: MenuEntryId[] = [
    ...(isOn && isOpen ? getAnswerWords(alarm).map((word) => answerEntries[word]) : []),
    ...(isOn && isWaiting && canRingAgain ? (['snoozeAlarm'] as const) : []),
    ...(isOwn ? (['editAlarm', 'duplicateAlarm', 'deleteAlarm'] as const) : []),
    ...(isOn && hasPreReminder ? (['addPreReminder'] as const) : []),
    'setAlarmCategory',
    'saveToCalendar',
    ...(isOwn && type === AlarmTypes.CASCADING ? (['shareAlarm'] as const) : []),
  ];
  if (alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM) {
    return entries;
  }
  const ofInstantAlarm: MenuEntryId[] = isOwn ? ['deleteAlarm'] : ['confirmGroupAlarm', 'snoozeAlarm'];
  return entries.filter((entry) => ofInstantAlarm.includes(entry));
}
