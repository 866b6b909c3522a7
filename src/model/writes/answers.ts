import { ACCEPT_ALARM, ALARM_RESPONSE_PENDING, AlarmTypes } from '../../core/constants/alarm.ts';
import { changeParticipants, getPeople } from '../alarm/participants.ts';
import { getPlaces } from '../answers/places.ts';
import type { Alarm, AlarmParticipant, ParticipantResponse } from '../records/alarm.ts';
import { getWholeOccurrenceAfter } from '../rings/beginning.ts';
import { getBuddyInterval } from '../rings/distances.ts';

/** Whoever had accepted, and is asked about another time, declines single rings as before. */
export function withdrawAnswer(participant: AlarmParticipant): AlarmParticipant {
  const { responseStatus = ALARM_RESPONSE_PENDING, hadAccepted } = participant;
  const isKept = responseStatus === ACCEPT_ALARM || (responseStatus === ALARM_RESPONSE_PENDING && hadAccepted);
  return { ...participant, responseStatus: ALARM_RESPONSE_PENDING, hadAccepted: isKept || undefined };
}

/** What has been said and done about an alarm no longer counts: the participant is asked again. */
export function askAgain(participant: AlarmParticipant): AlarmParticipant {
  return { ...withdrawAnswer(participant), seenOn: null, deliveredOn: null };
}

function isMovedForParticipants(alarm: Alarm, previous: Alarm, time: number): boolean {
  const interval = alarm.cascadingAlarmInterval;
  const previousInterval = previous.cascadingAlarmInterval;
  return (
    getWholeOccurrenceAfter(alarm, time) !== getWholeOccurrenceAfter(previous, time) ||
    getBuddyInterval(alarm) !== getBuddyInterval(previous) ||
    Boolean(interval && previousInterval && interval !== previousInterval)
  );
}

/** A buddy is asked again even after declining: the alarm is made for nobody else. */
function getAnswerToMovedAlarm({ type }: Alarm, answer: ParticipantResponse): ParticipantResponse {
  return answer === ACCEPT_ALARM || type === AlarmTypes.RECIPIENT ? ALARM_RESPONSE_PENDING : answer;
}

/**
 * The alarm with its participants' answers and marks as they are after a change made at `time`. Who had accepted
 * another time is asked again, who had declined stays out. Without `previous` the alarm is new, and nobody has answered.
 */
export function carryAnswersOver(alarm: Alarm, previous: Alarm | undefined, time: number): Alarm {
  if (!previous) {
    return changeParticipants(alarm, askAgain);
  }
  const known = new Map(getPeople(previous).map((participant) => [participant.id, participant]));
  const isMoved = isMovedForParticipants(alarm, previous, time);
  return changeParticipants(alarm, (participant) => {
    const {
      responseStatus = ALARM_RESPONSE_PENDING,
      seenOn = null,
      deliveredOn = null,
    } = known.get(participant.id) ?? {};
    return isMoved
      ? {
          ...askAgain({ ...participant, responseStatus }),
          responseStatus: getAnswerToMovedAlarm(alarm, responseStatus),
        }
      : { ...participant, responseStatus, seenOn, deliveredOn };
  });
}

/**
 * Who declined comes last, wherever the list shows them: a place in the middle would have the others wait for nobody.
 */
export function numberMembers(members: AlarmParticipant[]): AlarmParticipant[] {
  const places = getPlaces(members);
  return members.map((member) => ({ ...member, order: places.get(member.id) }));
}

/** Each participant in the place that the backend gives after an answer. */
export function putInPlaces(alarm: Alarm): Alarm {
  const places = getPlaces(getPeople(alarm));
  return changeParticipants(alarm, (one) => ({ ...one, order: places.get(one.id) }));
}

/** The order in which they ring is the order in which they are listed. */
export function numberContacts(contacts: AlarmParticipant[]): AlarmParticipant[] {
  return numberMembers(contacts.map((contact, index) => ({ ...contact, order: index + 1 })));
}
