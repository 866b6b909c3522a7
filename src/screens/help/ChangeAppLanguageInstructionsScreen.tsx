import { StyleSheet } from 'react-native';
import { CHANGE_APP_LANGUAGE_INSTRUCTIONS } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { restartApp } from '../../ui/navigation/links';
import { openAppSettings } from '../../ui/phone/settings';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { helpStyles } from './helpStyles';
import { Steps } from './Steps';

/** The phone's settings decide on the language of each app. */
export function ChangeAppLanguageInstructionsScreen() {
  const { primary } = useColorTheme();
  const drawAction = (label: string, onPress: () => Promise<void>) => (
    <Touchable onPress={() => void onPress()} style={styles.action}>
      <MyText style={[styles.label, { color: primary }]}>{label}</MyText>
    </Touchable>
  );
  return (
    <TilePage>
      <Tile style={helpStyles.tile}>
        <MyText>{I18n.t('androidChangeAppLanguagePara1')}</MyText>
        <Steps steps={CHANGE_APP_LANGUAGE_INSTRUCTIONS} />
        {drawAction(I18n.t('openAppSettings'), openAppSettings)}
        {drawAction(I18n.t('restartApp'), restartApp)}
      </Tile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  action: { alignSelf: 'flex-end', minHeight: 48, justifyContent: 'center' },
  label: { fontWeight: 'bold' },
});
