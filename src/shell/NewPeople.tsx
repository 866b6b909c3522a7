import { useNavigation } from '@react-navigation/native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../core/I18n';
import { onAddContact } from '../device/ContactUtils';
import type { RootState } from '../state/rootReducer';
import { sortedContactListSelector } from '../state/selectors/contacts';
import { sortedGroupListSelectorForAlarmParticipant } from '../state/selectors/groups';
import type { Dispatch } from '../state/store';
import { whenOnline } from '../sync/account/NetworkUtils';
import { ActionButton } from '../ui/controls/ActionButton';
import { navigate, pop, push } from '../ui/navigation/stack';

/** Alerts somebody at once. */
function InstantAlarms() {
  const navigation = useNavigation();
  const contacts = useSelector((state: RootState) => sortedContactListSelector(state));
  const groups = useSelector((state: RootState) => sortedGroupListSelectorForAlarmParticipant(state));
  const start = { alarmType: 'Group', onClose: () => pop(navigation) } as const;
  return (
    <>
      {groups.map((group) => (
        <ActionButton
          key={group.id}
          label={`Alert ${group.name}`}
          onPress={() => push(navigation, 'NewInstantAlarmScreen', { ...start, selectedGroup: group })}
        />
      ))}
      {contacts.map((contact) => (
        <ActionButton
          key={contact.id}
          label={`Alert ${contact.name}`}
          onPress={() => push(navigation, 'NewInstantAlarmScreen', { ...start, selectedContacts: [contact] })}
        />
      ))}
    </>
  );
}

export function NewPeople() {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const openNewGroup = () => dispatch(whenOnline('cantAddNewGroup', () => navigate(navigation, 'NewGroupScreen')));
  return (
    <>
      <ActionButton label={I18n.t('newContact')} onPress={() => onAddContact(navigation)} />
      <ActionButton label={I18n.t('newGroup')} onPress={() => void openNewGroup()} />
      <InstantAlarms />
    </>
  );
}
