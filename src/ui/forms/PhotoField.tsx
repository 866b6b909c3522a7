import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { CommonStyles } from '../CommonStyles';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { ContactAvatar } from '../people/ContactAvatar';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PhotoProps = { name: string; uri: string | undefined };

/** The picture of a person or a group, or the place where one can be added. */
export function Photo({ name, uri }: PhotoProps) {
  const { mediumTint } = useColorTheme();
  return uri ? (
    <ContactAvatar name={name} avatarSource={{ uri }} />
  ) : (
    <View style={[CommonStyles.editProfileImage, { backgroundColor: mediumTint, margin: 0 }]}>
      <Icon name="ic_photo_camera" color={colors.white} />
    </View>
  );
}

type PhotoFieldProps = PhotoProps & { label: string; hint: string; onPress: () => void };

/** The picture, and beside it what to do. */
export function PhotoField({ label, hint, onPress, ...photo }: PhotoFieldProps) {
  const { darkTint } = useColorTheme();
  return (
    <View style={styles.photo}>
      <Touchable aria-label={label} onPress={onPress}>
        <Photo {...photo} />
      </Touchable>
      <MyText style={[styles.hint, { color: darkTint }]}>{hint}</MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 5, paddingBottom: 15 },
  hint: { flex: 1, lineHeight: 22 },
});
