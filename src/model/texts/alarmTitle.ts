import { I18n } from '../../core/I18n.ts';
import type { AlarmType } from '../records/alarm.ts';

/** Title of the editor. */
export function getAlarmTitle(type: AlarmType | undefined, isEditing = true): string {
  switch (type) {
    case 'Personal':
      return isEditing ? I18n.t('editPersonalAlarm') : I18n.t('newPersonalAlarm');
    case 'Group':
      return isEditing ? I18n.t('editGroupAlarm') : I18n.t('newGroupAlarm');
    case 'Recipient':
      return isEditing ? I18n.t('editRecipientAlarm') : I18n.t('newRecipientAlarm');
    default:
      return isEditing ? I18n.t('editAlarm') : I18n.t('newAlarm');
  }
}
