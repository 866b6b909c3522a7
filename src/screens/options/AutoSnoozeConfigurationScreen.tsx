import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AutoSnoozeCounts, AutoSnoozeDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { HorizontalLine, SeparatorWithTitle } from '../../ui/controls/lines';
import { MySwitch } from '../../ui/controls/MySwitch';
import { Touchable } from '../../ui/controls/Touchable';
import { ScrollPage } from '../../ui/frames/ScrollPage';
import { useEditPage } from '../../ui/frames/useEditPage';
import { Icon } from '../../ui/icons/Icon';
import type { ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';

type ChoicesProps = {
  title: string;
  choices: readonly { label: string; value: number }[];
  chosen: number;
  disabled: boolean;
  onChoose: (value: number) => void;
};

function Choices({ title, choices, chosen, disabled, onChoose }: ChoicesProps) {
  const { textColor, darkTint, listItemSelectedColor } = useColorTheme();
  return (
    <View role="radiogroup" aria-label={title}>
      <SeparatorWithTitle title={title} />
      {choices.map(({ label, value }, index) => {
        const isChosen = !disabled && value === chosen;
        return (
          <View key={value}>
            {index > 0 && <HorizontalLine />}
            <Touchable
              role="radio"
              aria-checked={isChosen}
              disabled={disabled}
              onPress={() => onChoose(value)}
              style={[styles.row, isChosen && { backgroundColor: listItemSelectedColor }]}
            >
              <MyText style={[styles.label, { color: disabled ? darkTint : textColor }]}>{label}</MyText>
              {isChosen && <Icon name="ic_done" size={15} color={darkTint} />}
            </Touchable>
          </View>
        );
      })}
    </View>
  );
}

/** Whether an alarm that nobody answers snoozes by itself, for how long and how often. */
export function AutoSnoozeConfigurationScreen({ route }: ScreenProps<'AutoSnoozeConfigurationScreen'>) {
  const { isGlobal, onSave, ...given } = route.params;
  const [enabled, setEnabled] = useState(given.enabled);
  const [duration, setDuration] = useState(given.duration);
  const [count, setCount] = useState(given.count);

  useEditPage({
    isChanged: enabled !== given.enabled || duration !== given.duration || count !== given.count,
    onSave: () => onSave({ enabled, duration, count }),
    saveLabel: 'next',
    backKeyDiscards: true,
  });

  const caption = I18n.t(isGlobal ? 'autoSnooze' : 'autoSnoozePerAlarm');
  return (
    <ScrollPage>
      <View style={styles.row}>
        <MyText style={styles.label}>{caption}</MyText>
        <MySwitch aria-label={caption} value={enabled} onValueChange={setEnabled} />
      </View>
      <Choices
        title={I18n.t('duration')}
        choices={AutoSnoozeDurations}
        chosen={duration}
        disabled={!enabled}
        onChoose={setDuration}
      />
      {/* iPhones always snooze as often as the system lets them. */}
      {phone.os === 'android' && (
        <Choices
          title={I18n.t('repeat')}
          choices={AutoSnoozeCounts}
          chosen={count}
          disabled={!enabled}
          onChoose={setCount}
        />
      )}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  label: { flex: 1, paddingVertical: 5 },
});
