import { useState } from 'react';
import { useDispatch } from 'react-redux';
import { ParticipantStates } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { getObjectWithId } from '../../../core/Utils';
import type { TextKey } from '../../../i18n/en';
import type { AlarmGroup, AlarmParticipant } from '../../../model/records/alarm';
import type { Dispatch } from '../../../state/store';
import { showAlert } from '../../../ui/dialogs/alerts';
import { changeSelection } from '../../../ui/lists/SelectListContainer';
import { showBlockedContact } from '../../../widgets/memberPicker/showBlockedContact';

function ask(question: TextKey, onYes: () => void): void {
  showAlert(I18n.t('confirm'), I18n.t(question), [{ text: I18n.t('no') }, { text: I18n.t('yes'), onPress: onYes }]);
}

type Config = Pick<AlarmParticipant, 'id' | 'order' | 'state'>;

/** Those who are in the group `now`. Whoever came after the alarm was made is left out until its creator says otherwise. */
export const listMembers = (group: AlarmGroup, now: Pick<AlarmGroup, 'members'> = group): AlarmParticipant[] =>
  now.members.map(
    (member) => getObjectWithId(group.members, member.id) ?? { ...member, state: ParticipantStates.INACTIVE },
  );

/** Of the listed members as they are set up only the places and states count. */
const configureMembers = (group: AlarmGroup, listed: AlarmParticipant[], config: readonly Config[]): AlarmGroup => ({
  ...group,
  members: [
    ...listed.map((member) => {
      const { order, state } = getObjectWithId(config, member.id) ?? member;
      return { ...member, order, state };
    }),
    ...group.members.filter(({ id }) => !getObjectWithId(listed, id)),
  ],
});

/** Contacts or one group take part, never both: who changes from one to the other is asked first. */
export function useParticipantChoice(givenContacts: AlarmParticipant[], givenGroup: AlarmGroup | null) {
  const dispatch = useDispatch<Dispatch>();
  const [contacts, setContacts] = useState(givenContacts);
  const [group, setGroup] = useState(givenGroup);

  const changeContact = (contact: AlarmParticipant, select: boolean) => {
    if (contact.blocked) {
      dispatch(showBlockedContact(contact.id, contact.name, 'cantAddContactToAlarmBecauseBlocked'));
    } else {
      setContacts((current) => changeSelection(current, contact, select, true));
    }
  };
  const selectContact = (contact: AlarmParticipant, select: boolean) => {
    if (!group) {
      changeContact(contact, select);
      return;
    }
    ask('selectedGroupUnselected', () => {
      setGroup(null);
      changeContact(contact, select);
    });
  };

  const selectGroup = (chosen: AlarmGroup, select: boolean) => {
    if (contacts.length === 0) {
      setGroup(select ? chosen : null);
      return;
    }
    ask('selectedContactsUnselected', () => {
      setContacts([]);
      setGroup(chosen);
    });
  };

  const removeContact = (id: string) => setContacts((current) => current.filter((contact) => contact.id !== id));

  const configureGroup = (listed: AlarmParticipant[], config: readonly Config[]) =>
    setGroup((current) => current && configureMembers(current, listed, config));

  return { contacts, group, setContacts, selectContact, selectGroup, removeContact, configureGroup };
}
