import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { sanitizePhoneNumber } from '../../core/Utils';
import { HorizontalLine, VerticalLine } from '../../ui/controls/lines';
import { Touchable } from '../../ui/controls/Touchable';
import { ThemedTextInput } from '../../ui/forms/ThemedTextInput';
import { LabelText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { CountryFlag } from './CountryFlag';
import { CountryPicker } from './CountryPicker';
import { formatTypedNumber, startInCountry, type EnteredNumber } from './enteredNumber';

type PhoneNumberFieldsProps = {
  number: EnteredNumber;
  onChange: (number: EnteredNumber) => void;
  onSubmit: () => void;
  placeholder: string;
  /** Above the fields, where the page does not say whose number it asks for. */
  countryLabel?: string;
  numberLabel?: string;
};

/** A country and a number in it. Another country starts with an empty number. */
export function PhoneNumberFields(props: PhoneNumberFieldsProps) {
  const { number, onChange, onSubmit, placeholder, countryLabel, numberLabel } = props;
  const { textColor } = useColorTheme();
  const [showCountryPicker, setShowCountryPicker] = useState(false);
  const { cca2, countryName, countryCode, countryCodeValues } = number;
  const openCountryPicker = () => setShowCountryPicker(true);
  const field = [styles.field, { color: textColor }];
  return (
    <>
      {countryLabel && <LabelText style={styles.label}>{countryLabel}</LabelText>}
      <Touchable onPress={openCountryPicker} style={styles.row}>
        <CountryFlag cca2={cca2} />
        <MyText style={{ flex: 1 }}>{countryName}</MyText>
      </Touchable>
      <HorizontalLine style={styles.line} />
      {numberLabel && <LabelText style={styles.label}>{numberLabel}</LabelText>}
      <View style={styles.row}>
        {countryCodeValues.length > 1 ? (
          <>
            <MyText>+</MyText>
            <ThemedTextInput
              aria-label={I18n.t('editCountryCode')}
              keyboardType="phone-pad"
              autoCorrect={false}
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
          aria-label={placeholder}
          keyboardType="phone-pad"
          autoCorrect={false}
          placeholder={placeholder}
          value={formatTypedNumber(number)}
          onChangeText={(text) => onChange({ ...number, mobileNumber: sanitizePhoneNumber(text) })}
          onSubmitEditing={onSubmit}
          style={[field, styles.numberField]}
        />
      </View>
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
    </>
  );
}

const styles = StyleSheet.create({
  label: { paddingHorizontal: 5, paddingTop: 10 },
  line: { marginLeft: 5, marginRight: 5 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 50, paddingHorizontal: 5 },
  code: { justifyContent: 'center', height: 48, minWidth: 40 },
  field: { height: 48, padding: 0 },
  codeField: { width: 90 },
  verticalLine: { height: 24, marginHorizontal: 10 },
  numberField: { flex: 1, minWidth: 0 },
});
