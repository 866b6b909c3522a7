import { I18n } from '../../core/I18n';
import { getAnswerWords } from '../../model/answers/standing';
import { missedAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm';
import { momentSelector } from '../../state/selectors/alarms/moment';
import type { AsyncAction } from '../../state/store';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { changeMany } from '../queue/outbox';
import { answerAlarm } from './answerAlarm';

/** Answers each expired alarm for the occurrence that its row shows. */
export const completeMissedAlarms = (): AsyncAction => (dispatch, getState) => {
  const alarms = missedAlarmsSelector(getState());
  const moment = momentSelector(getState());
  const complete = () => {
    for (const alarm of alarms) {
      const [word] = getAnswerWords(alarm);
      if (word) {
        void dispatch(answerAlarm(word, alarm, getCurrentAlarm(alarm, moment).currentDate));
      }
    }
  };
  if (alarms.length > 0) {
    dispatch(changeMany(complete));
    showTransientAlert({ message: I18n.t('markedAlarmsAsComplete', { count: alarms.length }) });
  }
};

export const askToMarkAlarmsAsComplete = (): AsyncAction => (dispatch) =>
  showAlert(I18n.t('markAlarmsAsComplete'), I18n.t('markAlarmsAsCompleteExplanation'), [
    { text: I18n.t('no') },
    { text: I18n.t('yes'), onPress: () => dispatch(completeMissedAlarms()) },
  ]);
