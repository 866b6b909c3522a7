import { StyleSheet } from 'react-native';
import { SOCIAL_MEDIA_LINKS } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { SettingsRow, SettingsTile } from '../../ui/frames/SettingsTile';
import { TilePage } from '../../ui/frames/TilePage';
import { Icon } from '../../ui/icons/Icon';
import { openUrl } from '../../ui/navigation/links';
import { MyText } from '../../ui/texts/MyText';

const sites = [
  ['facebook', 'likeUsOnFacebook'],
  ['twitter', 'followUsOnTwitter'],
  ['instagram', 'followUsOnInstagram'],
  ['youtube', 'youtube'],
  ['medium', 'medium'],
] as const;

/** Where the makers write about the app. */
export function SocialMediaLinksScreen() {
  return (
    <TilePage>
      <Icon name="quorel_family" width="100%" height={200} />
      <MyText style={styles.text}>{I18n.t('followQuorelOnSocialMediaDescription')}</MyText>
      <SettingsTile textStart={61}>
        {sites.map(([site, label]) => (
          <SettingsRow
            key={site}
            icon={`ic_${site}`}
            iconSize={36}
            label={label}
            opensPage
            onPress={() => void openUrl(SOCIAL_MEDIA_LINKS[site])}
          />
        ))}
      </SettingsTile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', marginVertical: 10, marginHorizontal: 20 },
});
