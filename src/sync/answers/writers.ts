import { updateDatabase } from '../../cloud/database';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { ACCEPT_ALARM, AlarmCreationModes, AlarmCreationSources } from '../../core/constants/alarm';
import { GlobalConfig } from '../../core/GlobalConfig';
import { findOwnParticipant } from '../../model/alarm/participants';
import { getAlarmStatusForOccurrence, isAlarmDeleted } from '../../model/alarm/status';
import { updateAlarmParticipant } from '../../model/alarm/updateAlarmParticipant';
import { getChangesByAnswer, isAnswerCleared } from '../../model/answers/effects';
import { occurrenceAnswers } from '../../model/answers/occurrenceAnswers';
import { alarmFieldPath, participantFieldPath } from '../../model/paths';
import { getPushesForAnswer, getPushesForResponse } from '../../model/pushes/answerPushes';
import type { Alarm } from '../../model/records/alarm';
import type { OccurrenceAnswerName, PendingActionOf } from '../../model/records/pendingAction';
import { session } from '../../model/session';
import { createUpdateForRemovingAnswers, findDeclinedAhead } from '../../model/writes/alarmStatus';
import { createFirebaseObjectForOccurrenceAnswer } from '../../model/writes/occurrenceAnswer';
import { findOwnParticipantPlace } from '../../model/writes/participantPlaces';
import { findOccurrenceThere } from '../../model/writes/timezone';
import { removeLocalAlarm } from '../../state/actions/alarms';
import { addDeleteAlarmPendingAction } from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import { readAlarm, readAnswers, readLatestStatusChange } from '../alarms/loading/read';
import { tolerateRefusal } from '../alarms/write';
import { getUserId } from '../line/currentUser';
import type { Writer, Writers } from '../queue/writer';

/** An organisation whose system raised the alarm wants to know who has seen it. */
async function reportToOrganisation({ source, enterpriseAlertIncident }: Alarm, time: number): Promise<void> {
  if (source === AlarmCreationSources.CREATED_BY_ENTERPRISE_ALERT_API && enterpriseAlertIncident) {
    const uid = getUserId();
    const { username = '' } = GlobalConfig;
    const answer = { ...enterpriseAlertIncident, uid, username, acknowledgedAt: time, acknowledgedBy: uid };
    await tolerateRefusal(
      addHttpsCloudTask('handleAlertIncidentAcknowledged', answer),
      'Unable to report an answer to an incident',
    );
  }
}

/**
 * Its creator may have moved the alarm after the last look at it: the answer has then switched off another time. Unless
 * the creator has done so.
 */
async function switchOnIfMoved(id: string, answered: number): Promise<void> {
  const [alarm, switches] = await Promise.all([readAlarm(id), readLatestStatusChange(id)]);
  const isOffByAnswer = alarm && !alarm.repeatType && !alarm.status && getAlarmStatusForOccurrence(switches, Infinity);
  if (isOffByAnswer && alarm.date !== answered && alarm.date > session.sharedNow()) {
    await updateDatabase({
      [alarmFieldPath(id, 'status')]: true,
      [alarmFieldPath(id, 'lastUpdatedAt')]: session.sharedNow(),
    });
  }
}

