import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { GlobalConfig } from '../core/GlobalConfig';
import { logError } from '../core/LogUtils';
import { keepPush, readLastPush } from '../events/lastPush';
import { handlePush } from '../events/pushes';
import { on } from '../platform/phone';
import type { RootState } from '../state/rootReducer';
import { AppCanvas } from '../ui/frames/AppCanvas';
import { ComponentListView } from '../ui/lists/ComponentListView';
import { BigText, LabelText, MyText } from '../ui/texts/MyText';
import { NewTrialAlarms } from './NewTrialAlarms';
import { store } from './startUp';
import { TrialAlarm } from './TrialAlarm';
import { useConnection } from './useConnection';

function useLastPush(): string | null {
  const [push, setPush] = useState<string | null>(null);
  useEffect(() => {
    const show = () => void readLastPush().then(setPush);
    show();
    return on('remoteNotificationReceived', (received) => {
      void keepPush(received).then(show);
      store.dispatch(handlePush(received)).catch((error: unknown) => logError(error, 'Unable to act on a push'));
    });
  }, []);
  return push;
}

/** Who is signed in, the connection, the last push. */
function Status() {
  const { isConnected, authenticatedWithFirebase } = useSelector(({ appState }: RootState) => appState);
  const name = useSelector(({ userInfo }: RootState) => userInfo.name);
  const push = useLastPush();
  const connection = authenticatedWithFirebase ? 'Signed in' : 'Connected, not signed in';
  return (
    <View style={styles.status}>
      <BigText>{name || GlobalConfig.username || GlobalConfig.uid}</BigText>
      <MyText>{isConnected ? connection : 'Offline'}</MyText>
      <LabelText style={styles.push}>{push ? `Last push: ${push}` : 'No push yet'}</LabelText>
      <NewTrialAlarms />
    </View>
  );
}

/** Stands where the alarm list will be, and tries out all that can be done with alarms. */
export function StatusScreen() {
  useConnection();
  const { alarms, recentlyDeletedAlarms } = useSelector((state: RootState) => state.alarms);
  const participantAlarms = useSelector((state: RootState) => state.backupAlarms.alarms);
  const rows = [
    ...[...alarms, ...participantAlarms].map((alarm) => ({ alarm, isDeleted: false })),
    ...recentlyDeletedAlarms.map((alarm) => ({ alarm, isDeleted: true })),
  ];
  return (
    <AppCanvas>
      <ComponentListView
        data={rows}
        component={TrialAlarm}
        keyExtractor={({ alarm }) => alarm.id}
        header={<Status />}
        containerStyle={styles.list}
      />
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  status: { alignItems: 'center', gap: 10, paddingVertical: 20 },
  push: { textAlign: 'center' },
  list: { paddingHorizontal: 10 },
});
