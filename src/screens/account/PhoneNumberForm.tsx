import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { sanitizePhoneNumber } from '../../core/Utils';
import { I18n } from '../../core/I18n';
import { ActionButton } from '../../ui/controls/ActionButton';
import { HorizontalLine, VerticalLine } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { CountryFlag } from './CountryFlag';
import { CountryPicker } from './CountryPicker';
import { formatTypedNumber, startInCountry, type EnteredNumber } from './enteredNumber';
import type { VerificationPurpose } from './sendVerificationCode';
import { SignUpPage, Tile } from './SignUpPage';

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
  const { textColor, mediumTint } = useColorTheme();
  const [showCountryPicker, setShowCountryPicker] = useState(false);
  const { cca2, countryName, countryCode, countryCodeValues } = number;
  const openCountryPicker = () => setShowCountryPicker(true);
  const field = [styles.field, { color: textColor }];
  return (
    <SignUpPage>
      <Tile>
        <MyText style={styles.instruction}>{I18n.t(instructions[purpose])}</MyText>
        <HorizontalLine style={styles.line} />
        <Touchable onPress={openCountryPicker} style={styles.row}>
          <CountryFlag cca2={cca2} />
          <MyText style={{ flex: 1 }}>{countryName}</MyText>
        </Touchable>
        <HorizontalLine style={styles.line} />
        <View style={styles.row}>
          {countryCodeValues.length > 1 ? (
            <>
              <MyText>+</MyText>
              <ThemedTextInput
                aria-label={I18n.t('editCountryCode')}
                keyboardType="phone-pad"
                value={countryCode}
                onChangeText={(text) => onChange({ ...number, countryCode: text })}
                style={[field, styles.codeField]}
              />
            </>
          ) : (
            <Touchable aria-label={`${countryName} +${countryCode}`} onPress={openCountryPicker} style={styles.code}>
              <MyText>{`+${countryCode}`}</MyText>
            </Touchable>
          )}
          <VerticalLine style={styles.verticalLine} />
          <ThemedTextInput
            aria-label={I18n.t('enterMobileNumber')}
            keyboardType="phone-pad"
            autoCorrect={false}
            placeholder={I18n.t('enterMobileNumber')}
            placeholderTextColor={mediumTint}
            value={formatTypedNumber(number)}
            onChangeText={(text) => onChange({ ...number, mobileNumber: sanitizePhoneNumber(text) })}
            onSubmitEditing={onContinue}
            style={[field, styles.numberField]}
          />
        </View>
      </Tile>
      <ActionButton label={I18n.t('continue')} onPress={onContinue} containerStyle={styles.button} />
      <SecondaryText style={styles.note}>{I18n.t('verficationCodeInfo')}</SecondaryText>
      <SecondaryText style={styles.note}>{I18n.t('carrierChargesMayApply')}</SecondaryText>
      {showCountryPicker && (
        <CountryPicker
          selected={cca2}
          onClose={() => setShowCountryPicker(false)}
          onCountryChange={(country) => {
            setShowCountryPicker(false);
            onChange(startInCountry(country));
          }}
        />
      )}
    </SignUpPage>
  );
}

const styles = StyleSheet.create({
  instruction: { padding: 5, paddingBottom: 15, lineHeight: 22 },
  line: { marginLeft: 0 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 5 },
  code: { justifyContent: 'center', height: 48, minWidth: 40 },
  field: { height: 48, padding: 0 },
  codeField: { width: 90 },
  verticalLine: { height: 24, marginHorizontal: 10 },
  numberField: { flex: 1, minWidth: 0 },
  button: { margin: 15 },
  note: { textAlign: 'center', marginHorizontal: 20, marginBottom: 5 },
});
