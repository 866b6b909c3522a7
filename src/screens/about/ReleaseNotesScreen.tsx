import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { BULLET_UNICODE } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { MyText } from '../../ui/texts/MyText';
import { ParsedText, WEB_ADDRESS_RULE } from '../../ui/texts/ParsedText';
import { useColorTheme } from '../../ui/theme';
import { readReleaseNotes, type ReleaseNotes } from './releaseNotes';
import { Waiting } from './Waiting';

function Release({ version, date, notes }: ReleaseNotes) {
  const { darkTint } = useColorTheme();
  return (
    <Tile style={styles.tile}>
      <MyText role="heading" style={{ color: darkTint }}>
        <MyText style={styles.version}>{version}</MyText>
        {date && ` (${date})`}
        {version === GlobalConfig.release && ` ${I18n.t('currentRelease')}`}
      </MyText>
      {notes.map((note, index) => (
        <View key={index} style={styles.note}>
          <MyText aria-hidden style={styles.bullet}>
            {BULLET_UNICODE}
          </MyText>
          <ParsedText rules={[WEB_ADDRESS_RULE]} style={styles.text}>
            {note}
          </ParsedText>
        </View>
      ))}
    </Tile>
  );
}

/** What each release has brought. */
export function ReleaseNotesScreen() {
  const [releases, setReleases] = useState<ReleaseNotes[]>([]);
  useEffect(() => {
    addHttpsCloudTask('getReleaseNotesWithDate', { os: phone.os, uid: GlobalConfig.uid })
      .then((reply) => setReleases(readReleaseNotes(reply)))
      .catch((error: unknown) => logError(error, 'Unable to load the release notes'));
  }, []);
  if (releases.length === 0) {
    return <Waiting text={I18n.t('loadingReleaseNotes')} />;
  }
  return (
    <TilePage>
      {releases.map((release) => (
        <Release key={release.version} {...release} />
      ))}
    </TilePage>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 15, gap: 5 },
  version: { fontWeight: 'bold' },
  note: { flexDirection: 'row', gap: 10 },
  bullet: { fontSize: 20, fontWeight: 'bold' },
  text: { flex: 1, paddingTop: 3 },
});
