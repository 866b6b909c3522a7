import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { Dispatch } from '../../state/store';
import { endWebSession } from '../../sync/account/webCompanion';
import { ActionButton } from '../../ui/controls/ActionButton';
import { showAlert } from '../../ui/dialogs/alerts';
import { HearingEachChange } from '../../ui/frames/HearingEachChange';
import { Tile, TilePage } from '../../ui/frames/TilePage';
import { push, removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { MyText, SecondaryText } from '../../ui/texts/MyText';
import { useWebSession } from './useWebSession';

function ActiveWebSession({ navigation, route }: ScreenProps<'ActiveWebSessionScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const [isLoggingOut, setIsLoggingOut] = useState(false);
  const { browser, platform, lastActive } = useWebSession(route.params.activeSession, isLoggingOut, navigation);

  const logOut = async () => {
    setIsLoggingOut(true);
    if (await dispatch(endWebSession())) {
      void logEvent(UserAnalyticsEvents.WEB_SESSION_LOGGED_OUT_FROM_APP);
      removeRoute(navigation, route.key);
    } else {
      setIsLoggingOut(false);
    }
  };
  const confirmLogOut = () =>
    showAlert(I18n.t('logOut'), I18n.t('confirmWebSessionLogout'), [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: () => void logOut() },
    ]);

  return (
    <TilePage>
      <MyText style={styles.text}>{I18n.t('activeWebSession')}</MyText>
      <Tile style={styles.tile}>
        <View style={styles.row}>
          <View style={styles.names}>
            {browser && <MyText>{I18n.t('browser', { name: browser })}</MyText>}
            {platform && <MyText>{I18n.t('deviceOs', { name: platform })}</MyText>}
          </View>
          <ActionButton label={I18n.t('logOut')} onPress={confirmLogOut} />
        </View>
        {lastActive !== undefined && (
          <SecondaryText style={styles.lastActive}>{I18n.t('lastActive', { timestamp: lastActive })}</SecondaryText>
        )}
      </Tile>
      <ActionButton
        label={I18n.t('startNewSession')}
        onPress={() => push(navigation, 'QrCodeScanScreen')}
        outline={false}
        containerStyle={styles.newSession}
      />
    </TilePage>
  );
}

/** The browser that is signed in beside this phone. The next one ends the phone's own sign-in, too, for a moment. */
export const ActiveWebSessionScreen = (props: ScreenProps<'ActiveWebSessionScreen'>) => (
  <HearingEachChange>
    <ActiveWebSession {...props} />
  </HearingEachChange>
);

const styles = StyleSheet.create({
  text: { padding: 15 },
  tile: { padding: 15, gap: 10 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  names: { flex: 1, gap: 5 },
  lastActive: { fontSize: 16 },
  newSession: { margin: 15 },
});
