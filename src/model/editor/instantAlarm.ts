import { AlarmCreationModes } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import type { AlarmType } from '../records/alarm.ts';
import { session } from '../session.ts';
import { shaveSecondsFromDate } from '../time/days.ts';
import type { AlarmForm } from './form.ts';
import { createForm, type NewAlarmChoices } from './newForm.ts';

/** An alarm that rings for all its people as soon as it is sent. */
export function createInstantAlarm(
  type: AlarmType,
  { selectedContacts, selectedGroup }: Pick<NewAlarmChoices, 'selectedContacts' | 'selectedGroup'>,
  creatorName: string,
): AlarmForm {
  return {
    ...createForm(type, { selectedContacts, selectedGroup }),
    name: selectedGroup
      ? I18n.t('defaultInstantAlarmTitleForGroup', { groupName: selectedGroup.name, creatorName })
      : I18n.t('defaultInstantAlarmTitleForContact', { creatorName }),
    creationMode: AlarmCreationModes.INSTANT_ALARM,
  };
}

/** However long the form was open, the alarm is of the minute in which it is sent. */
export const dateNow = (form: AlarmForm): AlarmForm => ({ ...form, date: shaveSecondsFromDate(session.now()) });
