import { useEffect, useLayoutEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { hasVisibleText } from '../../core/texts/visibleText';
import { mayBeUploaded, showImagePicker } from '../../device/ImageUtils';
import type { Picture } from '../../platform/services';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { deleteUserAvatar, uploadUserAvatar } from '../../sync/people/avatars';
import { withConnect, whenOnline } from '../../sync/account/NetworkUtils';
import { signInAs } from '../../sync/account/signIn';
import { updateUserName } from '../../sync/account/userName';
import { showAlert } from '../../ui/dialogs/alerts';
import { LabelledTextInput } from '../../ui/forms/LabelledTextInput';
import { PhotoField } from '../../ui/forms/PhotoField';
import { navigate, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { WideButton } from './WideButton';
import { useNoWayBack } from './useNoWayBack';

const showOffline = () => showAlert(I18n.t('cantEditProfile'), I18n.t('deviceOffline'));

/** Asks for the name and the picture that others see: as the last step of signing up, or later from the settings. */
export function EnterProfileInfoScreen({ navigation, route }: ScreenProps<'EnterProfileInfoScreen'>) {
  const { uid, onDone, postRegistration = false } = route.params;
  const dispatch = useDispatch<Dispatch>();
  const username = useSelector(({ userInfo }: RootState) => userInfo.name);
  const avatarUrl = useSelector(({ userInfo }: RootState) => userInfo.images?.avatarThumbnailUrl);
  const [name, setName] = useState(username);

  useNoWayBack(navigation, !postRegistration);
  useLayoutEffect(() => {
    if (!postRegistration) {
      navigation.setOptions({ headerBackVisible: false, headerLeft: () => null });
    }
  }, [navigation, postRegistration]);

  useEffect(() => {
    if (!postRegistration) {
      // Nothing can be written for a new user before. Whatever needs it tries again.
      dispatch(signInAs(uid)).catch((error: unknown) => logError(error, 'Unable to sign in the new user'));
    }
  }, [dispatch, uid, postRegistration]);

  const whenSignedIn = (action: () => void) =>
    dispatch(whenOnline('cantEditProfile', action, { isFresh: !postRegistration }));
  const whenPossible = (action: () => void) =>
    postRegistration ? whenSignedIn(action) : withConnect(action, showOffline);

  const closePicture = () => {
    const picture = navigation.getState().routes.findLast((opened) => opened.name === 'ShowProfileImageScreen');
    if (picture) {
      removeRoute(navigation, picture.key);
    }
  };

  const onSelectAvatar = (picture: Picture) =>
    void whenSignedIn(() => {
      if (mayBeUploaded(picture)) {
        void dispatch(uploadUserAvatar(uid, picture.path)).then(closePicture);
      }
    });
  const onDeleteAvatar = () => void whenPossible(() => void dispatch(deleteUserAvatar(uid)).then(closePicture));

  const onAvatarPress = () => {
    if (avatarUrl) {
      const onEdit = () => showImagePicker(onSelectAvatar, onDeleteAvatar, true);
      navigate(navigation, 'ShowProfileImageScreen', { uid, onEdit });
    } else {
      showImagePicker(onSelectAvatar, onDeleteAvatar, false);
    }
  };

  const saveName = async (newName: string): Promise<void> => {
    try {
      await dispatch(updateUserName(uid, newName));
      onDone(uid);
    } catch (error) {
      logError(error, 'Unable to keep the user name');
      showAlert(I18n.t('cantSaveProfile'), I18n.t('internalErrorDuringRegistration'));
    }
  };

  const onSave = () => {
    const newName = name.trim();
    if (hasVisibleText(newName)) {
      void whenPossible(() => void saveName(newName));
    } else {
      showAlert(I18n.t('cantSaveProfile'), I18n.t('nameIsRequired'));
    }
  };

  return (
    <TilePage>
      <Tile>
        <PhotoField
          label={I18n.t('profileImage')}
          hint={I18n.t('enterNameAndUploadPhotoForUser')}
          name={name}
          uri={avatarUrl}
          onPress={onAvatarPress}
        />
        <LabelledTextInput
          labelText={I18n.t('name')}
          placeholder={I18n.t('enterUserName')}
          value={name}
          onValueChange={setName}
          autoCapitalize="words"
          textInputProps={{ onSubmitEditing: onSave }}
          style={styles.name}
        />
      </Tile>
      <WideButton label={I18n.t('save')} onPress={onSave} />
    </TilePage>
  );
}

const styles = StyleSheet.create({
  name: { borderBottomWidth: 0 },
});
