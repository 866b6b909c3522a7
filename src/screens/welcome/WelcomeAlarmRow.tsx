import { StyleSheet, View } from 'react-native';
import { logEvent } from '../../cloud/FirebaseProxy';
import { RepeatTypes } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { escapeRegExp } from '../../core/Utils';
import { changeTime, changeWindow, getWindow } from '../../model/alarm/changeWelcomeAlarm';
import type { WelcomeAlarm } from '../../model/alarm/welcomeAlarms';
import type { Alarm } from '../../model/records/alarm';
import { readHourlyRepetition } from '../../model/repeat/repeatStrings';
import { createAlarmRepetitionString } from '../../model/repeat/texts';
import { getTimeAsString } from '../../model/time/texts';
import { CheckMark } from '../../ui/controls/CheckMark';
import { Touchable } from '../../ui/controls/Touchable';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { showTimePicker } from '../../ui/pickers/showPickers';
import { MediumText } from '../../ui/texts/MyText';
import { ParsedText } from '../../ui/texts/ParsedText';
import { useColorTheme } from '../../ui/theme';

/** A time in the text, and the alarm that comes of another one. */
type OpenTime = { pattern: RegExp; time: number; change: (picked: number) => Alarm };

const wholeWord = (text: string): string => `(?<!\\w)${escapeRegExp(text)}(?!\\w)`;

function describe(alarm: Alarm): { text: string; times: OpenTime[] } {
  const { date, repeatType, repeat } = alarm;
  if (repeatType === RepeatTypes.HOURS_AND_MINUTES) {
    return { text: createAlarmRepetitionString(repeatType, repeat), times: [] };
  }
  if (repeatType !== RepeatTypes.EVERY_N_HOURS) {
    const time = getTimeAsString(date);
    return {
      text: `${time} ${createAlarmRepetitionString(repeatType, repeat)}`,
      times: [{ pattern: new RegExp(wholeWord(time)), time: date, change: (picked) => changeTime(alarm, picked) }],
    };
  }
  const { start, end } = getWindow(alarm);
  const [startTimeString, endTimeString] = [getTimeAsString(start), getTimeAsString(end)];
  const first = wholeWord(startTimeString);
  return {
    text: I18n.t('everyNHoursRepetitionStringShortSummary', {
      ...{ startTimeString, endTimeString },
      count: readHourlyRepetition(repeat).interval,
    }),
    times: [
      // Both read the same on a day with one ring.
      {
        pattern: new RegExp(`(?<!${first}.*)${first}`),
        time: start,
        change: (picked) => changeWindow(alarm, { start: picked }),
      },
      {
        pattern: new RegExp(startTimeString === endTimeString ? `(?<=${first}.*)${first}` : wholeWord(endTimeString)),
        time: end,
        change: (picked) => changeWindow(alarm, { end: picked }),
      },
    ],
  };
}

type WelcomeAlarmRowProps = WelcomeAlarm & { navigation: NavigationHandle; onChange: (changed: WelcomeAlarm) => void };

export function WelcomeAlarmRow({ alarm, selected, navigation, onChange }: WelcomeAlarmRowProps) {
  const { primary, darkTint } = useColorTheme();
  const { text, times } = describe(alarm);
  const rules = times.map(({ pattern, time, change }) => ({
    pattern,
    style: { color: primary, fontStyle: 'normal' } as const,
    onPress: () =>
      showTimePicker(navigation, time, (picked) => {
        onChange({ alarm: change(picked), selected });
        void logEvent(UserAnalyticsEvents.WELCOME_ALARM_TIME_CHANGED);
      }),
  }));
  return (
    <View style={styles.row}>
      <Touchable
        role="checkbox"
        aria-checked={selected}
        onPress={() => onChange({ alarm, selected: !selected })}
        style={styles.choice}
      >
        <CheckMark isChecked={selected} />
        <MediumText style={styles.name}>{alarm.name}</MediumText>
      </Touchable>
      <ParsedText rules={rules} style={[styles.times, { color: darkTint }]}>
        {text}
      </ParsedText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: 5, paddingHorizontal: 10 },
  choice: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 20 },
  name: { flex: 1 },
  times: { marginLeft: 40, paddingBottom: 10, fontStyle: 'italic' },
});
