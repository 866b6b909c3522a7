import { useLayoutEffect } from 'react';
import { useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { RootState } from '../../state/rootReducer';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { ScreenContainer } from '../../ui/frames/ScreenContainer';
import type { ScreenProps } from '../../ui/navigation/stack';
import { FullPicture } from '../../ui/people/FullPicture';

/** The user's own picture, as large as the screen. */
export function ShowProfileImageScreen({ navigation, route }: ScreenProps<'ShowProfileImageScreen'>) {
  const { onEdit } = route.params;
  const images = useSelector(({ userInfo }: RootState) => userInfo.images);

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton label={I18n.t('edit')} onPress={onEdit} />,
    });
  }, [navigation, onEdit]);

  return (
    <ScreenContainer>
      <FullPicture images={images} label={I18n.t('profileImage')} />
    </ScreenContainer>
  );
}
