import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ParticipantStates } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import { isActive } from '../../model/groups/memberOrder';
import { session } from '../../model/session';
import { readMemberStates, type MemberState } from '../../sync/people/groupChanges';
import { MySwitch } from '../../ui/controls/MySwitch';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { useEditPage } from '../../ui/frames/useEditPage';
import { ComponentListWithSectionsView } from '../../ui/lists/ComponentListWithSectionsView';
import type { ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type MemberRowProps = MemberState & { onSwitch: (id: string, isAllowed: boolean) => void };

function MemberRow({ id, name, state, onSwitch }: MemberRowProps) {
  return (
    <View style={styles.row}>
      <MyText numberOfLines={1} style={styles.name}>
        {name}
      </MyText>
      <MySwitch aria-label={name} value={isActive({ state })} onValueChange={(on) => onSwitch(id, on)} />
    </View>
  );
}

/** Whose alarms for the group alert one of its members. */
export function ChangeGroupMemberStateScreen({ route }: ScreenProps<'ChangeGroupMemberStateScreen'>) {
  const { groupId, groupName, members, memberToChange, updateMemberState } = route.params;
  const { darkTint, lightPrimary } = useColorTheme();
  const [given, setGiven] = useState<readonly MemberState[]>([]);
  const [states, setStates] = useState(given);

  useEffect(() => {
    let isOpen = true;
    const others = members.filter(({ id }) => id !== memberToChange.id);
    void readMemberStates(groupId, memberToChange.id, others).then((read) => {
      if (isOpen) {
        setGiven(read);
        setStates(read);
      }
    });
    return () => {
      isOpen = false;
    };
  }, [groupId, members, memberToChange.id]);

  const onSave = () => {
    const changed = states.filter(({ id, state }) => getObjectWithId(given, id)?.state !== state);
    if (changed.length > 0) {
      updateMemberState(memberToChange.id, changed);
    }
  };
  // Whoever goes back leaves all as it was.
  useEditPage({ isChanged: false, onSave });

  const onSwitch = (id: string, isAllowed: boolean) => {
    const state = isAllowed ? ParticipantStates.ACTIVE : ParticipantStates.INACTIVE;
    setStates((current) => current.map((member) => (member.id === id ? { ...member, state } : member)));
  };
  const sections = [
    { title: I18n.t('allowed'), data: states.filter(isActive) },
    { title: I18n.t('notAllowed'), data: states.filter((member) => !isActive(member)) },
  ].filter(({ data }) => data.length > 0);
  const count = memberToChange.id === session.userId() ? 0 : 1;
  const hint = I18n.t('changeGroupMemberStateText', { count, memberName: memberToChange.name, groupName });
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ComponentListWithSectionsView
        data={sections}
        component={MemberRow}
        otherProps={{ onSwitch }}
        sectionBackgroundColor={lightPrimary}
        renderSeparator
        header={<MyText style={[styles.hint, { color: darkTint }]}>{hint}</MyText>}
      />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, lineHeight: 22 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  name: { flex: 1, paddingHorizontal: 15 },
});
