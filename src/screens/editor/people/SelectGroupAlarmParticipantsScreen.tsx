import { AlarmTypes } from '../../../core/constants/alarm';
import { AlertDurations } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import type { AlarmGroup, AlarmParticipant } from '../../../model/records/alarm';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { SafeAreaScreenContainer } from '../../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { openNewAlarm } from '../openNewAlarm';
import { ParticipantPicker } from './ParticipantPicker';

const alarmType = AlarmTypes.SIMULTANEOUS;

/** A new group alarm begins with who takes part. The form opens above, so that the user can come back. */
export function SelectGroupAlarmParticipantsScreen({
  navigation,
  route,
}: ScreenProps<'SelectGroupAlarmParticipantsScreen'>) {
  const goOn = (selectedContacts: AlarmParticipant[], group: AlarmGroup | null) => {
    if (selectedContacts.length === 0 && !group) {
      const message = I18n.t('selectAtLeastOneParticipantForGroupAlarm');
      showTransientAlert({ message, duration: AlertDurations.LONG });
    } else if (navigation.isFocused()) {
      openNewAlarm(navigation, alarmType, { ...route.params, selectedContacts, selectedGroup: group ?? undefined });
    }
  };
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ParticipantPicker alarmType={alarmType} selectedContacts={[]} selectedGroup={null} onSaveBackups={goOn} />
    </SafeAreaScreenContainer>
  );
}
