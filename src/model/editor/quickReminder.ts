import { AlarmCreationModes, AlarmTypes, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { I18n } from '../../core/I18n.ts';
import { session } from '../session.ts';
import { roundUpToNextMin } from '../time/days.ts';
import type { AlarmForm } from './form.ts';
import { createForm } from './newForm.ts';

/** Never before the duration is over: the start of the minute after it. */
export const getReminderTime = (duration: number): number => roundUpToNextMin(session.now() + duration);

/** Of a reminder that was given none. */
export function getReminderName(duration: number): string {
  const hours = Math.floor(duration / MSEC_IN_HOUR);
  const minutes = Math.floor(duration / MSEC_IN_MINUTE) % 60;
  const count = minutes === 0 ? 1 : 2;
  return I18n.t('quickAlarmName', { hours, minutes, count: hours === 0 ? 0 : count });
}

/** A personal alarm that rings once, so long from now. */
export function createReminder(duration: number, name: string, alarmCategoryId?: string): AlarmForm {
  return {
    ...createForm(AlarmTypes.CASCADING, { selectedDate: getReminderTime(duration), alarmCategoryId }),
    name: name || getReminderName(duration),
    creationMode: AlarmCreationModes.QUICK_ALARM,
  };
}
