import { AlarmCreationSources } from '../../core/constants/alarm.ts';
import { createPushKey } from '../pushKey.ts';
import type { Alarm } from '../records/alarm.ts';
import { getStartOfRule } from '../rings/beginning.ts';
import { getTimezoneOfAlarm, showClockTime } from './clockTime.ts';
import type { AlarmForm } from './form.ts';
import { pickParticipant } from './makeAlarm.ts';
import { fillForm } from './fillForm.ts';

/**
 * The form of a new alarm like an own one. It begins when that one began, and takes over the people, but nothing that
 * they answered or chose for themselves.
 */
export function copyAlarm(alarm: Alarm, alarmCategoryId: string): AlarmForm {
  const { backupContacts, backupGroup, recipient, ...form } = fillForm(alarm, alarmCategoryId || undefined);
  return {
    ...form,
    id: createPushKey(),
    date: showClockTime(getStartOfRule(alarm), getTimezoneOfAlarm(alarm)),
    source: AlarmCreationSources.DUPLICATED,
    backupContacts: backupContacts.map(pickParticipant),
    backupGroup: backupGroup && {
      id: backupGroup.id,
      name: backupGroup.name,
      members: backupGroup.members.map(pickParticipant),
    },
    recipient: recipient && pickParticipant(recipient),
  };
}
