import { ALARM_RESPONSE_PENDING } from '../../core/constants/alarm.ts';
import { isNameIn } from '../../core/guards.ts';
import { changeParticipants, getPeople } from '../alarm/participants.ts';
import { mergeRingerSettings } from '../alarm/ringerSettings.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { isSameWhenStored } from '../records/compare.ts';
import { omit } from '../records/omit.ts';
import { getWholeOccurrenceAfter } from '../rings/beginning.ts';
import { askAgain, carryAnswersOver } from './answers.ts';
import { mergePeople, pickPeople } from './mergePeople.ts';

/** Whether the answers to occurrences have become worthless: they name times at which nothing rings any more. */
export function hasAlarmPreviousOccurrencesChanged(previous: Alarm, edited: Alarm, time: number): boolean {
  return (
    getWholeOccurrenceAfter({ ...previous, endDate: 0 }, time) !==
      getWholeOccurrenceAfter({ ...edited, endDate: 0 }, time) ||
    previous.repeatType !== edited.repeatType ||
    previous.repeat !== edited.repeat
  );
}

/** Only together do they say when an alarm rings. */
function pickTime(alarm: Alarm) {
  const { date, dateString, firstAlarmDate, endDate, repeatType, repeat } = alarm;
  const { creatorTimezone, creatorTimezoneOffset, timezoneSetting, recipientAlarmInterval } = alarm;
  return {
    ...{ date, dateString, firstAlarmDate, endDate, repeatType, repeat },
    ...{ creatorTimezone, creatorTimezoneOffset, timezoneSetting, recipientAlarmInterval },
  };
}

/** The editor starts from the day of the next occurrence: another `date` is no change if the alarm rings as before. */
export function isTimeEdited(previous: Alarm, edited: Alarm, time: number): boolean {
  const pickChoices = (alarm: Alarm) => [
    alarm.repeatType === '' && alarm.date,
    (alarm.repeatType && alarm.endDate) || null,
    alarm.creatorTimezone,
    alarm.timezoneSetting ?? 'device',
    alarm.recipientAlarmInterval,
  ];
  return (
    hasAlarmPreviousOccurrencesChanged(previous, edited, time) ||
    !isSameWhenStored(pickChoices(previous), pickChoices(edited))
  );
}

/** Whoever switches an alarm on at a new time takes all answers back, also where the next ring is the same. */
function isAskedAgain(edited: Alarm, { id }: AlarmParticipant): boolean {
  const { responseStatus, seenOn, deliveredOn } = getPeople(edited).find((participant) => participant.id === id) ?? {};
  return responseStatus === ALARM_RESPONSE_PENDING && !seenOn && !deliveredOn;
}

/** The other fields that the user changed. What an editor does not know it leaves out, and that is no change. */
function pickEditedFields(previous: Alarm, edited: Alarm): Partial<Alarm> {
  const apart = { ...pickTime(edited), ...pickPeople(edited) };
  const names = Object.keys(edited).filter(isNameIn(edited));
  const untouched = names.filter(
    (name) => name in apart || edited[name] === undefined || isSameWhenStored(edited[name], previous[name]),
  );
  return omit(edited, untouched);
}

/**
 * The alarm as it is after the edit: `previous` is the user's copy before it, `current` what the backend holds now, a
 * day later perhaps. Others went on answering meanwhile, so only what the user changed is changed.
 */
export function mergeEdit(edited: Alarm, previous: Alarm, current: Alarm, time: number): Alarm {
  // The user's own copy tells that the alarm was off: the backend may not have heard of that.
  const isSwitchedOn = edited.status && !previous.status;
  const isNewTime = (isSwitchedOn && edited.date !== previous.date) || isTimeEdited(previous, edited, time);
  const fields = pickEditedFields(previous, edited);
  const merged: Alarm = {
    ...current,
    ...fields,
    ...(fields.ringerSettings && {
      ringerSettings: mergeRingerSettings(fields.ringerSettings, previous.ringerSettings, current.ringerSettings),
    }),
    // An alarm that got a new time is to ring then, even if the old one was marked done meanwhile.
    ...(isNewTime && { ...pickTime(edited), status: edited.status }),
    ...mergePeople(edited, previous, current),
  };
  const answered = carryAnswersOver(merged, current, time);
  // Written once already, the edit finds its own date, and what people have answered since.
  return isSwitchedOn && edited.date !== current.date
    ? changeParticipants(answered, (one) => (isAskedAgain(edited, one) ? askAgain(one) : one))
    : answered;
}
