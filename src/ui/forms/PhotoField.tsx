import { StyleSheet, View } from 'react-native';
import { colors } from '../../core/colorThemes';
import { CommonStyles } from '../CommonStyles';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { ContactAvatar } from '../people/ContactAvatar';
import { MyText } from '../texts/MyText';
import { useColorTheme } from '../theme';

type PhotoFieldProps = { label: string; hint: string; name: string; uri: string | undefined; onPress: () => void };

/** The picture of a person or a group, or where one can be added, and what to do beside it. */
export function PhotoField({ label, hint, name, uri, onPress }: PhotoFieldProps) {
  const { darkTint, mediumTint } = useColorTheme();
  return (
    <View style={styles.photo}>
      <Touchable aria-label={label} onPress={onPress}>
        {uri ? (
          <ContactAvatar name={name} avatarSource={{ uri }} />
        ) : (
          <View style={[CommonStyles.editProfileImage, { backgroundColor: mediumTint, margin: 0 }]}>
            <Icon name="ic_photo_camera" color={colors.white} />
          </View>
        )}
      </Touchable>
      <MyText style={[styles.hint, { color: darkTint }]}>{hint}</MyText>
    </View>
  );
}

const styles = StyleSheet.create({
  photo: { flexDirection: 'row', alignItems: 'center', gap: 15, padding: 5, paddingBottom: 15 },
  hint: { flex: 1, lineHeight: 22 },
});
