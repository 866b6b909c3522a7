import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import { getPeople, withoutPeople } from '../../model/alarm/participants';
import type { AlarmForm } from '../../model/editor/form';
import type { Alarm } from '../../model/records/alarm';
import type { Contact } from '../../model/records/people';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { groupsSelector } from '../../state/selectors/groups';
import { storedContactsSelector } from '../../state/selectors/people';
import { showNews } from '../../ui/dialogs/alerts';
import { hasPeople } from './people/listParticipants';

/** What is different after a change. */
export type ChangeForm = (change: (form: AlarmForm) => Partial<AlarmForm>) => void;

/** The rows that are there only sometimes. */
type Rows = { endDate: boolean; interval: boolean };

const NONE: Rows = { endDate: false, interval: false };

const findLostRows = (before: AlarmForm, after: AlarmForm): Rows => ({
  endDate: before.repeatType !== '' && after.repeatType === '',
  interval: hasPeople(before) && !hasPeople(after),
});

/**
 * A contact who is gone while the form is open leaves it, too, before somebody counts on them. Whoever is in the alarm or in
 * its group takes part without being one.
 */
function useDepartures(form: AlarmForm, change: ChangeForm, stored: Alarm | undefined): void {
  const contacts = useSelector(storedContactsSelector);
  const group = useSelector((state: RootState) => getObjectWithId(groupsSelector(state), form.backupGroup?.id));
  /** Also those who leave while a picker lies above the form. */
  const known = useRef(new Map<string, Contact>());
  useEffect(() => {
    const present = [...contacts, ...(group?.members ?? []), ...(stored ? getPeople(stored) : [])];
    const gone = getPeople(form).flatMap(({ id }) =>
      getObjectWithId(present, id) ? [] : (known.current.get(id) ?? []),
    );
    contacts.forEach((contact) => known.current.set(contact.id, contact));
    if (gone.length > 0 && session.userId()) {
      const ids = gone.map(({ id }) => id);
      change((latest) => withoutPeople(latest, ids));
      const title = I18n.t(form.type === 'Personal' ? 'backups' : 'participants');
      const message = gone.map(({ name }) => I18n.t('noLongerYourContact', { name })).join('\n');
      showNews({ title, message, buttons: [{ text: I18n.t('ok') }] });
    }
  });
}

/** `returning`: rows that one change took away slide in when the next brings them back. */
export function useAlarmForm(start: AlarmForm, stored?: Alarm) {
  const [{ form, returning }, setState] = useState({ form: start, lost: NONE, returning: NONE });
  const change: ChangeForm = (getChanges) =>
    setState((before) => {
      const after = { ...before.form, ...getChanges(before.form) };
      return { form: after, lost: findLostRows(before.form, after), returning: before.lost };
    });
  useDepartures(form, change, stored);
  return { form, returning, change };
}
