import { AlarmTypes } from '../../../core/constants/alarm';
import { AlertDurations } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { SafeAreaScreenContainer } from '../../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../../ui/navigation/stack';
import type { Person } from '../../../ui/routes/routeParams';
import { MemberPicker } from '../../../widgets/memberPicker/MemberPicker';
import { openNewAlarm } from '../openNewAlarm';

/** A new buddy alarm begins with whom it is for. The form opens above, so that the user can come back. */
export function SelectBuddyAlarmRecipientScreen({ navigation, route }: ScreenProps<'SelectBuddyAlarmRecipientScreen'>) {
  const goOn = (selectedContacts: Person[]) => {
    if (selectedContacts.length === 0) {
      const message = I18n.t('selectRecipientForRecipientAlarm');
      showTransientAlert({ message, duration: AlertDurations.LONG });
    } else if (navigation.isFocused()) {
      openNewAlarm(navigation, AlarmTypes.RECIPIENT, { ...route.params, selectedContacts });
    }
  };
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <MemberPicker multiSelect={false} selectedMembers={[]} onSaveMembers={goOn} />
    </SafeAreaScreenContainer>
  );
}
