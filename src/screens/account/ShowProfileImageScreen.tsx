import { useEffect, useLayoutEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { setCurrentScreen } from '../../state/actions/appState';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/navigation/stack';

/** The user's own picture, as large as the screen. */
export function ShowProfileImageScreen({ navigation, route }: ScreenProps<'ShowProfileImageScreen'>) {
  const { onEdit } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const images = useSelector(({ userInfo }: RootState) => userInfo.images);

  useEffect(() => {
    dispatch(setCurrentScreen('ShowProfileImageScreen'));
    return () => void dispatch(setCurrentScreen(''));
  }, [dispatch]);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton label={I18n.t('edit')} onPress={onEdit} />,
    });
  }, [navigation, onEdit]);

  const { avatarThumbnailUrl, avatarFullImageUrl } = images ?? {};
  return (
    <ScreenContainer>
      {avatarThumbnailUrl ? (
        <Image source={{ uri: avatarThumbnailUrl }} resizeMode="contain" style={StyleSheet.absoluteFill} />
      ) : (
        <View style={StyleSheet.absoluteFill}>
          <Icon name="ic_user_avatar" width="100%" height="100%" />
        </View>
      )}
      {!!avatarFullImageUrl && (
        <Image
          aria-label={I18n.t('profileImage')}
          source={{ uri: avatarFullImageUrl }}
          resizeMode="contain"
          style={StyleSheet.absoluteFill}
        />
      )}
    </ScreenContainer>
  );
}
