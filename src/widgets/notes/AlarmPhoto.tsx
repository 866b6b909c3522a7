import { useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { Touchable } from '../../ui/controls/Touchable';
import { useColorTheme } from '../../ui/theme';

type AlarmPhotoProps = {
  uri: string;
  /** Over the picture behind a ringing alarm. */
  isTransparent?: boolean;
  onPress: () => void;
};

/** The whole photo. One that cannot be loaded leaves no frame. */
export function AlarmPhoto({ uri, isTransparent = false, onPress }: AlarmPhotoProps) {
  const { lightTint } = useColorTheme();
  const [missing, setMissing] = useState('');
  return missing === uri ? null : (
    <Touchable
      aria-label={I18n.t('alarmPhoto')}
      onPress={onPress}
      style={[styles.photo, !isTransparent && { backgroundColor: lightTint }]}
    >
      <Image source={{ uri }} resizeMode="contain" onError={() => setMissing(uri)} style={styles.picture} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  photo: { width: '100%', aspectRatio: 4 / 3, borderRadius: 10, overflow: 'hidden' },
  picture: { width: '100%', height: '100%' },
});
