import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import isEqual from 'react-fast-compare';
import { useDispatch } from 'react-redux';
import { AlarmTypes } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { isActive, moveMember, putInTurn, switchMember, type MemberInTurn } from '../../model/groups/memberOrder';
import type { AsyncAction, Dispatch } from '../../state/store';
import { updateMembersConfig } from '../../sync/people/groupMembers';
import { reachBackend } from '../../sync/account/reach';
import { Separator } from '../../ui/controls/lines';
import { MySwitch } from '../../ui/controls/MySwitch';
import { showAlert } from '../../ui/dialogs/alerts';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { useEditPage } from '../../ui/frames/useEditPage';
import { ComponentListWithSectionsView } from '../../ui/lists/ComponentListWithSectionsView';
import type { ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { MoveArrows } from '../../widgets/memberPicker/MoveArrows';

type Member = MemberInTurn & { name: string };

type MemberRowProps = Member & {
  isInTurn: boolean;
  activeCount: number;
  onMove: (id: string, by: -1 | 1) => void;
  onSwitch: (id: string, active: boolean) => void;
};

function MemberRow({ id, name, order, state, isInTurn, activeCount, onMove, onSwitch }: MemberRowProps) {
  const active = isActive({ state });
  return (
    <View style={styles.row}>
      {isInTurn && active && (
        <MoveArrows name={name} place={order} lastPlace={activeCount} onMove={(by) => onMove(id, by)} />
      )}
      <MyText numberOfLines={1} style={styles.name}>
        {name}
      </MyText>
      <MySwitch aria-label={name} value={active} onValueChange={(on) => onSwitch(id, on)} />
    </View>
  );
}

/** Needs a line, for which the alarm at hand does not wait. */
const applyToFutureAlarms =
  (groupId: string, members: Member[]): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    if (await dispatch(reachBackend())) {
      dispatch(updateMembersConfig(groupId, members));
    } else {
      showAlert(undefined, I18n.t('cantUpdateGroupDefaulConfigWhenOffline'));
    }
  };

/** Which members of a group an alarm alerts, and in which turn. */
export function ChangeGroupMembersConfigScreen({ route }: ScreenProps<'ChangeGroupMembersConfigScreen'>) {
  const { groupId, alarmType, members: givenMembers, updateMembersConfig: handOver } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const { darkTint, lightPrimary } = useColorTheme();
  const [given] = useState(() => putInTurn(givenMembers));
  const [members, setMembers] = useState(given);
  const [isForFuture, setIsForFuture] = useState(false);

  const onSave = (): boolean => {
    if (!members.some(isActive)) {
      showAlert(undefined, I18n.t('atleastOneMemberShouldBeActive'));
      return false;
    }
    if (!isEqual(members, given)) {
      handOver(members);
    }
    if (isForFuture) {
      void dispatch(applyToFutureAlarms(groupId, members));
    }
    return true;
  };
  // Whoever goes back leaves the members as they were.
  useEditPage({ isChanged: false, onSave });

  const inOrder = [...members].sort((a, b) => a.order - b.order);
  const active = inOrder.filter(isActive);
  const inactive = inOrder.filter((member) => !isActive(member));
  const sections = [
    { title: I18n.t('active'), data: active },
    { title: I18n.t('inactive'), data: inactive },
  ].filter(({ data }) => data.length > 0);

  const isInTurn = alarmType === AlarmTypes.CASCADING;
  const hint = I18n.t(
    isInTurn ? 'changeGroupMemberConfigTextForCascadingAlarm' : 'changeGroupMemberConfigTextForSimultaneousAlarm',
  );
  const caption = I18n.t('useAsDefaultGroupConfiguration');
  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      <ComponentListWithSectionsView
        data={sections}
        component={MemberRow}
        otherProps={{
          isInTurn,
          activeCount: active.length,
          onMove: (id: string, by: -1 | 1) => setMembers(moveMember(members, id, by)),
          onSwitch: (id: string, on: boolean) => setMembers(switchMember(members, id, on)),
        }}
        sectionBackgroundColor={lightPrimary}
        renderSeparator
        header={<MyText style={[styles.hint, { color: darkTint }]}>{hint}</MyText>}
        footer={
          <>
            <Separator />
            <View style={styles.row}>
              <MyText style={styles.name}>{caption}</MyText>
              <MySwitch aria-label={caption} value={isForFuture} onValueChange={setIsForFuture} />
            </View>
          </>
        }
      />
    </SafeAreaScreenContainer>
  );
}

const styles = StyleSheet.create({
  hint: { padding: 15, lineHeight: 22 },
  row: { minHeight: 50, flexDirection: 'row', alignItems: 'center', paddingRight: 15 },
  name: { flex: 1, paddingHorizontal: 15 },
});
