import { Image, StyleSheet, View } from 'react-native';
import type { AvatarImages } from '../../model/records/images';
import { Icon, type IconName } from '../icons/Icon';
import { spokenAs } from '../icons/spokenAs';

type FullPictureProps = {
  images: AvatarImages | undefined;
  /** What the picture shows, for the ear. */
  label: string;
  /** Drawn for whoever has no picture. */
  fallback?: IconName;
};

/** Somebody's picture, as large as the screen. The thumbnail shows until it has arrived. */
export function FullPicture({ images, label, fallback = 'ic_user_avatar' }: FullPictureProps) {
  const { avatarThumbnailUrl, avatarFullImageUrl } = images ?? {};
  return (
    <>
      {avatarThumbnailUrl ? (
        <Image source={{ uri: avatarThumbnailUrl }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      ) : (
        <View style={StyleSheet.absoluteFill}>
          <Icon name={fallback} width="100%" height="100%" />
        </View>
      )}
      {!!avatarFullImageUrl && (
        <Image
          {...spokenAs(label)}
          source={{ uri: avatarFullImageUrl }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </>
  );
}
