import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../controls/Touchable';
import { ThemedTextInput } from './ThemedTextInput';
import { Icon } from '../icons/Icon';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type SearchFieldProps = { text: string; onChange: (text: string) => void; onCancel: () => void };

/** Takes the keyboard as soon as it appears. */
export function SearchField({ text, onChange, onCancel }: SearchFieldProps) {
  const { lightTint, textColor, formFieldIcon, primary } = useColorTheme();
  return (
    <View style={styles.row}>
      <View style={[styles.field, { backgroundColor: lightTint }]}>
        <ThemedTextInput
          autoFocus
          aria-label={I18n.t('search')}
          placeholder={I18n.t('search')}
          value={text}
          onChangeText={onChange}
          style={[styles.input, { color: textColor }]}
        />
        {text !== '' && (
          <Touchable aria-label={I18n.t('clearSearch')} onPress={() => onChange('')} style={styles.clear}>
            <Icon name="ic_close" size={18} color={formFieldIcon} />
          </Touchable>
        )}
      </View>
      <Touchable onPress={onCancel} style={styles.cancel}>
        <MyText style={{ color: primary, fontWeight: 'bold' }}>{I18n.t('cancel')}</MyText>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginHorizontal: 10, marginTop: 10 },
  field: { flex: 1, height: 48, flexDirection: 'row', alignItems: 'center', borderRadius: 10 },
  input: { flex: 1, minWidth: 0, height: 48, paddingHorizontal: 15 },
  clear: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  cancel: { height: 48, justifyContent: 'center', paddingLeft: 15, paddingRight: 5 },
});
