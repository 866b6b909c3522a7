import { Fragment, useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { beginNow } from '../../model/alarm/changeWelcomeAlarm';
import type { WelcomeAlarm } from '../../model/alarm/welcomeAlarms';
import type { Dispatch } from '../../state/store';
import { createWelcomeAlarms } from '../../sync/alarms/changes';
import { loadWelcomeAlarms } from '../../sync/notices/welcomeAlarms';
import { HorizontalLine } from '../../ui/controls/lines';
import { OverlayPanel } from '../../ui/frames/OverlayPanel';
import { PanelButton } from '../../ui/frames/PanelButtons';
import { Icon } from '../../ui/icons/Icon';
import { removeRoute, type ScreenProps } from '../../ui/navigation/stack';
import { BigText, MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { WelcomeAlarmRow } from './WelcomeAlarmRow';

/** "Wake up" becomes "wakeUp". */
const toCamelCase = (name: string): string =>
  name
    .toLowerCase()
    .split(/\s+/)
    .map((word, index) => (index ? word.charAt(0).toUpperCase() + word.slice(1) : word))
    .join('');

/** Some alarms for somebody who has none yet. */
export function WelcomeAlarmsListScreen({ navigation, route }: ScreenProps<'WelcomeAlarmsListScreen'>) {
  const { onClose, viewFromSettingsScreen = false } = route.params;
  const { darkTint } = useColorTheme();
  const dispatch = useDispatch<Dispatch>();
  const [suggestions, setSuggestions] = useState<WelcomeAlarm[]>([]);
  const close = () => removeRoute(navigation, route.key);

  // The start of the app waits for it, however the screen closes.
  const tellClosed = useEffectEvent(() => onClose?.());
  useEffect(() => () => tellClosed(), []);

  const show = useEffectEvent((found: WelcomeAlarm[]) => {
    setSuggestions(found);
    if (found.length === 0) {
      close(); // nobody sees the screen, but it would take all taps
    }
  });
  useEffect(() => {
    dispatch(loadWelcomeAlarms()).then(show, (error: unknown) => {
      logError(error, 'Unable to read the suggested alarms');
      show([]);
    });
  }, [dispatch]);

  const change = (changed: WelcomeAlarm) =>
    setSuggestions((before) => before.map((entry) => (entry.alarm.id === changed.alarm.id ? changed : entry)));
  const skip = () => {
    void logEvent(UserAnalyticsEvents.USER_SKIPPED_CREATING_WELCOME_ALARMS);
    close();
  };
  const save = () => {
    const chosen = suggestions.filter(({ selected }) => selected);
    if (chosen.length === 0) {
      skip();
      return;
    }
    dispatch(createWelcomeAlarms(chosen.map(({ alarm }) => beginNow(alarm))));
    void logEvent(
      UserAnalyticsEvents.USER_CREATED_WELCOME_ALARMS,
      Object.fromEntries(suggestions.map(({ alarm, selected }) => [toCamelCase(alarm.name), selected ? 1 : 0])),
    );
    close();
  };

  if (suggestions.length === 0) {
    return null;
  }
  const title = I18n.t('welcomeAlarmsTitle');
  return (
    <OverlayPanel label={title} onEscape={skip}>
      <ScrollView style={styles.scroll}>
        <View style={styles.head}>
          <BigText role="heading">{title}</BigText>
          <Icon name="welcome-alarms" size={100} />
          <MyText style={{ color: darkTint }}>{I18n.t('welcomeAlarmsMessage')}</MyText>
        </View>
        {suggestions.map((suggestion, index) => (
          <Fragment key={suggestion.alarm.id}>
            {index > 0 && <HorizontalLine style={styles.line} />}
            <WelcomeAlarmRow {...suggestion} navigation={navigation} onChange={change} />
          </Fragment>
        ))}
      </ScrollView>
      <View style={styles.buttons}>
        <PanelButton label={I18n.t(viewFromSettingsScreen ? 'cancel' : 'Skip')} onPress={skip} />
        <PanelButton label={I18n.t('save')} onPress={save} />
      </View>
    </OverlayPanel>
  );
}

const styles = StyleSheet.create({
  scroll: { alignSelf: 'stretch', flexGrow: 0 },
  head: { alignItems: 'center', gap: 10, padding: 10 },
  line: { marginLeft: 50 },
  buttons: { alignSelf: 'flex-end', flexDirection: 'row' },
});
