import { AlarmCreationSources, AlarmTypes, TIMEZONE_SETTINGS } from '../../core/constants/alarm.ts';
import { makeAlarm, type AlarmCreator } from '../editor/makeAlarm.ts';
import { createForm } from '../editor/newForm.ts';
import type { AlarmTime } from '../editor/readTime.ts';
import type { Alarm, AlarmLink } from '../records/alarm.ts';
import { findBeginning } from '../rings/beginning.ts';
import { willRing } from '../rings/willRing.ts';
import { session } from '../session.ts';
import { getFormattedDateAsStringInTimezone } from '../time/texts.ts';
import { getTimezoneOffsetForTimezone, getUsableTimezone } from '../time/timezones.ts';
import { isAlarmEditedForSubscribers } from '../writes/followers.ts';
import { isTimeEdited } from '../writes/mergeEdit.ts';
import { moveTimes } from '../writes/timezone.ts';

/* A follower's own alarm, made from one that somebody shares. */

/**
 * When it rings here: at the clock times of the shared one if its creator wants that, else at the same moments. Those
 * follow from the other zone's days and clock changes, so that an alarm that repeats stays pinned to that zone.
 */
function readSharedTime(shared: Alarm): AlarmTime {
  const { repeatType, repeat, link } = shared;
  const here = session.timezone();
  const there = getUsableTimezone(shared.creatorTimezone);
  const isMoved = link?.relativeTimezone === true && there !== here;
  const isPinned = !isMoved && repeatType !== '' && there !== here;
  const timezone = isPinned ? there : here;
  const dateString = shared.dateString || getFormattedDateAsStringInTimezone(shared.date, there);
  const { date: start, endDate } = (isMoved && moveTimes({ ...shared, dateString }, here)) || shared;
  const rule = { repeatType, repeat, creatorTimezone: timezone };
  const date = repeatType ? findBeginning({ ...rule, date: start }, session.now()) : start;
  return {
    ...rule,
    date,
    dateString: getFormattedDateAsStringInTimezone(date, timezone),
    firstAlarmDate: date,
    endDate: (repeatType && endDate) || session.settings().defaultAlarmEndDate,
    creatorTimezoneOffset: getTimezoneOffsetForTimezone(timezone),
    timezoneSetting: isPinned ? TIMEZONE_SETTINGS.EXPLICIT : TIMEZONE_SETTINGS.DEVICE,
  };
}

/** Nothing if it would never ring. */
export function copySharedAlarm(shared: Alarm, { url }: AlarmLink, creator: AlarmCreator): Alarm | undefined {
  const { id, name, notes = '', alarmPhotoUrl = '', preReminderDuration = 0 } = shared;
  const form = {
    ...createForm(AlarmTypes.CASCADING),
    ...{ name, notes, alarmPhotoUrl, preReminderDuration },
    source: AlarmCreationSources.CREATED_BY_DEEP_LINK,
  };
  const copy = {
    ...makeAlarm(form, creator),
    ...readSharedTime(shared),
    parentLink: { url, alarmId: id, creatorName: shared.creatorName, creatorId: shared.creator },
  };
  return willRing(copy) ? copy : undefined;
}

/**
 * The copy after its follower has taken over what became of the shared alarm since. One that was done with rings at its
 * new time, too, unless the follower had switched it off (`isSwitchedOff`).
 */
export function refreshCopy(copy: Alarm, shared: Alarm, isSwitchedOff: boolean): Alarm {
  const now = session.now();
  const { name, notes = '', alarmPhotoUrl = '', cascadingAlarmInterval = null } = shared;
  const time = readSharedTime(shared);
  const isNewTime = isTimeEdited(copy, { ...copy, ...time }, now);
  return {
    ...copy,
    ...{ name, notes, alarmPhotoUrl, cascadingAlarmInterval },
    ...(isNewTime && { ...time, status: copy.status || (!isSwitchedOff && willRing(time)) }),
    ...{ lastUpdatedAt: now, historyStartDate: now, release: session.settings().release, link: null },
  };
}

/** Whether a refresh would change what the follower hears or sees. Whom the copy alerts, and when, is its own matter. */
export function isOutdated(copy: Alarm, shared: Alarm): boolean {
  const { cascadingAlarmInterval } = copy;
  return isAlarmEditedForSubscribers(copy, { ...refreshCopy(copy, shared, false), cascadingAlarmInterval });
}
