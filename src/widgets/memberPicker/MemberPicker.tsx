import { useCallback, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { getObjectWithId } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import { sortedContactListSelector } from '../../state/selectors/contacts';
import type { Dispatch } from '../../state/store';
import type { Person } from '../../ui/routes/routeParams';
import { changeSelection } from '../../ui/lists/SelectListContainer';
import { ChoiceList } from './ChoiceList';
import { InviteFriends, NoContacts } from './NoContacts';
import { showBlockedContact } from './showBlockedContact';
import { usePickerHeader } from './usePickerHeader';

type MemberPickerProps = {
  /** Without it the first tap on somebody is the choice. */
  multiSelect: boolean;
  /** Chosen at first, also people who are no contacts: they are not listed, and are handed back. */
  selectedMembers: readonly Person[];
  /** The host closes the page, or goes on to another. */
  onSaveMembers: (members: Person[]) => void;
};

/** Lets the user choose among the contacts. */
export function MemberPicker({ multiSelect, selectedMembers, onSaveMembers }: MemberPickerProps) {
  const dispatch = useDispatch<Dispatch>();
  const contacts = useSelector((state: RootState) => sortedContactListSelector(state));
  const [selection, setSelection] = useState(selectedMembers);
  const { searchText, searchField } = usePickerHeader(() => onSaveMembers([...selection]));

  const onSelect = useCallback(
    (id: string, select: boolean) => {
      const contact = getObjectWithId(contacts, id);
      if (!contact) {
        return;
      }
      if ('blocked' in contact && contact.blocked) {
        dispatch(showBlockedContact(id, contact.name, 'cantAddContactToGroupBecauseBlocked'));
      } else if (multiSelect) {
        setSelection((current) => changeSelection(current, contact, select, true));
      } else if (select) {
        onSaveMembers([contact]);
      } else {
        setSelection([]);
      }
    },
    [contacts, multiSelect, onSaveMembers, dispatch],
  );

  if (contacts.length === 0) {
    return <InviteFriends />;
  }
  return (
    <>
      {searchField}
      <ChoiceList
        type="contacts"
        choices={contacts}
        selectedIds={selection.map(({ id }) => id)}
        onSelect={onSelect}
        searchText={searchText}
        emptyView={<NoContacts />}
      />
    </>
  );
}
