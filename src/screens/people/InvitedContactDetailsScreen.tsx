import { useEffectEvent, useLayoutEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { getObjectWithId } from '../../core/Utils';
import type { InvitedContact } from '../../model/records/people';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { removeInvitation, renameInvitation } from '../../sync/people/contactChanges';
import { ActionButton } from '../../ui/controls/ActionButton';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { LabelledText } from '../../ui/forms/LabelledText';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { EntityNotFound } from '../../ui/frames/EntityNotFound';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useLasting } from '../../ui/frames/useLasting';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { showContactInviteShareSheet } from '../../ui/phone/sharing';
import { saveContactName } from './saveContactName';

const explainNumber = () =>
  showTransientAlert({ message: I18n.t('cantEditContactMobileNumber'), duration: AlertDurations.LONG });

type DetailsProps = Pick<ScreenProps<'InvitedContactDetailsScreen'>, 'navigation'> & {
  contact: InvitedContact;
  /** The invitation is still there. */
  isWaiting: boolean;
  close: () => void;
};

function Details({ contact, isWaiting, navigation, close }: DetailsProps) {
  const dispatch = useDispatch<Dispatch>();
  const [name, setName] = useState(contact.name);
  const closeIf = (isDone: boolean | undefined) => isDone && close();
  const save = async () =>
    closeIf(await dispatch(saveContactName(name, (newName) => renameInvitation(contact.id, newName))));
  const remove = useEffectEvent(async () =>
    closeIf(await dispatch(whenOnline('cantDeleteContact', () => dispatch(removeInvitation(contact.id))))),
  );
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <HeaderButton icon="ic_delete_tall" label={I18n.t('deleteContact')} onPress={() => void remove()} />
      ),
    });
  }, [navigation]);

  return (
    <>
      <TilePage>
        <Tile>
          <LabelledTextInput
            labelText={I18n.t('name')}
            placeholder={I18n.t('enterNameForContact')}
            value={name}
            onValueChange={setName}
            autoCapitalize="words"
            textInputProps={{ editable: isWaiting }}
          />
          <LabelledText
            label={I18n.t('mobileNumber')}
            text={contact.mobileNumber}
            onPress={explainNumber}
            style={{ borderBottomWidth: 0 }}
          />
        </Tile>
        {name !== contact.name && (
          <ActionButton label={I18n.t('save')} onPress={() => void save()} containerStyle={{ marginTop: 10 }} />
        )}
      </TilePage>
      <ScreenFooter
        footerText={I18n.t('contactNotRegistered', { contactName: name })}
        footerLinkText={I18n.t('inviteAgain')}
        onFooterLinkClick={() => showContactInviteShareSheet(name)}
      />
    </>
  );
}

/** Somebody whom the user has invited, and who does not use the app yet. */
export function InvitedContactDetailsScreen({ navigation, route }: ScreenProps<'InvitedContactDetailsScreen'>) {
  const { contactId } = route.params;
  const found = useSelector(({ contacts }: RootState) => getObjectWithId(contacts.invitedContacts, contactId));
  const contact = useLasting(contactId, found);
  const close = () => removeRoute(navigation, route.key);
  return (
    <ScreenContainer>
      {contact ? (
        <Details
          key={contactId}
          contact={contact}
          isWaiting={found !== undefined}
          navigation={navigation}
          close={close}
        />
      ) : (
        <EntityNotFound entityType={I18n.t('entityContact')} goBack={close} />
      )}
    </ScreenContainer>
  );
}
