import { getPeople, type Participants } from '../alarm/participants.ts';
import type { Alarm, AlarmParticipant } from '../records/alarm.ts';
import { isSameWhenStored } from '../records/compare.ts';
import { numberContacts, numberMembers } from './answers.ts';

type People = Pick<Alarm, 'backupGroup' | 'backupContacts' | 'recipient'>;

export function pickPeople({ backupGroup, backupContacts, recipient }: Participants): People {
  return { backupGroup, backupContacts, recipient };
}

function mapById(alarm: Participants): Map<string, AlarmParticipant> {
  return new Map(getPeople(alarm).map((participant) => [participant.id, participant]));
}

/** The creator decides who takes part, in which order, and which members are alerted. All else is the participants'. */
function describeChoice(alarm: Participants): object {
  const people = getPeople(alarm).map(({ id, order = 0, state = 'active' }) => [id, { order, state }]);
  return { groupId: alarm.backupGroup?.id, people: Object.fromEntries(people) };
}

/** Who takes part after an edit, with their own entries as they are in `current`. */
export function mergePeople(edited: Participants, previous: Participants, current: Participants): People {
  if (isSameWhenStored(describeChoice(previous), describeChoice(edited))) {
    return pickPeople(current);
  }
  const before = mapById(previous);
  const chosen = mapById(edited);
  const now = mapById(current);
  const isSameList = previous.backupGroup?.id === edited.backupGroup?.id;
  const hasLeft = ({ id }: AlarmParticipant) => isSameList && before.has(id) && !now.has(id);
  const hasJoined = ({ id }: AlarmParticipant) => isSameList && !before.has(id) && !chosen.has(id);

  const mergeOne = (participant: AlarmParticipant): AlarmParticipant => {
    const known = now.get(participant.id);
    const { order, state } = before.get(participant.id) ?? {};
    return known
      ? {
          ...known,
          order: participant.order === order ? known.order : participant.order,
          state: participant.state === state ? known.state : participant.state,
        }
      : participant;
  };
  const merge = (participants: AlarmParticipant[]) => [
    ...participants.filter((participant) => !hasLeft(participant)).map(mergeOne),
    ...getPeople(current).filter(hasJoined),
  ];
  const { backupGroup, backupContacts, recipient } = edited;
  if (recipient) {
    return { backupGroup: null, backupContacts: [], recipient: mergeOne(recipient) };
  }
  if (backupGroup) {
    return {
      backupGroup: { ...backupGroup, members: numberMembers(merge(backupGroup.members)) },
      backupContacts: [],
      recipient: null,
    };
  }
  return { backupGroup: null, backupContacts: numberContacts(merge(backupContacts)), recipient: null };
}
