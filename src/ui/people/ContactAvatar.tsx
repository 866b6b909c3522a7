import { useState } from 'react';
import { Image, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import type { AvatarImages } from '../../model/records/images';
import { Icon } from '../icons/Icon';
import { useColorTheme } from '../theme';
import { avatarSizes, type AvatarSize } from './avatarSizes';
import { AvatarWithInitials } from './AvatarWithInitials';

/** Address of a picture's small form. */
export type AvatarSource = { uri: string };

export function toAvatarSource(images: AvatarImages | undefined): AvatarSource | undefined {
  const uri = images?.avatarThumbnailUrl;
  return uri ? { uri } : undefined;
}

export type ContactAvatarProps = {
  name: string;
  size?: AvatarSize;
  avatarSource?: AvatarSource;
  style?: StyleProp<ViewStyle>;
};

type LoadState = 'loading' | 'loaded' | 'failed';

/** The picture of a person or group, or the initials when there is none or it cannot be loaded. */
export function ContactAvatar({ name, size = 'large', avatarSource, style }: ContactAvatarProps) {
  const { mediumTint } = useColorTheme();
  const { diameter } = avatarSizes[size];
  const uri = avatarSource?.uri;
  const [progress, setProgress] = useState<{ uri?: string; state: LoadState }>({ state: 'loading' });
  const state = progress.uri === uri ? progress.state : 'loading';

  if (!uri || state === 'failed') {
    return <AvatarWithInitials name={name} size={diameter} backgroundColor={mediumTint} containerStyle={style} />;
  }
  return (
    <View style={[styles.picture, { width: diameter, height: diameter, borderRadius: diameter / 2 }, style]}>
      {state === 'loading' && <Icon name="ic_user_avatar" size={diameter} style={styles.placeholder} />}
      <Image
        source={{ uri }}
        style={{ width: diameter, height: diameter }}
        onLoad={() => setProgress({ uri, state: 'loaded' })}
        onError={() => setProgress({ uri, state: 'failed' })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { overflow: 'hidden' },
  placeholder: { position: 'absolute' },
});
