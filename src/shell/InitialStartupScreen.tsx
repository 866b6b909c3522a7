import { useEffect, useEffectEvent, useState } from 'react';
import { ActivityIndicator } from 'react-native';
import { useDispatch } from 'react-redux';
import { GlobalConfig } from '../core/GlobalConfig';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { cancelAllNotifications } from '../device/rings/AlarmManager';
import { StorageManager } from '../platform/storage/StorageManager';
import type { Dispatch } from '../state/store';
import { openAccount } from '../sync/account/account';
import { readVerifiedUser } from '../sync/account/registration';
import { CommonStyles } from '../ui/CommonStyles';
import { ActionButton } from '../ui/controls/ActionButton';
import { showAlert } from '../ui/dialogs/alerts';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import { navigate, resetNavigation, type ScreenProps } from '../ui/navigation/stack';
import { MyText } from '../ui/texts/MyText';
import { useColorTheme } from '../ui/theme';
import { persistor } from './startUp';

/**
 * Decides where the app goes: to the home tabs for a known user, else into a new or an unfinished registration. It asks
 * the phone's own storage, because the store may not be restored yet.
 */
export function InitialStartupScreen({ navigation }: ScreenProps<'InitialStartupScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const [hasFailed, setHasFailed] = useState(false);
  const { primary } = useColorTheme();

  const openHome = () => resetNavigation(navigation, [{ name: 'HomeTabs' }], 0);

  const onSuccessfulRegistration = async (uid: string): Promise<void> => {
    try {
      // The next start would begin the registration anew if this were not on the phone before the tabs open.
      await StorageManager.storeData({ uid });
      await StorageManager.removeData(['userRegistrationProgress']);
      GlobalConfig.uid = uid;
      cancelAllNotifications();
      openHome();
    } catch (error) {
      logError(error, 'Unable to perform post registration tasks');
      showAlert(I18n.t('error'), I18n.t('internalErrorDuringRegistration'), [
        { text: I18n.t('tryAgain'), onPress: () => void onSuccessfulRegistration(uid) },
      ]);
    }
  };

  /** What the phone has of another account would keep this one from signing in. */
  const becomeTestUser = async (): Promise<void> => {
    const { testUser } = GlobalConfig;
    const { uid } = await StorageManager.retrieveData(['uid']);
    if (uid !== testUser) {
      await dispatch(openAccount({ uid: testUser }, { uid: testUser }));
    }
  };

  const decide = async (): Promise<void> => {
    if (GlobalConfig.test) {
      await becomeTestUser();
    }
    const stored = await StorageManager.retrieveData(['uid', 'username', 'phoneId', 'userRegistrationProgress']);
    GlobalConfig.uid = stored.uid || undefined;
    GlobalConfig.username = stored.username || undefined;
    GlobalConfig.phoneId = stored.phoneId || undefined;
    if (GlobalConfig.uid) {
      await persistor.restored; // the home screen sets what rings by what the store holds
      openHome();
      return;
    }
    const uid = await readVerifiedUser(stored.userRegistrationProgress);
    if (uid) {
      navigate(navigation, 'EnterProfileInfoScreen', { uid, onDone: onSuccessfulRegistration });
    } else {
      navigate(navigation, 'WelcomeScreen', { onSuccessfulRegistration });
    }
  };

  const start = (): void => {
    decide().catch((error: unknown) => {
      logError(error, 'Unable to start the app');
      setHasFailed(true);
    });
  };
  const startAgain = (): void => {
    setHasFailed(false);
    start();
  };
  const startOnce = useEffectEvent(start);
  useEffect(() => startOnce(), []);

  return (
    <ScreenContainer style={CommonStyles.center}>
      {hasFailed ? (
        <ActionButton label={I18n.t('tryAgain')} onPress={startAgain} />
      ) : (
        <>
          <MyText>{I18n.t('initializing')}</MyText>
          <ActivityIndicator color={primary} />
        </>
      )}
    </ScreenContainer>
  );
}
