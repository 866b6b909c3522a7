import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { requestPermissions } from '../../device/NotificationManager';
import { checkRequiredPermissions, type RequiredPermissions } from '../../device/PermissionManager';
import { modules, on } from '../../platform/phone';
import { ActionButton } from '../../ui/controls/ActionButton';
import { Touchable } from '../../ui/controls/Touchable';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { MediumText, MyText, PText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

async function allowNotifications(): Promise<void> {
  if (await modules.DeviceState.areNotificationsEnabled()) {
    showTransientAlert({ message: I18n.t('notificationsAreEnabled') });
  } else {
    await requestPermissions();
  }
}

/** What a tap on each row does. All but the first open a page of the phone's settings. */
const ways: [permission: keyof RequiredPermissions, allow: () => Promise<unknown>][] = [
  ['allowNotifications', allowNotifications],
  ['disableBatteryOptimization', () => modules.DeviceState.openBatteryOptimizationSettings(true)],
  ['scheduleExactAlarms', () => modules.DeviceState.requestPermissionToScheduleExactAlarm(true)],
  ['showFullScreenIntents', () => modules.DeviceState.openFullScreenIntentSetting(true)],
];

const reportFailure = (error: unknown) => logError(error, 'Unable to check or ask for the permissions of alarms');

type PermissionRowProps = { permission: keyof RequiredPermissions; onPress: () => void };

function PermissionRow({ permission, onPress }: PermissionRowProps) {
  const { primary } = useColorTheme();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <MyText style={[styles.rowTitle, { color: primary }]}>{I18n.t(permission)}</MyText>
      <PText>{I18n.t(`${permission}Description`)}</PText>
    </Touchable>
  );
}

/** Leads to each permission that alarms still lack, and goes by itself once they have all. */
export function RequestPermissionsScreen({ navigation, route }: ScreenProps<'RequestPermissionsScreen'>) {
  const { primary, mediumTint, textBackgroundColor } = useColorTheme();
  const [allowed, setAllowed] = useState<Partial<RequiredPermissions>>({});

  // An alarm may ring above this screen: only the screen itself goes.
  const close = () => removeRoute(navigation, route.key);

  const show = (permissions: RequiredPermissions) => {
    setAllowed(permissions);
    if (Object.values(permissions).every(Boolean)) {
      close();
    }
  };
  const check = () => checkRequiredPermissions().then(show).catch(reportFailure);
  const allow = (ask: () => Promise<unknown>) => ask().catch(reportFailure).then(check);

  const checkByItself = useEffectEvent(check);
  // Whoever asked goes on, however the screen closes.
  const tellClosed = useEffectEvent(route.params.resolve);
  useEffect(() => {
    void checkByItself();
    const stopListening = on('appState', () => void checkByItself());
    return () => {
      stopListening();
      tellClosed();
    };
  }, []);

  return (
    <OverlayPanel label={I18n.t('requestRequiredPermissions')} onEscape={close}>
      <MediumText role="heading" style={styles.title}>
        {I18n.t('requestRequiredPermissions')}
      </MediumText>
      <MyText>{I18n.t('allowDisallowedPermissions')}</MyText>
      <ScrollView style={[styles.box, { borderColor: mediumTint }]}>
        {ways
          .filter(([permission]) => !allowed[permission])
          .map(([permission, ask]) => (
            <PermissionRow key={permission} permission={permission} onPress={() => void allow(ask)} />
          ))}
      </ScrollView>
      <ActionButton
        label={I18n.t('later')}
        outline={false}
        color={textBackgroundColor}
        labelStyle={{ color: primary }}
        containerStyle={styles.later}
        onPress={close}
      />
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  title: { fontWeight: 'bold', textAlign: 'center', padding: 10 },
  box: { flexGrow: 0, alignSelf: 'stretch', margin: 10, borderWidth: 1, borderRadius: 5 },
  row: { padding: 10 },
  rowTitle: { fontWeight: 'bold' },
  later: { alignSelf: 'flex-end' },
});
