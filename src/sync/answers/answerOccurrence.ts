import { logEvent } from '../../cloud/FirebaseProxy';
import { ACCEPT_ALARM, REJECT_ALARM } from '../../core/constants/alarm';
import type { UserAnalyticsEvents } from '../../core/constants/analytics';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { getUserAlarmAcknowledgementStatusForOccurrenceForAlarm } from '../../model/alarm/acknowledgements';
import { resolveAlarmCreatorName } from '../../model/alarm/creatorName';
import { findOwnParticipant, getPeople } from '../../model/alarm/participants';
import { updateAlarm } from '../../model/alarm/updateAlarm';
import { updateAlarmParticipant } from '../../model/alarm/updateAlarmParticipant';
import { isRungEarly } from '../../model/answers/earlyRing';
import { findOccurrenceToAnswer, getChangesByAnswer, mayAnswer, type NamedAnswer } from '../../model/answers/effects';
import { occurrenceAnswers } from '../../model/answers/occurrenceAnswers';
import type { Alarm } from '../../model/records/alarm';
import type { OccurrenceResponse } from '../../model/records/alarmActions';
import type { OccurrenceAnswerName } from '../../model/records/pendingAction';
import type { ValueOf } from '../../model/records/valueOf';
import { session } from '../../model/session';
import { toPhoneTime } from '../../model/time/sharedTime';
import { notices } from '../../platform/notifications/notices';
import { isInFront } from '../../platform/phone';
import type { SliceAction } from '../../state/Action';
import { addAlarmAcknowledgementAction } from '../../state/actions/alarmActions';
import { softUpdateLocalAlarm } from '../../state/actions/alarms';
import { addBackupAlarm, softUpdateLocalParticipantAlarm } from '../../state/actions/participantAlarms';
import { addOccurrenceAnswerSoftPendingAction } from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import type { RootState } from '../../state/rootReducer';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import { peopleSelector } from '../../state/selectors/people';
import type { AsyncAction } from '../../state/store';
import { showActionBar } from '../../ui/dialogs/noticeBars';
import { getUserId } from '../line/currentUser';
import { isOnline } from '../line/isOnline';
import { send, tellOfChange } from '../queue/outbox';
import { findMissingAlarm, tellThatNothingWasAnswered } from './missingAlarm';
import { setBackupResponseStatusForAlarm } from './participation';

function describeFailure(response: OccurrenceResponse): string {
  switch (response) {
    case 'Done':
      return I18n.t('unableToMarkAlarmDone');
    case 'Skip':
      return I18n.t('unableToSkipAlarm');
    case 'Undone':
      return I18n.t('unableToMarkAlarmUndone');
    case 'Confirm':
    case 'Decline':
      return I18n.t('unableToSetGroupAlarmResponse', { response: I18n.t(response).toLowerCase() });
    default:
      return I18n.t('unableToMarkAlarmUnskipped');
  }
}

/** The alarm as it is once the answer counts, if that changes it. */
function getChangesOfAlarm(answer: NamedAnswer, { alarmActions }: RootState): SliceAction[] {
  const { alarm } = answer;
  const { status, responseStatus } = getChangesByAnswer(answer, alarm, alarmActions.alarmStatusChanges[alarm.id]);
  if (status === undefined && !responseStatus) {
    return [];
  }
  const own = responseStatus && findOwnParticipant(alarm);
  const answered = own ? { ...updateAlarmParticipant(alarm, own.id, { responseStatus }), responseStatus } : alarm;
  const changed = updateAlarm(answered, status === undefined ? {} : { status });
  if (alarm.creator === session.userId()) {
    return [softUpdateLocalAlarm(changed)];
  }
  // Somebody else's alarm that is off may have left the store.
  return [status ? addBackupAlarm(alarm.id, changed) : softUpdateLocalParticipantAlarm(changed)];
}

