import type { AnswerWord } from '../../model/answers/standing';
import type { AsyncAction } from '../../state/store';
import { answerAlarm } from '../../sync/answers/answerAlarm';
import type { AnswerEntry, ShownAlarm } from './menuEntries';

const words: Record<AnswerEntry, AnswerWord> = {
  markAlarmDone: 'Done',
  skipAlarm: 'Skip',
  confirmGroupAlarm: 'Confirm',
  declineGroupAlarm: 'Decline',
};

/** Answers the occurrence that the row showed, though a later one may have come since. */
export const answerShownAlarm = (entry: AnswerEntry, { alarm, occurrence }: ShownAlarm): AsyncAction<Promise<void>> =>
  answerAlarm(words[entry], alarm, occurrence);
