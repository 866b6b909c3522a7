import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getObjectWithId } from '../../core/Utils';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { sortedContactListSelector } from '../../state/selectors/contacts';
import type { Dispatch } from '../../state/store';
import { SearchField } from '../../ui/forms/SearchField';
import { SafeAreaScreenContainer } from '../../ui/frames/ScreenContainer';
import { useEditPage } from '../../ui/frames/useEditPage';
import { changeSelection } from '../../ui/lists/SelectListContainer';
import type { ScreenProps } from '../../ui/navigation/stack';
import { ChoiceList } from '../../widgets/memberPicker/ChoiceList';
import { NoContacts } from '../../widgets/memberPicker/NoContacts';
import { showBlockedContact } from '../../widgets/memberPicker/showBlockedContact';

type Listed = ReturnType<typeof sortedContactListSelector>[number];

/** Hands over whom the user picks beside the present members, who stand above all others and stay chosen. */
export function EditGroupAddMembersScreen({ route }: ScreenProps<'EditGroupAddMembersScreen'>) {
  const { selectedMembers, onSaveMembers } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const contacts = useSelector((state: RootState) => sortedContactListSelector(state));
  const [picked, setPicked] = useState<readonly Listed[]>([]);
  const [searchText, setSearchText] = useState<string>();
  const toggleSearch = () => setSearchText((text) => (text === undefined ? '' : undefined));
  useEditPage({ isChanged: false, onSave: () => onSaveMembers([...picked]), onSearch: toggleSearch });

  const present = selectedMembers.filter(({ id }) => id !== session.userId());
  const isOther = ({ id }: Listed) => id !== session.userId() && !getObjectWithId(present, id);
  const onSelect = (id: string, select: boolean) => {
    const contact = getObjectWithId(contacts, id);
    if (!contact) {
      return;
    }
    if ('blocked' in contact && contact.blocked) {
      dispatch(showBlockedContact(id, contact.name, 'cantAddContactToGroupBecauseBlocked'));
    } else {
      setPicked((current) => changeSelection(current, contact, select, true));
    }
  };

  return (
    <SafeAreaScreenContainer edges={['bottom']}>
      {searchText !== undefined && (
        <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
      )}
      <ChoiceList
        type="contacts"
        choices={[...present.map((member) => ({ ...member, disabled: true })), ...contacts.filter(isOther)]}
        selectedIds={[...present, ...picked].map(({ id }) => id)}
        onSelect={onSelect}
        searchText={searchText ?? ''}
        emptyView={<NoContacts />}
      />
    </SafeAreaScreenContainer>
  );
}
