import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { AnswerWord } from '../../model/answers/standing';
import { session } from '../../model/session';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { setPastAlarmOccurrenceResponse } from '../../sync/answers/history';
import { ContextMenu } from '../../ui/ContextMenu';
import { showAlert } from '../../ui/dialogs/alerts';
import { answerEntries } from '../../widgets/rowMenu/menuEntries';
import { getAnswersToPast, type OccurrenceStatus } from './pastOccurrence';

/** The menu of what can still be said of a past occurrence. */
export const openAnswers =
  (alarmId: string, occurrence: number, status: OccurrenceStatus): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    const words = alarm ? getAnswersToPast(alarm, status) : [];
    if (!alarm || words.length === 0) {
      showAlert(I18n.t('noActionAvailableForAlarmOccurrence'));
      return;
    }
    // The latest answer counts, also after the phone's clock was set back.
    const earlier = typeof status === 'object' ? status.timestamp : 0;
    const answer = (word: AnswerWord) => {
      const timestamp = Math.max(session.sharedNow(), earlier + 1);
      dispatch(setPastAlarmOccurrenceResponse(alarm, occurrence, timestamp, word));
      void logEvent(UserAnalyticsEvents.SET_ALARM_PREVIOUS_OCCURRENCE_RESPONSE, {
        [UserAnalyticsEventParameters.ALARM_PREVIOUS_OCCURRENCE_RESPONSE]: word,
      });
    };
    ContextMenu.show(
      words.map((word) => ({ text: I18n.t(answerEntries[word]), onPress: () => answer(word) })),
      alarm.name,
    );
    void logEvent(UserAnalyticsEvents.VIEW_ALARM_PREVIOUS_OCCURRENCE_ACTIONS);
  };
