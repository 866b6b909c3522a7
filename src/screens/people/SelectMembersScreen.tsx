import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import type { Person } from '../../ui/routes/routeParams';
import { MemberPicker } from '../../widgets/memberPicker/MemberPicker';

export function SelectMembersScreen({ navigation, route }: ScreenProps<'SelectMembersScreen'>) {
  const { multiSelect, selectedMembers, onSaveMembers } = route.params;
  const save = (members: Person[]) => {
    onSaveMembers(members);
    removeRoute(navigation, route.key);
  };
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <MemberPicker multiSelect={multiSelect} selectedMembers={selectedMembers} onSaveMembers={save} />
    </SafeAreaScreenContainer>
  );
}
