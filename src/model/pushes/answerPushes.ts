import { AlarmCreationModes, REJECT_ALARM } from '../../core/constants/alarm.ts';
import { limits } from '../../core/limits.ts';
import { findOwnParticipant, getActivePeople, getPeople } from '../alarm/participants.ts';
import type { NamedAnswer } from '../answers/effects.ts';
import { occurrenceAnswers } from '../answers/occurrenceAnswers.ts';
import { getPlaces } from '../answers/places.ts';
import type { Alarm, ParticipantResponse } from '../records/alarm.ts';
import { getBuddyInterval } from '../rings/distances.ts';
import { getOccurrenceAfter } from '../rings/occurrences.ts';
import { ringsAround } from '../rings/rings.ts';
import { session } from '../session.ts';
import { getPassedTime } from '../time/sharedTime.ts';
import { getPeopleWhoTakePart } from './alarmPushes.ts';
import { createPush, describeAlarm, describeNewTime, describeWithSender } from './notificationInfo.ts';
import type { Push, PushKey } from './push.ts';

/** In a large group, and for an alarm that rings at once, the answers of all would be too many messages for each. */
function findWhoHearsOfGroupAnswer(alarm: Alarm): string[] {
  const { creator, creationMode } = alarm;
  const people = getActivePeople(alarm).map(({ id }) => id);
  const isLarge = getPeople(alarm).length > limits.maxNumParticipantsForFullNotifications;
  const isForCreator = creationMode === AlarmCreationModes.INSTANT_ALARM || (isLarge && creator !== session.userId());
  const receivers = isForCreator ? [creator] : [...new Set([...people, creator])];
  return receivers.filter((id) => id !== session.userId());
}

/** A skip that comes when the next occurrence has begun is no news. */
function isOldSkip({ response, occurrenceTime }: NamedAnswer, alarm: Alarm): boolean {
  const next = response === 'Skip' ? getOccurrenceAfter(alarm, occurrenceTime) : undefined;
  return next !== undefined && next - getBuddyInterval(alarm) <= session.sharedNow();
}

function findPushKey({ name, response }: NamedAnswer): PushKey | undefined {
  const { push } = occurrenceAnswers[name];
  if (typeof push !== 'object') {
    return push;
  }
  return response === 'Confirm' || response === 'Decline' ? push[response] : undefined;
}

/** Who hears of an answer to one occurrence. `alarm`: as it is now. */
export function getPushesForAnswer(answer: NamedAnswer, alarm: Alarm): Push[] {
  const key = findPushKey(answer);
  if (!key || isOldSkip(answer, alarm)) {
    return [];
  }
  switch (occurrenceAnswers[answer.name].receivers) {
    case 'participants':
      return getPeopleWhoTakePart(alarm).map(({ id }) => createPush(id, key, describeAlarm(alarm)));
    case 'creator': {
      const { alarmCreatorName: _, ...data } = describeAlarm(alarm);
      return [createPush(alarm.creator, key, { ...data, alarmRecipientName: alarm.recipient?.name })];
    }
    case 'everybody':
      return findWhoHearsOfGroupAnswer(alarm).map((id) => createPush(id, key, describeWithSender(alarm)));
    default:
      return [];
  }
}

/** Phones that are closed ring by the places that they know. `before`: as they know them. */
export function tellOfNewPlaces(alarm: Alarm, before: Alarm): Push[] {
  const earlier = new Map(getPeople(before).map(({ id, order }) => [id, order]));
  const places = getPlaces(getPeople(alarm));
  return getPeopleWhoTakePart(alarm)
    .filter(({ id }) => earlier.get(id) !== places.get(id))
    .map(({ id }) =>
      createPush(id, 'AlarmRingsChangedNotification', describeNewTime(alarm, places.get(id), before, earlier.get(id))),
    );
}

/**
 * Who hears that the signed-in user takes part in an alarm, or does not. `alarm`: with the answer; `before`: as it was
 * when it was answered.
 */
export function getPushesForResponse(alarm: Alarm, before: Alarm): Push[] {
  const response: ParticipantResponse | undefined = findOwnParticipant(alarm)?.responseStatus;
  const key =
    response === REJECT_ALARM ? 'ParticipantAlarmDeclinedNotification' : 'ParticipantAlarmAcceptedNotification';
  const willRing = alarm.status && ringsAround(alarm, session.userId(), getPassedTime()).next;
  return [
    ...(willRing ? [createPush(alarm.creator, key, describeWithSender(alarm))] : []),
    ...(alarm.type === 'Personal' ? tellOfNewPlaces(alarm, before) : []),
  ];
}
