import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '../../state/rootReducer';
import { getUserId } from '../../sync/line/currentUser';
import { Touchable } from '../../ui/controls/Touchable';
import { Photo } from '../../ui/forms/PhotoField';
import { Tile } from '../../ui/frames/TilePage';
import { openOnTop, type OwnNavigation } from '../../ui/navigation/stack';
import { BigText, SecondaryText } from '../../ui/texts/MyText';

/** Who the user is to others, and the way to change it. */
export function ProfileTile({ stack }: { stack: OwnNavigation }) {
  const name = useSelector(({ userInfo }: RootState) => userInfo.name);
  const number = useSelector(({ userInfo }: RootState) => userInfo.formattedMobileNumberWithCC);
  const uri = useSelector(({ userInfo }: RootState) => userInfo.images.avatarThumbnailUrl);
  const openProfile = () =>
    openOnTop(stack, 'EnterProfileInfoScreen', (onDone) => ({ uid: getUserId(), onDone, postRegistration: true }));
  return (
    <Tile style={styles.tile}>
      <Touchable onPress={openProfile} style={styles.row}>
        <Photo name={name} uri={uri} />
        <View style={styles.texts}>
          <BigText>{name}</BigText>
          {number !== '' && <SecondaryText>{number}</SecondaryText>}
        </View>
      </Touchable>
    </Tile>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 0 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 15 },
  texts: { flex: 1 },
});
