import { StyleSheet, View } from 'react-native';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** The country's letters: many computers have no font with flags. */
export function CountryFlag({ cca2 }: { cca2: string }) {
  const { lightPrimary, textColor } = useColorTheme();
  return (
    <View style={[styles.flag, { backgroundColor: lightPrimary }]}>
      <MyText maxFontSizeMultiplier={1} style={[styles.letters, { color: textColor }]}>
        {cca2}
      </MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  flag: { width: 30, marginRight: 10, paddingVertical: 3, borderRadius: 3 },
  letters: { fontSize: 12, fontWeight: 'bold', textAlign: 'center' },
});
