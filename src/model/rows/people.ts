import { ACCEPT_ALARM, ParticipantStates } from '../../core/constants/alarm.ts';
import { limits } from '../../core/limits.ts';
import { getPeople } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant, ParticipantResponse } from '../records/alarm.ts';

export type ShownPerson = { id: string; name: string; responseStatus?: ParticipantResponse };

/** Who takes part, as far as a row has room for it. */
export type ShownPeople = {
  creator: ShownPerson;
  others: ShownPerson[];
  /** How many more there are. */
  moreCount: number;
};

/** Members who sit out do not count. */
export function getActivePeople(alarm: Alarm): AlarmParticipant[] {
  return getPeople(alarm).filter(({ state }) => state !== ParticipantStates.INACTIVE);
}

export function getShownPeople(alarm: Alarm, creatorName: string): ShownPeople {
  const people = getActivePeople(alarm).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
  const max = limits.maxParticipantsToShowInAlarmSummary;
  const shown = people.length > max ? people.slice(0, max - 1) : people;
  return {
    creator: { id: alarm.creator, name: creatorName, responseStatus: ACCEPT_ALARM },
    others: shown.map(({ id, name, responseStatus }) => ({ id, name, responseStatus })),
    moreCount: people.length - shown.length,
  };
}