/** Whoever had never answered the invitation may have meant this one time only. */
const tellIfAllAreDeclined =
  (answer: NamedAnswer): AsyncAction =>
  (dispatch, getState) => {
    const { alarm } = answer;
    if (!alarm.repeatType || getChangesByAnswer(answer, alarm).responseStatus !== REJECT_ALARM) {
      return;
    }
    const message = I18n.t('alarmRejectedByOneAnswer', { alarmName: alarm.name });
    if (!isInFront()) {
      notices.show(message).catch((error: unknown) => logError(error, 'Unable to say that an alarm is declined'));
      return;
    }
    const accept = async () => {
      await dispatch(setBackupResponseStatusForAlarm(alarm.id, ACCEPT_ALARM));
      const accepted = findStoredAlarm(getState(), alarm.id);
      if (accepted && answer.occurrenceTime > session.now()) {
        dispatch(keepAnswer({ ...answer, alarm: accepted, timestamp: session.sharedNow() })); // not this time, still
      }
    };
    const actions = [{ text: I18n.t(ACCEPT_ALARM), onPress: () => void accept() }];
    showActionBar({ message, actions, duration: AlertDurations.VERY_LONG });
  };

/** Keeps the answer, by which this phone rings from now on, and sends it. */
export const keepAnswer =
  ({ name, ...given }: NamedAnswer): AsyncAction =>
  (dispatch, getState) => {
    const isEarly = session.isClockDifferenceKnown() && isRungEarly(given, toPhoneTime(given.timestamp));
    const answer = { ...given, ...(isEarly && { rescheduleAlarm: false }) };
    const { alarm, occurrenceTime, timestamp, response, rescheduleAlarm } = answer;
    dispatch(
      batchActions(
        addAlarmAcknowledgementAction(alarm, occurrenceTime, getUserId(), timestamp, response, rescheduleAlarm),
        ...getChangesOfAlarm({ name, ...answer }, getState()),
      ),
    );
    dispatch(send(addOccurrenceAnswerSoftPendingAction(name, answer)));
    dispatch(tellIfAllAreDeclined({ name, ...answer }));
  };

function tellWhoIsNotified(name: OccurrenceAnswerName, alarm: Alarm, state: RootState): void {
  const { status, receivers } = occurrenceAnswers[name];
  if (status !== false || !isOnline(state)) {
    return;
  }
  if (receivers === 'creator') {
    const creatorName = resolveAlarmCreatorName(alarm, peopleSelector(state).contacts);
    tellOfChange({ message: I18n.t('creatorIsNotified', { creatorName }) });
  } else if (getPeople(alarm).length > 0) {
    tellOfChange({ message: I18n.t('participantsAreNotified') });
  }
}

type Given = {
  response: OccurrenceResponse;
  rescheduleAlarm?: boolean;
  /** The one that the user was asked about. Without it the current one is answered. */
  occurrenceTime?: number | undefined;
};

/** For the statistics: the name of the operation, and what it is counted as. */
type Report = { source: string; event: ValueOf<typeof UserAnalyticsEvents> };

/** Answers one occurrence of an alarm. An alarm that the store holds is answered at once. */
export const answerOccurrence =
  (name: OccurrenceAnswerName, alarmId: string, given: Given, { source, event }: Report): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(findMissingAlarm(alarmId)));
    const { alarmAcknowledgements } = getState().alarmActions;
    const occurrenceTime =
      alarm && mayAnswer(name, alarm)
        ? (given.occurrenceTime ?? findOccurrenceToAnswer(name, alarm, alarmAcknowledgements))
        : undefined;
    if (!alarm || occurrenceTime === undefined) {
      tellThatNothingWasAnswered(describeFailure(given.response), source);
      return;
    }
    const last = getUserAlarmAcknowledgementStatusForOccurrenceForAlarm(
      alarm,
      occurrenceTime,
      getUserId(),
      alarmAcknowledgements,
    );
    // The latest answer counts, also after the phone's clock was set back.
    const timestamp = Math.max(session.sharedNow(), (last?.timestamp ?? 0) + 1);
    dispatch(keepAnswer({ ...given, name, alarm, occurrenceTime, timestamp }));
    tellWhoIsNotified(name, alarm, getState());
    void logEvent(event);
  };
