import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import { getPeople } from '../alarm/participants.ts';
import { createAlarmObject } from '../alarm/storedForm.ts';
import { alarmFieldPath, alarmPath } from '../paths.ts';
import type { Alarm } from '../records/alarm.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { session } from '../session.ts';
import { getDateFromFormattedDateString } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone } from '../time/timezones.ts';
import { changeParticipants } from './answers.ts';
import type { AlarmUpdates } from './databaseUpdate.ts';
import { createDifference } from './difference.ts';
import { createIndexUpdates } from './participantPlaces.ts';

export type AlarmInNewTimezone = {
  /** The alarm as it will be. */
  alarm: Alarm;
  /** It rings at other moments than before; else only its zone has another name. */
  isMoved: boolean;
  participantIds: string[];
  updates: AlarmUpdates;
};

/** The same times on the clocks of another zone. */
function moveTimes(alarm: Alarm, date: number, timezone: string): Alarm {
  const shift = date - alarm.date;
  return {
    ...alarm,
    date,
    firstAlarmDate: (alarm.firstAlarmDate || alarm.date) + shift,
    endDate: alarm.endDate ? alarm.endDate + shift : session.settings().defaultAlarmEndDate,
    creatorTimezone: timezone,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
  };
}

/**
 * The own alarm after its creator's phone came to `timezone`; nothing if it stays as it is. The zone's name decides: two
 * zones with one offset today may have different ones when the alarm rings.
 */
export function moveAlarmToTimezone(alarm: Alarm, timezone: string): AlarmInNewTimezone | undefined {
  const { id, dateString, timezoneSetting, creatorTimezone } = alarm;
  const staysInZone = timezoneSetting === TIMEZONE_SETTINGS.EXPLICIT || creatorTimezone === timezone;
  const date = dateString && !staysInZone ? getDateFromFormattedDateString(dateString, timezone) : undefined;
  if (date === undefined) {
    return undefined;
  }
  const there = moveTimes(alarm, date, timezone);
  const now = session.now();
  const isMoved = getOccurrenceAfter(there, now) !== getOccurrenceAfter(alarm, now);
  const moved = changeParticipants(there, (participant) =>
    isMoved && participant.responseStatus === ACCEPT_ALARM && participant.state !== 'inactive'
      ? { ...participant, responseStatus: ALARM_RESPONSE_PENDING }
      : participant,
  );
  const index = createIndexUpdates(moved);
  return {
    alarm: moved,
    isMoved,
    participantIds: getPeople(alarm).flatMap((participant) => (participant.state === 'inactive' ? [] : participant.id)),
    updates: {
      own: {
        ...createDifference(alarmPath(id), createAlarmObject(alarm), createAlarmObject(moved)),
        [alarmFieldPath(id, 'lastUpdatedAt')]: now,
        ...index.own,
      },
      others: index.others,
    },
  };
}
