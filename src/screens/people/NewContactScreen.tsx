import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { showWhile } from '../../sync/line/withProgress';
import { addNewContact } from '../../sync/people/newContact';
import { showAlert } from '../../ui/dialogs/alerts';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { MyText } from '../../ui/texts/MyText';
import { PhoneNumberFields } from '../../widgets/phoneNumber/PhoneNumberFields';
import { findProblems, startInOwnCountry } from './newContact';

/** Adds whoever has a phone number to the contacts, or invites them. */
export function NewContactScreen() {
  const dispatch = useDispatch<Dispatch>();
  const user = useSelector(({ userInfo }: RootState) => userInfo);
  const [name, setName] = useState('');
  const [number, setNumber] = useState(() => startInOwnCountry(user));

  const add = async (): Promise<boolean> => {
    const problems = findProblems(name, number);
    if (problems.length > 0) {
      showAlert(I18n.t('cantAddNewContact'), problems.join('\n'));
      return false;
    }
    const { cca2, countryCode, mobileNumber } = number;
    const status = await showWhile(I18n.t('addingContact'), async (tell) => {
      const outcome = await dispatch(addNewContact({ name, cca2, countryCode, mobileNumber }));
      if (outcome.status === 'failed') {
        tell(outcome.reason);
      }
      return outcome.status;
    });
    if (status === 'failed') {
      return false;
    }
    showTransientAlert({ message: I18n.t(status === 'added' ? 'contactAdded' : 'contactInvited', { name }) });
    return true;
  };
  const onSave = async () => (await dispatch(whenOnline('cantAddNewContact', add))) ?? false;
  const save = useEditPage({ isChanged: false, onSave });

  return (
    <TilePage>
      <Tile>
        <MyText style={styles.info}>{I18n.t('newContactInfo')}</MyText>
      </Tile>
      <Tile>
        <LabelledTextInput
          labelText={I18n.t('contactName')}
          placeholder={I18n.t('enterNameForContact')}
          value={name}
          onValueChange={setName}
          autoCapitalize="words"
        />
        <PhoneNumberFields
          number={number}
          onChange={setNumber}
          onSubmit={save}
          placeholder={I18n.t('enterMobileNumberForContact')}
          countryLabel={I18n.t('pickCountryForContact')}
          numberLabel={I18n.t('contactMobileNumber')}
        />
      </Tile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  info: { padding: 5, lineHeight: 22 },
});
