import { useState } from 'react';
import { hasPeople } from './people';
import type { AlarmForm } from '../../model/editor/form';

/** What is different after a change. */
export type ChangeForm = (change: (form: AlarmForm) => Partial<AlarmForm>) => void;

/** The rows that are there only sometimes. */
type Rows = { endDate: boolean; interval: boolean };

const NONE: Rows = { endDate: false, interval: false };

const findLostRows = (before: AlarmForm, after: AlarmForm): Rows => ({
  endDate: before.repeatType !== '' && after.repeatType === '',
  interval: hasPeople(before) && !hasPeople(after),
});

/** `returning`: rows that one change took away slide in when the next brings them back. */
export function useAlarmForm(start: AlarmForm) {
  const [{ form, returning }, setState] = useState({ form: start, lost: NONE, returning: NONE });
  const change: ChangeForm = (getChanges) =>
    setState((before) => {
      const after = { ...before.form, ...getChanges(before.form) };
      return { form: after, lost: findLostRows(before.form, after), returning: before.lost };
    });
  return { form, returning, change };
}
