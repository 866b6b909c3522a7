import { useState } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { GESTURES_TO_DISMISS_AN_ALARM } from '../../core/constants/alarm';
import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import type { GestureToDismissAnAlarm, UserSettings } from '../../model/records/user';
import type { RootState } from '../../state/rootReducer';
import { mutedNotificationsSelector } from '../../state/selectors/settings';
import type { Dispatch } from '../../state/store';
import { changeSetting, type ChosenSetting } from '../../sync/user/settingChanges';
import { ContextMenu } from '../../ui/ContextMenu';
import { usePageToast } from '../../ui/dialogs/usePageToast';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { push, type ScreenProps } from '../../ui/navigation/stack';
import { ExplainedChoice, ExplainedSwitch } from './ExplainedRow';

/** How alarms behave. The store tells screens of a change too late for a switch under the finger: this is a copy. */
function useAdvancedSettings() {
  const dispatch = useDispatch<Dispatch>();
  const { getState } = useStore<RootState>();
  const [settings, setSettings] = useState(() => getState().userSettings);
  const change = <Name extends ChosenSetting>(name: Name, value: UserSettings[Name]): void => {
    setSettings((now) => ({ ...now, [name]: value }));
    dispatch(changeSetting(name, value));
  };
  return { settings, change };
}

/** What is changed here holds at once. iPhones decide by themselves how an alarm sounds and is dismissed. */
export function SelectAdvancedSettingsScreen({ navigation }: ScreenProps<'SelectAdvancedSettingsScreen'>) {
  const { settings, change } = useAdvancedSettings();
  const tell = usePageToast();
  const isSomeMuted = useSelector((state: RootState) => mutedNotificationsSelector(state).length > 0);
  useEditPage({ isChanged: false, onSave() {}, saveLabel: 'done' });

  const getEarphoneText = (isOnly: boolean) => I18n.t(isOnly ? 'ringOnEarphoneOnly' : 'ringOnSpeakerAndEarphone');
  const chooseEarphones = () =>
    ContextMenu.show(
      [false, true].map((isOnly) => ({
        text: getEarphoneText(isOnly),
        onPress: () => change('ringOnEarphoneOnly', isOnly),
      })),
      I18n.t('whenEarphoneIsConnected'),
    );

  const getGestureText = (gesture: GestureToDismissAnAlarm) =>
    I18n.t(gesture === GESTURES_TO_DISMISS_AN_ALARM.TAP ? 'tapGesture' : 'slideGesture');
  const chooseGesture = () =>
    ContextMenu.show(
      Object.values(GESTURES_TO_DISMISS_AN_ALARM).map((gesture) => ({
        text: getGestureText(gesture),
        onPress: () => change('gestureToDismissAnAlarm', gesture),
      })),
      I18n.t('gestureToDismissAnAlarm'),
    );

  const changeAlarmsOfOthers = (isRinging: boolean) => {
    change('ringParticipantAlarmsByDefault', isRinging);
    const message = I18n.t(isRinging ? 'alwaysRingParticipantAlarmsOn' : 'alwaysRingParticipantAlarmsOff');
    tell({ message, duration: AlertDurations.LONG });
  };

  return (
    <ScrollPage>
      {phone.os === 'android' && (
        <>
          <ExplainedSwitch
            label="graduallyIncreaseVolume"
            title="graduallyIncreaseVolume"
            explanation="graduallyIncreaseVolumeTooltipMessage"
            value={settings.graduallyIncreaseVolume}
            onChange={(isRising) => change('graduallyIncreaseVolume', isRising)}
          />
          <ExplainedChoice
            label="whenEarphoneIsConnected"
            title="ringOnEarphoneOnlyTooltipTitle"
            explanation="ringOnEarphoneOnlyTooltipMessage"
            value={getEarphoneText(settings.ringOnEarphoneOnly)}
            onPress={chooseEarphones}
          />
          <ExplainedChoice
            label="gestureToDismissAnAlarm"
            title="gestureOptionsTooltipTitle"
            explanation="gestureOptionsTooltipMessage"
            value={getGestureText(settings.gestureToDismissAnAlarm)}
            onPress={chooseGesture}
          />
        </>
      )}
      <ExplainedSwitch
        label="ringParticipantAlarmsByDefault"
        title="ringParticipantAlarmsByDefault"
        explanation="ringParticipantAlarmsByDefaultTooltipMessage"
        value={settings.ringParticipantAlarmsByDefault}
        onChange={changeAlarmsOfOthers}
      />
      <ExplainedSwitch
        label="specifyTimezoneForAlarm"
        title="specifyTimezoneForAlarm"
        explanation="specifyTimezoneForAlarmDefaultTooltipMessage"
        value={settings.specifyTimezoneForAlarm}
        onChange={(isOffered) => change('specifyTimezoneForAlarm', isOffered)}
      />
      <ExplainedChoice
        label="notificationSettings"
        title="notificationSettingsTooltipTitle"
        explanation="notificationSettingsTooltipMessage"
        value={I18n.t(isSomeMuted ? 'someNotificationsAreMuted' : 'allNotificationsEnabled')}
        onPress={() => push(navigation, 'SelectNotificationSettingsScreen')}
      />
    </ScrollPage>
  );
}
