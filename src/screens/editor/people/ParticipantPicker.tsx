import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { AlarmTypes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getObjectWithId } from '../../../core/Utils';
import type { AlarmGroup, AlarmParticipant, AlarmType } from '../../../model/records/alarm';
import type { RootState } from '../../../state/rootReducer';
import { sortedContactListSelector } from '../../../state/selectors/contacts';
import { sortedGroupListSelectorForAlarmParticipant } from '../../../state/selectors/groups';
import { SegmentedControlComp } from '../../../ui/controls/SegmentedControlComp';
import { Touchable } from '../../../ui/controls/Touchable';
import { Icon } from '../../../ui/icons/Icon';
import { navigate } from '../../../ui/navigation/stack';
import { useColorTheme } from '../../../ui/theme';
import { ChoiceList, Message } from '../../../widgets/memberPicker/ChoiceList';
import { InviteFriends } from '../../../widgets/memberPicker/NoContacts';
import { usePickerHeader } from '../../../widgets/memberPicker/usePickerHeader';
import { SelectedStrip } from './SelectedStrip';
import { listMembers, useParticipantChoice } from './useParticipantChoice';

type ParticipantPickerProps = {
  alarmType: AlarmType;
  selectedContacts: AlarmParticipant[];
  selectedGroup: AlarmGroup | null;
  /** The host closes the page, or goes on to another. */
  onSaveBackups: (contacts: AlarmParticipant[], group: AlarmGroup | null) => void;
};

/** Lets the user choose who takes part in a personal or group alarm, and in which turn they are alerted. */
export function ParticipantPicker(props: ParticipantPickerProps) {
  const { alarmType, selectedContacts, selectedGroup, onSaveBackups } = props;
  const navigation = useNavigation();
  const { formFieldIcon } = useColorTheme();
  const contacts = useSelector((state: RootState) => sortedContactListSelector(state));
  const groups = useSelector((state: RootState) => sortedGroupListSelectorForAlarmParticipant(state));
  const [isGroupsShown, setIsGroupsShown] = useState(false);
  const choice = useParticipantChoice(selectedContacts, selectedGroup);
  const { searchText, searchField } = usePickerHeader(() => onSaveBackups(choice.contacts, choice.group));

  if (contacts.length === 0) {
    return <InviteFriends />;
  }

  const { group } = choice;
  const isInTurn = alarmType === AlarmTypes.CASCADING;
  const members = group ? listMembers(group, getObjectWithId(groups, group.id)) : [];
  const canConfigure = group ? members.length > 0 : isInTurn && choice.contacts.length > 1;
  const configure = () =>
    group
      ? navigate(navigation, 'ChangeGroupMembersConfigScreen', {
          groupId: group.id,
          alarmType,
          members,
          updateMembersConfig: (config) => choice.configureGroup(members, config),
          headerTitle: I18n.t('rearrangeParticipants'),
        })
      : navigate(navigation, 'ReorderParticipantsScreen', {
          participants: choice.contacts,
          updateParticipantsOrder: choice.setContacts,
        });

  return (
    <>
      {searchField}
      <View style={styles.selected}>
        <SelectedStrip alarmType={alarmType} group={group} people={choice.contacts} onUnselect={choice.removeContact} />
        {canConfigure && (
          <Touchable aria-label={I18n.t('rearrangeParticipants')} onPress={configure} style={styles.configure}>
            <Icon name="ic_swap_vert" color={formFieldIcon} />
          </Touchable>
        )}
      </View>
      <SegmentedControlComp
        values={[I18n.t('contacts'), I18n.t('groups')]}
        selectedIndex={isGroupsShown ? 1 : 0}
        onChange={(_, index) => setIsGroupsShown(index === 1)}
        style={styles.segments}
      />
      {isGroupsShown ? (
        <ChoiceList
          type="groups"
          choices={groups}
          selectedIds={group ? [group.id] : []}
          onSelect={(id, select) => {
            const chosen = getObjectWithId(groups, id);
            if (chosen) choice.selectGroup(chosen, select);
          }}
          searchText={searchText}
          emptyView={<Message text={I18n.t('noGroupsCreated')} />}
        />
      ) : (
        <ChoiceList
          type="contacts"
          choices={contacts}
          selectedIds={choice.contacts.map(({ id }) => id)}
          onSelect={(id, select) => {
            const chosen = getObjectWithId(contacts, id);
            if (chosen) choice.selectContact(chosen, select);
          }}
          searchText={searchText}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  selected: { flexDirection: 'row', alignItems: 'center', minHeight: 90 },
  configure: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  segments: { margin: 10 },
});
