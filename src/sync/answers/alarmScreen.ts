import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { getAcknowledgedAlarms, getSnoozingAlarms } from '../../device/rings/alarmScreen';
import { getUserAlarmAcknowledgementStatusForOccurrenceForAlarm } from '../../model/alarm/acknowledgements';
import { getCurrentDateForAlarm } from '../../model/alarm/currentOccurrence';
import { isRungEarly } from '../../model/answers/earlyRing';
import { mayAnswer } from '../../model/answers/effects';
import { readReportedAnswers, readReportedSnoozes } from '../../model/checks/alarmScreen';
import type { Alarm } from '../../model/records/alarm';
import { ringsAround } from '../../model/rings/rings';
import { findOwnSnooze } from '../../model/rings/runningSnooze';
import { session } from '../../model/session';
import { toSharedTime } from '../../model/time/sharedTime';
import { findRungOccurrence } from '../../model/writes/timezone';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { keepSnooze } from '../alarms/snoozes/snooze';
import { keepAnswer } from './answerOccurrence';
import { getUserId } from '../line/currentUser';

// What was done on the phone's own alarm screen, while the app was closed perhaps. The phone may tell it twice.

/** Whoever may settle an alarm there, and in which words. */
const answers = [
  { name: 'markPersonalAlarmDone', response: 'Done' },
  { name: 'markRecipientAlarmDone', response: 'Done' },
  { name: 'markCreatorResponseForGroupAlarm', response: 'Confirm', rescheduleAlarm: true },
  { name: 'markParticipantResponseForGroupAlarm', response: 'Confirm', rescheduleAlarm: true },
] as const;

/** An iPhone's notification offers these, too. */
const refusals = [
  { name: 'skipPersonalAlarm', response: 'Skip' },
  { name: 'skipPersonalParticipantAlarm', response: 'Skip' },
  { name: 'skipRecipientAlarm', response: 'Skip' },
  { name: 'skipRecipientCreatorAlarm', response: 'Skip' },
  { name: 'markCreatorResponseForGroupAlarm', response: 'Decline', rescheduleAlarm: true },
  { name: 'markParticipantResponseForGroupAlarm', response: 'Decline', rescheduleAlarm: true },
] as const;

/** `occurrence`: the one that rang. By the time this is told, the alarm may have moved on to the next. */
export const settleRing =
  (alarm: Alarm, answeredAt: number, occurrence?: number, isRefused = false): AsyncAction =>
  (dispatch, getState) => {
    const { alarmAcknowledgements } = getState().alarmActions;
    const occurrenceTime =
      (occurrence && findRungOccurrence(alarm, occurrence, getState().alarms.stays)) ??
      ringsAround(alarm, session.userId(), answeredAt).last?.occurrence ??
      getCurrentDateForAlarm(alarm, alarmAcknowledgements);
    const answer = (isRefused ? refusals : answers).find(({ name }) => mayAnswer(name, alarm));
    if (!answer || occurrenceTime === undefined) {
      return;
    }
    const known = getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(
      alarm,
      occurrenceTime,
      getUserId(),
      alarmAcknowledgements,
    );
    const timestamp = toSharedTime(answeredAt);
    const isSettled = known?.response === answer.response && known.rescheduleAlarm;
    if (!known || (known.timestamp < timestamp && !isSettled)) {
      const given = { ...answer, alarm, occurrenceTime };
      // It has rung, whatever the clock says by now.
      // A journey, too, may have moved it since, but never by days.
      const isEarly = occurrence !== undefined && isRungEarly({ ...given, timestamp: answeredAt + MSEC_IN_DAY });
      dispatch(keepAnswer({ ...given, timestamp, ...(isEarly && { rescheduleAlarm: false }) }));
    }
  };

export const updateAcknowledgedAlarms =
  (reported: unknown): AsyncAction =>
  (dispatch, getState) => {
    for (const { alarmId, answeredAt, occurrence } of readReportedAnswers(reported)) {
      const alarm = findStoredAlarm(getState(), alarmId);
      if (alarm) {
        dispatch(settleRing(alarm, answeredAt, occurrence));
      }
    }
  };

export const updateSnoozingAlarms =
  (reported: unknown): AsyncAction =>
  (dispatch, getState) => {
    for (const { alarmId, start, length } of readReportedSnoozes(reported)) {
      const alarm = findStoredAlarm(getState(), alarmId);
      if (alarm && findOwnSnooze(alarm).start !== start) {
        dispatch(keepSnooze(alarm, { start, length }));
      }
    }
  };

/** Asks the phone what the app has not heard of. It is in the store, and on its way to the backend, when this settles. */
export const takeOverFromAlarmScreen = (): AsyncAction<Promise<void>> => async (dispatch) => {
  const [snoozes, done] = await Promise.all([getSnoozingAlarms(), getAcknowledgedAlarms()]);
  dispatch(updateSnoozingAlarms(snoozes));
  dispatch(updateAcknowledgedAlarms(done));
};
