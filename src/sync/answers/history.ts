import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { I18n } from '../../core/I18n';
import type { HistoryWindow } from '../../model/alarm/history';
import type { Alarm } from '../../model/records/alarm';
import type { OccurrenceResponse } from '../../model/records/alarmActions';
import { session } from '../../model/session';
import { updateLocalAlarm } from '../../state/actions/alarms';
import { addEditAlarmPendingAction } from '../../state/actions/pendingActions';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { reportMissingAlarm } from '../alarms/report';
import { send } from '../queue/outbox';
import { keepAnswer } from './answerOccurrence';

/** How many occurrences the backend finds. */
export async function countPreviousOccurrences(alarmId: string, { start, end }: HistoryWindow): Promise<number> {
  const request = { alarmId, startTime: start, endTime: end };
  const { alarmOccurrences } = await addHttpsCloudTask('getPreviousOccurrencesOfAlarmBetweenTime', request);
  const occurrences: unknown = JSON.parse(alarmOccurrences ?? '[]');
  return Array.isArray(occurrences) ? occurrences.length : 0;
}

export const setPastAlarmOccurrenceResponse = (
  alarm: Alarm,
  occurrenceTime: number,
  timestamp: number,
  response: OccurrenceResponse,
): AsyncAction => keepAnswer({ name: 'setPastAlarmOccurrenceResponse', alarm, occurrenceTime, timestamp, response });

/**
 * The history of an own alarm begins anew. What was answered still counts, a snooze goes on, and what the user was told
 * of a followed alarm is still to be dealt with.
 */
export const deleteAlarmHistory =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findOwnAlarm(getState(), alarmId);
    if (!alarm) {
      showTransientAlert({ message: I18n.t('alarmDoesntExist') });
      reportMissingAlarm('deleteAlarmHistory');
      return;
    }
    const changed = { ...alarm, historyStartDate: session.now() };
    dispatch(updateLocalAlarm(changed));
    dispatch(send(addEditAlarmPendingAction(changed, alarm, false)));
  };
