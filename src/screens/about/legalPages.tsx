import { StyleSheet } from 'react-native';
import { LICENSES_LINK, PRIVACY_POLICY_LINK, TERMS_OF_SERVICE_LINK } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { openUrl } from '../../ui/navigation/links';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** Says the gist, and leads to the whole text. */
function LegalPage({ text, link, address }: { text: TextKey; link: TextKey; address: string }) {
  const { primary } = useColorTheme();
  return (
    <TilePage>
      <Tile style={styles.tile}>
        <MyText>{I18n.t(text)}</MyText>
        <MyText onPress={() => void openUrl(address)} style={[styles.link, { color: primary }]}>
          {I18n.t(link)}
        </MyText>
      </Tile>
    </TilePage>
  );
}

export const ViewLicensesScreen = () => <LegalPage text="licensesHeader" link="showLicenses" address={LICENSES_LINK} />;

export const PrivacyPolicyScreen = () => (
  <LegalPage text="privacyPolicyHeader" link="showPrivacyPolicy" address={PRIVACY_POLICY_LINK} />
);

export const TermsOfServiceScreen = () => (
  <LegalPage text="termsOfServiceHeader" link="showTermsOfService" address={TERMS_OF_SERVICE_LINK} />
);

const styles = StyleSheet.create({
  tile: { padding: 15, gap: 5 },
  link: { paddingVertical: 14 },
});
