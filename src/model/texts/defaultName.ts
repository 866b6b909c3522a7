import { I18n } from '../../core/I18n.ts';
import type { AlarmType } from '../records/alarm.ts';

const defaultNames = {
  Personal: 'defaultPersonalAlarmName',
  Group: 'defaultGroupAlarmName',
  Recipient: 'defaultRecipientAlarmName',
} as const;

/** Of an alarm that was given none. */
export function getDefaultAlarmName(type: AlarmType): string {
  return I18n.t(defaultNames[type]);
}
