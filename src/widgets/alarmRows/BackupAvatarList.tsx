import { memo, useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { ShownPeople, ShownPerson } from '../../model/rows/people';
import type { RootState } from '../../state/rootReducer';
import { makeContactThumbnailSelector } from '../../state/selectors/contacts';
import { VerticalLine } from '../../ui/controls/lines';
import { BackupAvatar } from '../../ui/people/BackupAvatar';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

function Avatar({ id, name, responseStatus }: ShownPerson) {
  const selectThumbnail = useMemo(() => makeContactThumbnailSelector(), []);
  const avatarSource = useSelector((state: RootState) => selectThumbnail(state, { id }));
  return <BackupAvatar size="extraSmall" name={name} responseStatus={responseStatus} avatarSource={avatarSource} />;
}

type BackupAvatarListProps = ShownPeople & { faded?: boolean };

/** Who takes part in an alarm, its creator first. */
export const BackupAvatarList = memo(function BackupAvatarList({
  creator,
  others,
  moreCount,
  faded = false,
}: BackupAvatarListProps) {
  const { mediumTint } = useColorTheme();
  return (
    <View style={[styles.strip, faded && styles.faded]}>
      <Avatar {...creator} />
      <VerticalLine style={styles.line} />
      {others.map((person) => (
        <Avatar key={person.id} {...person} />
      ))}
      {moreCount > 0 && <SecondaryText>{I18n.t('nMore', { count: moreCount })}</SecondaryText>}
      {others.length === 0 && <MyText style={{ color: mediumTint }}>{I18n.t('noParticipants')}</MyText>}
    </View>
  );
});

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 10, minHeight: 18, marginLeft: -2 },
  faded: { opacity: 0.5 },
  line: { height: 18, marginHorizontal: 2 },
});