/** Others may have changed the alarm since: what the answer brings about depends on how it is now. */
const writeAnswer: Writer<OccurrenceAnswerName> = (given) => async (dispatch, getState) => {
  const [alarm, switches] = await Promise.all([readAlarm(given.alarm.id), readLatestStatusChange(given.alarm.id)]);
  if (!alarm || isAlarmDeleted(alarm)) {
    return;
  }
  const occurrenceTime = findOccurrenceThere(given.occurrenceTime, { before: given.alarm, after: alarm });
  const entry = { ...given, occurrenceTime };
  if (isAnswerCleared(entry, alarm, switches)) {
    return;
  }
  await updateDatabase(createFirebaseObjectForOccurrenceAnswer(entry, alarm, switches, getUserId()));
  // An earlier attempt may have ended before it could look again.
  const mayHaveSwitched = entry.isSent || getChangesByAnswer(entry, alarm, switches).status === false;
  if (alarm.creator !== getUserId() && occurrenceAnswers[entry.name].status === false && mayHaveSwitched) {
    await switchOnIfMoved(alarm.id, occurrenceTime);
  }
  if (entry.name === 'markParticipantResponseForGroupAlarm') {
    await reportToOrganisation(alarm, entry.timestamp);
  }
  const isQuickReminder = alarm.type === 'Personal' && alarm.creationMode === AlarmCreationModes.QUICK_ALARM;
  const isDoneWith = occurrenceAnswers[entry.name].status === false;
  // While the answer waited, the user may have taken it back or set another time.
  const isOnAgain = findOwnAlarm(getState(), alarm.id)?.status;
  if (isQuickReminder && isDoneWith && !isOnAgain) {
    dispatch(batchActions(removeLocalAlarm(alarm.id), addDeleteAlarmPendingAction(alarm)));
  }
  return { connect: [], pushes: getPushesForAnswer(entry, alarm) };
};

/**
 * The answer goes alone: of the other participants one may be gone, and would have it refused. The backend puts them in
 * order after it, since two may decline at once.
 */
const writeResponse =
  ({
    alarm: before,
    participantResponse: responseStatus,
    time,
  }: PendingActionOf<'setParticipantAlarmResponse' | 'setRecipientAlarmResponse'>) =>
  async () => {
    const alarm = await readAlarm(before.id);
    const own = alarm && findOwnParticipant(alarm);
    const place = alarm && findOwnParticipantPlace(alarm);
    if (!own || !place || isAlarmDeleted(alarm)) {
      return;
    }
    const declined = responseStatus === ACCEPT_ALARM ? findDeclinedAhead(alarm, await readAnswers(alarm), time) : [];
    const withdrawn = createUpdateForRemovingAnswers(alarm, declined);
    // Changed twice while it waited, it is what the backend knows.
    if (before.responseStatus === responseStatus) {
      await updateDatabase(withdrawn);
      return;
    }
    await updateDatabase({
      ...withdrawn,
      [participantFieldPath(place, 'responseStatus')]: responseStatus,
      [participantFieldPath(place, 'seenOn')]: time,
      [alarmFieldPath(alarm.id, 'lastUpdatedAt')]: session.sharedNow(),
    });
    if (alarm.type !== 'Recipient') {
      const request = addHttpsCloudTask('orderParticipants', { alarmId: alarm.id });
      await tolerateRefusal(request, 'Unable to put participants in order');
    }
    const answered = updateAlarmParticipant(alarm, own.id, { responseStatus, seenOn: time });
    return { connect: [], pushes: getPushesForResponse(answered, before) };
  };

type AnswerName = OccurrenceAnswerName | 'setParticipantAlarmResponse' | 'setRecipientAlarmResponse';

export const answerWriters: Writers<AnswerName> = {
  markPersonalAlarmDone: writeAnswer,
  skipPersonalAlarm: writeAnswer,
  skipPersonalParticipantAlarm: writeAnswer,
  markRecipientAlarmDone: writeAnswer,
  skipRecipientAlarm: writeAnswer,
  skipRecipientCreatorAlarm: writeAnswer,
  markPersonalAlarmAsUndone: writeAnswer,
  markPersonalAlarmAsUnskipped: writeAnswer,
  markPersonalParticipantAlarmAsUnskipped: writeAnswer,
  markRecipientAlarmAsUndone: writeAnswer,
  markRecipientAlarmAsUnskipped: writeAnswer,
  markRecipientCreatorAlarmAsUnskipped: writeAnswer,
  markCreatorResponseForGroupAlarm: writeAnswer,
  markParticipantResponseForGroupAlarm: writeAnswer,
  setPastAlarmOccurrenceResponse: writeAnswer,
  setParticipantAlarmResponse: writeResponse,
  setRecipientAlarmResponse: writeResponse,
};
