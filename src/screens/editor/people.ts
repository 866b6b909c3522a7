import { ParticipantStates } from '../../core/constants/alarm';
import type { AlarmForm } from '../../model/editor/form';
import type { AlarmGroup, AlarmParticipant } from '../../model/records/alarm';
import { numberContacts, numberMembers } from '../../model/writes/answers';

export const hasPeople = ({ backupGroup, backupContacts }: AlarmForm): boolean =>
  backupGroup !== null || backupContacts.length > 0;

/** Who is alerted, each with the place that the saved alarm will give them. */
export function listParticipants({ backupGroup, backupContacts }: AlarmForm): AlarmParticipant[] {
  if (!backupGroup) {
    return numberContacts(backupContacts);
  }
  return numberMembers(backupGroup.members)
    .filter(({ state }) => state !== ParticipantStates.INACTIVE)
    .sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
}

/** Pickers know nothing of answers: who took part before keeps the own. */
export function chooseParticipants(
  before: AlarmForm,
  contacts: AlarmParticipant[],
  group: AlarmGroup | null,
): Pick<AlarmForm, 'backupContacts' | 'backupGroup'> {
  const known = new Map(
    [...before.backupContacts, ...(before.backupGroup?.members ?? [])].map((person) => [person.id, person]),
  );
  const keepAnswer = (person: AlarmParticipant) => ({ ...known.get(person.id), ...person });
  return {
    // Only a group leaves members out: whoever is picked by name is to ring.
    backupContacts: contacts.map((person) => ({ ...keepAnswer(person), state: person.state })),
    backupGroup: group && { ...group, members: group.members.map(keepAnswer) },
  };
}
