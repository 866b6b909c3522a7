import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { I18n } from '../../core/I18n';
import { sanitizePhoneNumber } from '../../core/Utils';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { deleteAccount } from '../../sync/account/deleteAccount';
import { ActionButton } from '../../ui/controls/ActionButton';
import { showAlert } from '../../ui/dialogs/alerts';
import { LabelledMultiLineTextInput } from '../../ui/forms/LabelledTextInput';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { HAIRLINE } from '../../ui/hairline';
import { resetNavigation, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { useEnd } from './useEnd';

/** What somebody without a phone number types. */
const USUAL_CONFIRMATION = '1234567890';

const LOSSES = [
  'deleteAccountDeleteAlarms',
  'deleteAccountDeleteRecipientAlarms',
  'deleteAccountRemoveFromGroups',
] as const;

/** Says what is lost with the account, and deletes it once the user has typed the phone number. */
export function DeleteAccountConfirmationScreen({ navigation }: ScreenProps<'DeleteAccountConfirmationScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const { textColor, darkTint, mediumTint, textBackgroundColor } = useColorTheme();
  const confirmationString = useSelector(({ userInfo }: RootState) => userInfo.mobileNumber) || USUAL_CONFIRMATION;
  const [mobileNumber, setMobileNumber] = useState('');
  const [feedback, setFeedback] = useState('');
  const [hasFailed, setHasFailed] = useState(false);
  const instruction = I18n.t('typeConfirmationStringToDeleteAccount', { confirmationString });

  const startAnew = () => resetNavigation(navigation, [{ name: 'InitialStartupScreen' }], 0);
  useEnd(hasFailed, startAnew);

  const onDeleteAccount = () => {
    if (sanitizePhoneNumber(mobileNumber) !== confirmationString) {
      showAlert(I18n.t('error'), instruction);
      return;
    }
    void dispatch(deleteAccount(feedback, startAnew)).then((isDeleted) => setHasFailed(!isDeleted));
  };

  return (
    <TilePage>
      <Tile>
        <MyText style={[styles.text, styles.warning]}>{I18n.t('deleteAccountWarningHeader')}</MyText>
        {LOSSES.map((loss) => (
          <MyText key={loss} style={styles.text}>
            {I18n.t(loss)}
          </MyText>
        ))}
        <MyText style={[styles.text, styles.footer]}>{I18n.t('deleteAccountWarningFooter')}</MyText>
      </Tile>
      <LabelledMultiLineTextInput
        labelText={I18n.t('howCanWeImprove')}
        value={feedback}
        onValueChange={setFeedback}
        textInputStyle={styles.feedback}
        style={[styles.frame, { borderColor: darkTint, backgroundColor: textBackgroundColor }]}
      />
      <Tile>
        <MyText style={styles.text}>{instruction}</MyText>
        <ThemedTextInput
          aria-label={instruction}
          style={[styles.number, { color: textColor, borderBottomColor: darkTint }]}
          value={mobileNumber}
          onChangeText={setMobileNumber}
          placeholder={confirmationString}
          placeholderTextColor={mediumTint}
          keyboardType="phone-pad"
          autoCorrect={false}
          underlineColorAndroid="transparent"
        />
      </Tile>
      <ActionButton
        label={I18n.t('deleteAccount')}
        color={colors.red}
        onPress={onDeleteAccount}
        containerStyle={styles.button}
      />
    </TilePage>
  );
}

const styles = StyleSheet.create({
  text: { padding: 5, lineHeight: 22 },
  warning: { color: colors.red, fontWeight: 'bold' },
  footer: { paddingTop: 15 },
  frame: { borderWidth: HAIRLINE, borderRadius: 10, margin: 10, padding: 10 },
  feedback: { height: 50 },
  number: { marginHorizontal: 5, paddingVertical: 10, borderBottomWidth: HAIRLINE },
  button: { margin: 15 },
});
