import type { AlarmGroup, AlarmParticipant } from '../../../model/records/alarm';
import { SafeAreaScreenContainer } from '../../../ui/frames/ScreenContainer';
import { removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { ParticipantPicker } from './ParticipantPicker';

/** Who takes part in the alarm whose form is open. */
export function SelectBackupsScreen({ navigation, route }: ScreenProps<'SelectBackupsScreen'>) {
  const { onSaveBackups, ...given } = route.params;
  const save = (contacts: AlarmParticipant[], group: AlarmGroup | null) => {
    onSaveBackups(contacts, group);
    removeRoute(navigation, route.key);
  };
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ParticipantPicker {...given} onSaveBackups={save} />
    </SafeAreaScreenContainer>
  );
}
