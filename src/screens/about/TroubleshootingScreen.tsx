import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { requestMissingPermissions } from '../../device/PermissionManager';
import { modules } from '../../platform/phone';
import type { Dispatch } from '../../state/store';
import { SettingsRow, SettingsTile } from '../../ui/frames/SettingsTile';
import { TilePage } from '../../ui/frames/TilePage';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

/** Pages of the phone's settings that can keep alarms from ringing. */
const settings = [
  ['autoStartSetting', 'autoStartSettingHelperText', () => modules.DeviceState.openAppSettings()],
  ['drawOverOtherApps', 'drawOverOtherAppsHelperText', () => modules.DeviceState.openDrawOverOtherAppsSettings(true)],
  [
    'batteryOptimization',
    'batteryOptimizationHelperText',
    () => modules.DeviceState.openBatteryOptimizationSettings(true),
  ],
  ['dndAccess', 'dndHelperText', () => modules.DeviceState.openDndSettings()],
] as const;

const openSetting = (open: () => Promise<boolean>) => () =>
  void open().catch((error: unknown) => logError(error, 'Unable to open a page of the settings'));

/** For whoever was not woken. What is missing for certain is asked for at once. */
export function TroubleshootingScreen({ navigation }: ScreenProps<'TroubleshootingScreen'>) {
  const dispatch = useDispatch<Dispatch>();
  const { darkTint } = useColorTheme();
  useEffect(() => void dispatch(requestMissingPermissions(navigation)), [dispatch, navigation]);
  return (
    <TilePage>
      <MyText style={[styles.text, { color: darkTint }]}>{I18n.t('troubleshootingHelperText')}</MyText>
      <SettingsTile textStart={15}>
        {settings.map(([label, explanation, open]) => (
          <SettingsRow key={label} label={label} explanation={explanation} opensPage onPress={openSetting(open)} />
        ))}
      </SettingsTile>
      <MyText style={[styles.text, { color: darkTint }]}>{I18n.t('getMoreHelpText')}</MyText>
      <SettingsTile textStart={15}>
        <SettingsRow label="reportAProblem" opensPage onPress={() => push(navigation, 'ReportProblemScreen')} />
      </SettingsTile>
    </TilePage>
  );
}

const styles = StyleSheet.create({
  text: { marginVertical: 10, marginHorizontal: 20 },
});
