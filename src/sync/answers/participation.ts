import { logEvent } from '../../cloud/FirebaseProxy';
import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, ParticipantStates, type REJECT_ALARM } from '../../core/constants/alarm';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { findOwnParticipant } from '../../model/alarm/participants';
import { updateAlarmParticipant } from '../../model/alarm/updateAlarmParticipant';
import type { Alarm } from '../../model/records/alarm';
import { ringsAround } from '../../model/rings/rings';
import { session } from '../../model/session';
import { findDeclinedAhead } from '../../model/writes/alarmStatus';
import { putInPlaces } from '../../model/writes/answers';
import { removeAnswersTo } from '../../state/actions/alarmActions';
import { addDueLooks } from '../../state/actions/alarms';
import { softUpdateLocalParticipantAlarm } from '../../state/actions/participantAlarms';
import {
  addMarkAlarmAsSeenSoftPendingAction,
  addSetParticipantAlarmResponseSoftPendingAction,
  addSetRecipientAlarmResponseSoftPendingAction,
} from '../../state/actions/pendingActions';
import { batchActions } from '../../state/actions/root';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { send, tellOfChange } from '../queue/outbox';
import { findMissingAlarm, tellThatNothingWasAnswered } from './missingAlarm';

type Response = typeof ACCEPT_ALARM | typeof REJECT_ALARM;

const keepResponse =
  (alarm: Alarm, participantId: string, responseStatus: Response): AsyncAction =>
  (dispatch, getState) => {
    const time = session.sharedNow();
    // A ring set by the old places could be under way before the backend has given new ones.
    const answered = putInPlaces(updateAlarmParticipant(alarm, participantId, { responseStatus, seenOn: time }));
    const answers = getState().alarmActions.alarmAcknowledgements[alarm.id];
    const declined = responseStatus === ACCEPT_ALARM ? findDeclinedAhead(alarm, answers, time) : [];
    dispatch(
      batchActions(
        softUpdateLocalParticipantAlarm({ ...answered, responseStatus }),
        ...declined.map(({ occurrenceKey, uid }) => removeAnswersTo(alarm.id, occurrenceKey, uid)),
        // Who had declined has not heard of all that was changed since.
        ...(responseStatus === ACCEPT_ALARM ? [addDueLooks([alarm.id])] : []),
      ),
    );
    const add =
      alarm.type === 'Recipient'
        ? addSetRecipientAlarmResponseSoftPendingAction
        : addSetParticipantAlarmResponseSoftPendingAction;
    dispatch(send(add(alarm, responseStatus)));
  };

const respond =
  (source: string) =>
  /**
   * The user takes part in somebody's alarm, or does not. `isFirstAnswer`: the button of an invitation was pressed,
   * which counts whatever was answered before.
   */
  (alarmId: string, response: Response, isFirstAnswer = false): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(findMissingAlarm(alarmId)));
    const own = alarm && alarm.creator !== session.userId() ? findOwnParticipant(alarm) : undefined;
    if (!alarm || !own) {
      tellThatNothingWasAnswered(I18n.t('unableToSetAlarmResponse'), source);
      return;
    }
    // Its creator, or who took the user out of the group, leaves the user out: nobody is to count on an answer.
    if (own.state === ParticipantStates.INACTIVE && response === ACCEPT_ALARM) {
      tellThatNothingWasAnswered(I18n.t('alarmDoesntExist'), source);
      return;
    }
    const before: Alarm = isFirstAnswer ? { ...alarm, responseStatus: ALARM_RESPONSE_PENDING } : alarm;
    if (before.responseStatus === response) {
      return;
    }
    dispatch(keepResponse(before, own.id, response));
    if (!ringsAround(alarm, own.id, session.now()).next) {
      tellOfChange({ message: I18n.t('noNotificationsScheduledAlarmInPast') });
    }
    const event = response === ACCEPT_ALARM ? UserAnalyticsEvents.ACCEPT_ALARM : UserAnalyticsEvents.DECLINE_ALARM;
    void logEvent(event, { [UserAnalyticsEventParameters.ALARM_TYPE]: alarm.type });
  };

export const setBackupResponseStatusForAlarm = respond('setBackupResponseStatusForAlarm');
export const setRecipientResponseStatusForAlarm = respond('setRecipientResponseStatusForAlarm');

/** The user has seen somebody's alarm, which its creator sees. Only the first time counts. */
export const markBackupAlarmAsSeen =
  (alarm: Alarm): AsyncAction =>
  (dispatch) => {
    const own = findOwnParticipant(alarm);
    if (own && !own.seenOn) {
      dispatch(softUpdateLocalParticipantAlarm(updateAlarmParticipant(alarm, own.id, { seenOn: session.sharedNow() })));
      dispatch(send(addMarkAlarmAsSeenSoftPendingAction(alarm)));
    }
  };

export const markBackupAlarmIdAsSeen =
  (alarmId: string): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(findMissingAlarm(alarmId)));
    if (alarm) {
      dispatch(markBackupAlarmAsSeen(alarm));
    }
  };
