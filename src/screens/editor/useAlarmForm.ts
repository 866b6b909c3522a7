import { useEffect, useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { getPeople, withoutPeople } from '../../model/alarm/participants';
import type { AlarmForm } from '../../model/editor/form';
import type { Contact } from '../../model/records/people';
import { session } from '../../model/session';
import { storedContactsSelector } from '../../state/selectors/people';
import { showNews } from '../../ui/dialogs/alerts';
import { hasPeople } from './people';

/** What is different after a change. */
export type ChangeForm = (change: (form: AlarmForm) => Partial<AlarmForm>) => void;

/** The rows that are there only sometimes. */
type Rows = { endDate: boolean; interval: boolean };

const NONE: Rows = { endDate: false, interval: false };

const findLostRows = (before: AlarmForm, after: AlarmForm): Rows => ({
  endDate: before.repeatType !== '' && after.repeatType === '',
  interval: hasPeople(before) && !hasPeople(after),
});

/** Whoever leaves Quorel while the form is open leaves it, too, before somebody counts on them. */
function useDepartures(form: AlarmForm, change: ChangeForm): void {
  const contacts = useSelector(storedContactsSelector);
  /** Also those who leave while a picker lies above the form. */
  const known = useRef(new Map<string, Contact>());
  useEffect(() => {
    const gone = getPeople(form).flatMap(({ id }) => {
      const contact = contacts.some((present) => present.id === id) ? undefined : known.current.get(id);
      return contact ?? [];
    });
    contacts.forEach((contact) => known.current.set(contact.id, contact));
    if (gone.length > 0 && session.userId()) {
      const ids = gone.map(({ id }) => id);
      change((latest) => withoutPeople(latest, ids));
      const title = I18n.t(form.type === 'Personal' ? 'backups' : 'participants');
      const message = gone.map(({ name }) => I18n.t('noLongerUsesQuorel', { name })).join('\n');
      showNews({ title, message, buttons: [{ text: I18n.t('ok') }] });
    }
  });
}

/** `returning`: rows that one change took away slide in when the next brings them back. */
export function useAlarmForm(start: AlarmForm) {
  const [{ form, returning }, setState] = useState({ form: start, lost: NONE, returning: NONE });
  const change: ChangeForm = (getChanges) =>
    setState((before) => {
      const after = { ...before.form, ...getChanges(before.form) };
      return { form: after, lost: findLostRows(before.form, after), returning: before.lost };
    });
  useDepartures(form, change);
  return { form, returning, change };
}
