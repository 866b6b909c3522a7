import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { isRungEarly } from '../../../model/answers/earlyRing';
import { getStepBefore, type AnswerWord, type Standing } from '../../../model/answers/standing';
import { session } from '../../../model/session';
import { getShortDurationTillDateAsString } from '../../../model/time/durations';
import { toPhoneTime } from '../../../model/time/sharedTime';
import { getDateTimeAsString } from '../../../model/time/texts';
import type { AlarmDetails } from '../../../state/selectors/alarms/alarmDetails';
import type { AsyncAction } from '../../../state/store';
import { answerAlarm, takeAnswerBack } from '../../../sync/answers/answerAlarm';
import { whenOnline } from '../../../sync/account/NetworkUtils';
import { showAlert } from '../../../ui/dialogs/alerts';
import { getNameOfAnswerer } from '../cards/people';

/** A page that shows one occurrence of an alarm. It closes once that is answered. */
export type AnswerPage = { alarm: AlarmDetails; standing: Standing; onClose: () => void };

type Step = (word: AnswerWord, page: AnswerPage) => AsyncAction;

const texts = {
  Done: {
    isGiven: 'alarmDone',
    takeBack: 'markAlarmUndone',
    isByOther: 'alarmMarkedDone',
    isEarly: 'markAlarmDoneInAdvance',
    ofRepeating: 'markAlarmDoneInAdvanceMessageRepeatingAlarm',
    ofOneTime: 'markAlarmDoneInAdvanceMessageOneTimeAlarm',
  },
  Skip: {
    isGiven: 'alarmSkipped',
    takeBack: 'markAlarmUnskipped',
    isByOther: 'alarmMarkedSkipped',
    isEarly: 'skipAlarmInAdvance',
    ofRepeating: 'skipAlarmInAdvanceMessageRepeatingAlarm',
    ofOneTime: 'skipAlarmInAdvanceMessageOneTimeAlarm',
  },
} as const;

/** Of the two words that have texts of their own. */
const getTexts = (word: AnswerWord) => texts[word === 'Done' ? 'Done' : 'Skip'];

const give =
  (letItRing = false): Step =>
  (word, { alarm, standing, onClose }) =>
  (dispatch) => {
    const { occurrence, isAhead } = standing;
    // It rings on this page, whatever the clock says by now.
    const isEarly = !isAhead && isRungEarly({ alarm, occurrenceTime: occurrence, timestamp: session.now() });
    void dispatch(answerAlarm(word, alarm, occurrence, letItRing || isEarly));
    onClose();
  };

const takeBack: Step =
  (word, { alarm, standing, onClose }) =>
  (dispatch) => {
    const change = takeAnswerBack(word === 'Done' ? 'Done' : 'Skip', alarm, standing.occurrence);
    if (alarm.type === 'Recipient' && word === 'Skip') {
      void dispatch(change);
      onClose();
      return;
    }
    // Others count on the answer and would go on sleeping, so it stays until they can hear of this.
    const run = () => {
      void dispatch(change);
      onClose();
    };
    void dispatch(whenOnline('cantUndo', run));
  };

const offerToTakeBack: Step = (word, page) => (dispatch) => {
  const durationString = getShortDurationTillDateAsString(
    toPhoneTime(page.standing.answer?.timestamp ?? session.sharedNow()),
  );
  const { isGiven, takeBack: question } = getTexts(word);
  showAlert(I18n.t(isGiven), I18n.t(question, { durationString }), [
    { text: I18n.t('no') },
    { text: I18n.t('yes'), onPress: () => dispatch(takeBack(word, page)) },
  ]);
};

const askIfEarly: Step = (word, page) => (dispatch) => {
  const { isEarly, ofRepeating, ofOneTime } = getTexts(word);
  const dateTimeString = getDateTimeAsString(page.standing.ring);
  const message = I18n.t(page.alarm.repeatType ? ofRepeating : ofOneTime, { dateTimeString });
  showAlert(I18n.t(isEarly), message, [
    { text: I18n.t('cancel') },
    { text: I18n.t('ok'), onPress: () => dispatch(give()(word, page)) },
  ]);
};

const askIfStillRings: Step = (word, page) => (dispatch) => {
  const confirm = (letItRing: boolean) => () => {
    dispatch(give(letItRing)(word, page));
    void logEvent(UserAnalyticsEvents.CONFIRM_GROUP_ALARM_IN_ADVANCE, {
      [UserAnalyticsEventParameters.RING_GROUP_ALARM_AFTER_CONFIRMING_ADVANCE]: String(letItRing),
    });
  };
  showAlert(page.alarm.name, I18n.t('stillRingGroupAlarmAfterConfirmingInAdvance'), [
    { text: I18n.t('yes'), onPress: confirm(true) },
    { text: I18n.t('no'), onPress: confirm(false) },
  ]);
};

const steps: Record<ReturnType<typeof getStepBefore>, Step> = {
  nothing: give(),
  takeBack: offerToTakeBack,
  askIfEarly,
  askIfStillRings,
  isGiven: (word) => () => showAlert(I18n.t(word === 'Confirm' ? 'alarmAlreadyConfirmed' : 'alarmAlreadyDeclined')),
  tellWho:
    (word, { alarm, standing }) =>
    () =>
      showAlert(I18n.t(getTexts(word).isByOther, { name: getNameOfAnswerer(alarm, standing) })),
};

/** An answer was pressed: asks what has to be asked, gives it, or takes it back. */
export const pressAnswer: Step = (word, page) => steps[getStepBefore(word, page.alarm, page.standing)](word, page);
