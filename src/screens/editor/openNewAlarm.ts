import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import type { AlarmType } from '../../model/records/alarm';
import { popToRoot, push, type NavigationHandle } from '../../ui/navigation/stack';
import type { RouteParams } from '../../ui/routes/routeParams';

type Start = NonNullable<RouteParams['SelectAlarmTypeScreen']>;

/**
 * Opens the form, or first asks for the people without whom there is no such alarm. Where the opener has chosen people,
 * even none, nobody is asked for.
 */
export function openNewAlarm(navigation: NavigationHandle, alarmType: AlarmType, start: Start = {}): void {
  const { selectedContacts, selectedGroup, selectedDate } = start;
  const alarmCategoryId = start.alarmCategoryId ?? UNCATEGORIZED_ALARM_CATEGORY_ID;
  const pickerParams = { alarmCategoryId, selectedDate, onClose: start.onClose };
  if (alarmType === 'Group' && !selectedContacts && !selectedGroup) {
    push(navigation, 'SelectGroupAlarmParticipantsScreen', pickerParams);
    return;
  }
  if (alarmType === 'Recipient' && !selectedContacts) {
    push(navigation, 'SelectBuddyAlarmRecipientScreen', pickerParams);
    return;
  }
  push(navigation, 'NewAlarmScreen', {
    alarmType,
    selectedContacts,
    selectedGroup: alarmType === 'Recipient' ? undefined : selectedGroup,
    selectedDate,
    alarmCategoryId,
    onClose: start.onClose ?? (() => popToRoot(navigation)),
  });
}
