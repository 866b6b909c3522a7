import { ACCEPT_ALARM } from '../../core/constants/alarm.ts';
import { limits } from '../../core/limits.ts';
import { getActivePeople } from '../alarm/participants.ts';
import { getShownResponse } from '../answers/places.ts';
import type { Alarm, ParticipantResponse } from '../records/alarm.ts';

export type ShownPerson = { id: string; name: string; responseStatus?: ParticipantResponse };

/** Who takes part, as far as a row has room for it. */
export type ShownPeople = {
  creator: ShownPerson;
  others: ShownPerson[];
  /** How many more there are. */
  moreCount: number;
};

export function getShownPeople(alarm: Alarm, creatorName: string): ShownPeople {
  const people = getActivePeople(alarm).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  const max = limits.maxParticipantsToShowInAlarmSummary;
  const shown = people.length > max ? people.slice(0, max - 1) : people;
  return {
    creator: { id: alarm.creator, name: creatorName, responseStatus: ACCEPT_ALARM },
    others: shown.map((person) => ({ id: person.id, name: person.name, responseStatus: getShownResponse(person) })),
    moreCount: people.length - shown.length,
  };
}
