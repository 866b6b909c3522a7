import { AlarmTypes, GROUP_ALARM_YES, PERSONAL_ALARM_DONE, RECIPIENT_ALARM_DONE } from '../../core/constants/alarm.ts';
import { getPeople } from '../alarm/participants.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { previousAndNext } from '../rings/occurrences.ts';
import type { AlarmUpdates, Change, DatabaseUpdate } from './databaseUpdate.ts';
import { createIndexUpdates } from './participantPlaces.ts';
import { createFirebaseObjectForPastOccurrenceResponse } from './participants.ts';

/** A new alarm may repeat since this morning: what passed before it was made must not count as missed. */
function answerPastOccurrence(alarm: Alarm, { time, key }: Change): DatabaseUpdate {
  const { type, creator, recipient, repeatType, historyStartDate } = alarm;
  const occurrence = repeatType && historyStartDate && previousAndNext(alarm, historyStartDate).prevDate;
  if (!occurrence) {
    return {};
  }
  const answer = (userId: string, response: 'Done' | 'Confirm') =>
    createFirebaseObjectForPastOccurrenceResponse(alarm, occurrence, time, response, userId, key);
  switch (type) {
    case AlarmTypes.CASCADING:
      return answer(creator, PERSONAL_ALARM_DONE);
    case AlarmTypes.SIMULTANEOUS:
      return Object.assign(
        {},
        ...[creator, ...getPeople(alarm).map(({ id }) => id)].map((id) => answer(id, GROUP_ALARM_YES)),
      );
    case AlarmTypes.RECIPIENT:
      return recipient ? answer(recipient.id, RECIPIENT_ALARM_DONE) : {};
  }
}

/**
 * `isThere`: the backend has the alarm already, from an earlier attempt whose answer was lost. Others may have answered
 * it since, so its record stays.
 */
export function createFirebaseObjectForAddAlarm(alarm: Alarm, change: Change, isThere = false): AlarmUpdates {
  const index = createIndexUpdates(alarm);
  const answers = answerPastOccurrence(alarm, change);
  return {
    own: { ...(!isThere && { [alarmPath(alarm.id)]: createAlarmObject(alarm) }), ...index.own },
    others: [...index.others, ...(Object.keys(answers).length > 0 ? [answers] : [])],
  };
}
