import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { GlobalConfig } from '../core/GlobalConfig';
import { keepPush, readLastPush } from '../events/lastPush';
import { on } from '../platform/phone';
import type { RootState } from '../state/rootReducer';
import { startConnection } from '../sync/connection';
import { registerPushToken } from '../sync/pushToken';
import { updateAppEnvInfo } from '../sync/userRecord';
import { CommonStyles } from '../ui/CommonStyles';
import { AppCanvas } from '../ui/frames/AppCanvas';
import { ScreenContainer } from '../ui/frames/ScreenContainer';
import { NavigationUtils } from '../ui/NavigationUtils';
import { BigText, LabelText, MyText } from '../ui/texts/MyText';
import { store } from './startUp';

function useLastPush(): string | null {
  const [push, setPush] = useState<string | null>(null);
  useEffect(() => {
    const show = () => void readLastPush().then(setPush);
    show();
    return on('remoteNotificationReceived', (received) => void keepPush(received).then(show));
  }, []);
  return push;
}

/** The user stays connected as long as the home screen stands. */
function useConnection(): void {
  const navigation = useNavigation();
  useEffect(
    () =>
      store.dispatch(
        startConnection({
          onSignedIn(isFirst) {
            if (isFirst) {
              store.dispatch(updateAppEnvInfo());
              void store.dispatch(registerPushToken());
            }
          },
          onSessionEnded: () => NavigationUtils.resetNavigation(navigation, [{ name: 'InitialStartupScreen' }], 0),
          onUnsupportedVersion: () => NavigationUtils.navigate(navigation, 'UpdateNowScreen'),
        }),
      ),
    [navigation],
  );
}

/** Stands where the alarm list will be: who is signed in, the connection, the last push. */
export function StatusScreen() {
  useConnection();
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  const name = useSelector(({ userInfo }: RootState) => userInfo.name);
  const push = useLastPush();
  const connection = authenticatedWithFirebase ? 'Signed in' : 'Connected, not signed in';
  return (
    <AppCanvas>
      <ScreenContainer style={[CommonStyles.center, { backgroundColor: 'transparent', gap: 10 }]}>
        <BigText>{name || GlobalConfig.username || GlobalConfig.uid}</BigText>
        <MyText>{isConnected ? connection : 'Offline'}</MyText>
        <LabelText>{push ? `Last push: ${push}` : 'No push yet'}</LabelText>
      </ScreenContainer>
    </AppCanvas>
  );
}
