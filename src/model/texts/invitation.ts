import { AlarmTypes, WEEKDAYS_STRING, WEEKENDS_STRING } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import type { Alarm } from '../records/alarm.ts';
import { createParticipantAlarmRepetitionStringForAlarmSummary } from '../rings/texts.ts';
import { isDateToday } from '../time/days.ts';
import { getLocalizedTimeAsString } from '../time/localeTexts.ts';
import { getDateAsString } from '../time/texts.ts';
import { putInSentence } from './inSentence.ts';

/** The repetition as a part of a sentence. */
function describeRepetition(alarm: Alarm): string {
  const text = createParticipantAlarmRepetitionStringForAlarmSummary(alarm);
  switch (text) {
    case WEEKDAYS_STRING:
      return I18n.t('onWeekdays');
    case WEEKENDS_STRING:
      return I18n.t('onWeekends');
    default:
      return putInSentence(text);
  }
}

/** Tells somebody who was added to an alarm whose it is, and when it will ring for them first. */
export function getInvitationText(alarm: Alarm, alarmCreatorName: string, ringDate: number): string {
  const isRepeating = alarm.repeatType !== '';
  return I18n.t(isRepeating ? 'respondToRepeatingAlarm' : 'respondToOneTimeAlarm', {
    count: alarm.type === AlarmTypes.RECIPIENT ? 0 : 1,
    alarmName: alarm.name,
    alarmCreatorName,
    alarmTimeString: getLocalizedTimeAsString(ringDate),
    alarmDateString: isDateToday(ringDate) ? I18n.t('today') : `${I18n.t('on')} ${getDateAsString(ringDate)}`.trim(),
    alarmRepetitionString: isRepeating ? describeRepetition(alarm) : '',
  });
}
