import { StyleSheet } from 'react-native';
import { LICENSES_LINK } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { openUrl } from '../../ui/navigation/links';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** Leads to what the app owes to others. */
export function ViewLicensesScreen() {
  const { primary } = useColorTheme();
  return (
    <TilePage>
      <Tile style={styles.tile}>
        <MyText>{I18n.t('licensesHeader')}</MyText>
        <MyText onPress={() => void openUrl(LICENSES_LINK)} style={[styles.link, { color: primary }]}>
          {I18n.t('showLicenses')}
        </MyText>
      </Tile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 15, gap: 5 },
  link: { paddingVertical: 14 },
});
