import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useDispatch, useStore } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { createInstantAlarm } from '../../model/editor/instantAlarm';
import type { RootState } from '../../state/rootReducer';
import type { Dispatch } from '../../state/store';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { useEditPage } from '../../ui/frames/useEditPage';
import type { ScreenProps } from '../../ui/navigation/stack';
import { AlarmKind } from '../../widgets/alarmFields/AlarmKind';
import { Card } from '../../widgets/alarmFields/Card';
import { InstantPeopleCard } from './cards/InstantPeopleCard';
import { NotesCard } from './cards/NotesCard';
import { sendInstantAlarm } from './sendInstantAlarm';
import { TitleField } from './cards/TitleField';
import { useAlarmForm } from './useAlarmForm';

/** Alerts a contact or a group at once. */
export function NewInstantAlarmScreen({ route }: ScreenProps<'NewInstantAlarmScreen'>) {
  const { alarmType } = route.params;
  const { bottom } = useSafeAreaInsets();
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const [start] = useState(() => createInstantAlarm(alarmType, route.params, getState().userInfo.name));
  const state = useAlarmForm(start);
  const { type, creationMode } = state.form;
  useEditPage({ isChanged: false, onSave: () => dispatch(sendInstantAlarm(state.form)), saveLabel: 'send' });
  useEffect(() => {
    void logEvent(UserAnalyticsEvents.CHOOSE_ALARM_TYPE, { [UserAnalyticsEventParameters.ALARM_TYPE]: alarmType });
  }, [alarmType]);
  return (
    <AppCanvas>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={{ paddingBottom: bottom + 20 }}
      >
        <View style={styles.kind}>
          <AlarmKind type={type} creationMode={creationMode} />
        </View>
        <Card>
          <TitleField {...state} />
        </Card>
        <InstantPeopleCard {...state} />
        <NotesCard {...state} />
      </ScrollView>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  kind: { alignItems: 'center', paddingTop: 15, paddingBottom: 12 },
});
