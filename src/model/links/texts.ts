import { TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import type { Alarm } from '../records/alarm.ts';
import { isHourlyRepetition } from '../repeat/repeatStrings.ts';
import { createAlarmRepetitionString } from '../repeat/texts.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { createParticipantAlarmRepetitionString } from '../rings/texts.ts';
import { session } from '../session.ts';
import { putInSentence } from '../texts/inSentence.ts';
import {
  getDateAsString,
  getDateAsStringForTimezone,
  getTimeAsString,
  getTimeAsStringWithTimezone,
} from '../time/texts.ts';

/** When the alarm first rings that a link has brought. A pinned one keeps the days of its zone, and so its times. */
export function describeFirstRing(alarm: Alarm): string {
  const { name: alarmName, repeatType, repeat, creatorTimezone: zone } = alarm;
  const isOwn = alarm.creator === session.userId();
  const isPinned = isOwn && zone && alarm.timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT;
  const ring = getOccurrenceAfter(alarm, session.now()) ?? alarm.date;
  const texts = {
    alarmName,
    alarmDate: isPinned ? getDateAsStringForTimezone(ring, zone) : getDateAsString(ring),
    alarmTime: isPinned ? getTimeAsStringWithTimezone(ring, zone) : getTimeAsString(ring),
  };
  if (!repeatType) {
    return I18n.t(isOwn ? 'createdAlarmFromDeepLinkMessage' : 'joinedGroupAlarmFromDeepLinkMessage', texts);
  }
  return I18n.t(isOwn ? 'createdRepeatingAlarmFromDeepLinkMessage' : 'joinedRepeatingGroupAlarmFromDeepLinkMessage', {
    ...texts,
    repetitionString: putInSentence(
      isOwn ? createAlarmRepetitionString(repeatType, repeat) : createParticipantAlarmRepetitionString(alarm),
    ),
    count: isHourlyRepetition(repeatType) ? 0 : 1,
  });
}
