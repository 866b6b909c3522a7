import { getActivePeople } from '../../../model/alarm/participants';
import type { AlarmForm, EditedAlarm } from '../../../model/editor/form';
import { readPeople } from '../../../model/editor/makeAlarm';
import type { AlarmParticipant } from '../../../model/records/alarm';

export const hasPeople = ({ backupGroup, backupContacts }: AlarmForm): boolean =>
  backupGroup !== null || backupContacts.length > 0;

/** Who is alerted once the form is saved, in their turn. */
export const listParticipants = (form: AlarmForm, edited?: EditedAlarm): AlarmParticipant[] =>
  getActivePeople(readPeople(form, edited)).sort((a, b) => (a.order ?? 0) - (b.order ?? 0));
