import { StyleSheet } from 'react-native';
import { I18n } from '../../../core/I18n';
import { ActionButton } from '../../../ui/controls/ActionButton';
import { HorizontalLine } from '../../../ui/controls/lines';
import { Tile, TilePage } from '../../../ui/frames/TilePage';
import { MyText, SecondaryText } from '../../../ui/texts/MyText';
import type { EnteredNumber } from '../../../widgets/phoneNumber/enteredNumber';
import { PhoneNumberFields } from '../../../widgets/phoneNumber/PhoneNumberFields';
import type { VerificationPurpose } from '../code/sendVerificationCode';

const instructions = {
  userRegistration: 'confirmCountryCodeAndEnterNumber',
  updatePhoneNumber: 'confirmCountryCodeAndEnterUpdatedPhoneNumber',
} as const;

type PhoneNumberFormProps = {
  purpose: VerificationPurpose;
  number: EnteredNumber;
  onChange: (number: EnteredNumber) => void;
  onContinue: () => void;
};

export function PhoneNumberForm({ purpose, number, onChange, onContinue }: PhoneNumberFormProps) {
  return (
    <TilePage>
      <Tile>
        <MyText style={styles.instruction}>{I18n.t(instructions[purpose])}</MyText>
        <HorizontalLine style={styles.line} />
        <PhoneNumberFields
          number={number}
          onChange={onChange}
          onSubmit={onContinue}
          placeholder={I18n.t('enterMobileNumber')}
        />
      </Tile>
      <ActionButton label={I18n.t('continue')} onPress={onContinue} containerStyle={styles.button} />
      <SecondaryText style={styles.note}>{I18n.t('verficationCodeInfo')}</SecondaryText>
      <SecondaryText style={styles.note}>{I18n.t('carrierChargesMayApply')}</SecondaryText>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  instruction: { padding: 5, paddingBottom: 15, lineHeight: 22 },
  line: { marginLeft: 5, marginRight: 5 },
  button: { margin: 15 },
  note: { textAlign: 'center', marginHorizontal: 20, marginBottom: 5 },
});
