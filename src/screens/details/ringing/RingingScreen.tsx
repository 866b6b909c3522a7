import { useEffect, useEffectEvent, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { logEvent } from '../../../cloud/FirebaseProxy';
import { AlarmCreationModes } from '../../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../../core/constants/analytics';
import { I18n } from '../../../core/I18n';
import { endRing, stopRingSound } from '../../../device/rings/ringSound';
import type { AnswerButton } from '../../../model/answers/standing';
import { isInFront, on } from '../../../platform/phone';
import { HeaderButton } from '../../../ui/controls/HeaderButton';
import { coverDialogs, uncoverDialogs } from '../../../ui/dialogs/alarmCover';
import { pop, push, removeRoute, type ScreenProps } from '../../../ui/navigation/stack';
import { useIsNew } from '../../../ui/navigation/useIsNew';
import { getDetailsRoute } from '../../../ui/routes/detailsRoute';
import { closeRingPage, hasRingPage } from '../../../ui/routes/ringRoute';
import { AlarmNotes } from '../../../widgets/notes/AlarmNotes';
import { openEditor } from '../../../widgets/rowMenu/alarmActions';
import { AlarmNotFound } from './AlarmNotFound';
import { useButtons } from '../answers/AnswerBar';
import { Card } from '../../../widgets/alarmFields/Card';
import { getRingLine } from './ringLine';
import { RingingPage } from './RingingPage';
import { useRungAlarm } from './useRungAlarm';
import { useShownAlarm, type ShownAlarm } from '../useShownAlarm';

type RingRoute = 'AlarmAlertScreen' | 'BackupAlarmAlertScreen' | 'QuickAlarmAlertScreen';

type Page = ScreenProps<RingRoute> & { onClose: () => void };

/** Both ways on leave the ring behind. */
function HeaderButtons({ alarm, isOwn, navigation, onClose }: ShownAlarm & Pick<Page, 'navigation' | 'onClose'>) {
  const change = () => {
    onClose();
    openEditor(alarm, navigation, () => pop(navigation));
  };
  const showDetails = () => {
    onClose();
    push(navigation, getDetailsRoute(alarm), { alarmId: alarm.id, isViaAlarmAlert: isOwn });
    void logEvent(UserAnalyticsEvents.VIEW_ALARM_DETAILS_FROM_ALARM_ALERT);
  };
  return (
    <View style={styles.buttons}>
      {isOwn && alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM && (
        <HeaderButton label={I18n.t('change')} onPress={change} />
      )}
      <HeaderButton label={I18n.t('view')} icon="ic_details" onPress={showDetails} />
    </View>
  );
}

function useHeader(shown: ShownAlarm | undefined, { navigation, onClose }: Page): void {
  const close = useEffectEvent(onClose);
  const pointerEvents = useIsNew() ? 'none' : 'auto';
  useLayoutEffect(() => {
    navigation.setOptions({
      headerLeft: () => (
        <View style={{ pointerEvents }}>
          <HeaderButton label={I18n.t('back')} icon="ic_arrow_back" onPress={() => close()} />
        </View>
      ),
      headerRight: () => (
        <View style={{ pointerEvents }}>
          {shown && <HeaderButtons {...shown} navigation={navigation} onClose={() => close()} />}
        </View>
      ),
    });
  }, [navigation, shown, pointerEvents]);
}

function RingingAlarm({ shown, route, onClose }: Page & { shown: ShownAlarm }) {
  const { alarm, standing } = shown;
  const { id, name, notes, alarmPhotoUrl, creationMode } = alarm;
  const press = useButtons({ ...shown, onClose });
  const onPress = (button: AnswerButton) => {
    if (button === 'snooze') {
      stopRingSound(id); // while the user chooses for how long
    }
    press(button);
  };
  const page = { name, time: standing.ring, buttons: standing.buttons, onPress };
  if (creationMode === AlarmCreationModes.QUICK_ALARM) {
    return <RingingPage {...page} />;
  }
  return (
    <RingingPage {...page} line={getRingLine(shown, route.params.shortAlarmAlert)}>
      {!!(notes || alarmPhotoUrl) && (
        <View style={styles.notes}>
          <Card>
            <AlarmNotes notes={notes} alarmPhotoUrl={alarmPhotoUrl} isViaAlarmAlert />
          </Card>
        </View>
      )}
    </RingingPage>
  );
}

/** What has waited for the alarm has to be seen: at once, or as soon as the user is back. */
function whenInFront(act: () => void): void {
  if (isInFront()) {
    act();
    return;
  }
  const stopListening = on('appState', (state) => {
    if (state === 'active') {
      stopListening();
      act();
    }
  });
}

/** An alarm that rings, or has rung and waits for its answer. It falls silent with its page, however that goes. */
export function RingingScreen(props: ScreenProps<RingRoute>) {
  const { navigation, route } = props;
  const { alarmId, alarmName, ring } = route.params;
  const stored = useShownAlarm(alarmId, ring);
  const shown = useRungAlarm(stored);
  const page = { ...props, onClose: () => removeRoute(navigation, route.key) };
  useHeader(stored, page);

  const isLeftToPhone = useRef(false);
  const onAlarmScreen = useEffectEvent((shownId: string) => {
    if (shownId === alarmId) {
      isLeftToPhone.current = true;
      coverDialogs(); // what the page has asked goes with it
      closeRingPage(navigation, alarmId);
    }
  });
  const onGone = useEffectEvent(() => {
    // The alarm may have rung again, and has another page then.
    if (!isLeftToPhone.current && !hasRingPage(navigation, alarmId)) {
      endRing(alarmId);
    }
    whenInFront(() => !hasRingPage(navigation) && uncoverDialogs());
  });
  useEffect(() => {
    coverDialogs();
    const stopListening = on('alarmScreenShown', (alarm) => onAlarmScreen(alarm.alarmId));
    return () => {
      stopListening();
      onGone();
    };
  }, []);

  if (shown) {
    return <RingingAlarm {...page} shown={shown} />;
  }
  return route.name === 'QuickAlarmAlertScreen' ? (
    <RingingPage name={alarmName} time={ring.date} buttons={['dismiss']} onPress={page.onClose} />
  ) : (
    <AlarmNotFound
      alarmId={alarmId}
      source={route.name === 'AlarmAlertScreen' ? 'AlarmAlertContainer' : 'BackupAlarmAlertContainer'}
      onClose={page.onClose}
    />
  );
}

const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'center' },
  notes: { alignSelf: 'stretch', marginTop: 25 },
});
