import { Fragment, useState } from 'react';
import { StyleSheet } from 'react-native';
import { EVERY_DAY_STRING, RepeatAllDays, WEEKDAYS_STRING, WEEKENDS_STRING } from '../../../core/constants/alarm';
import { getEveryDayName } from '../../../model/repeat/dayNames';
import { HorizontalLine, Separator } from '../../../ui/controls/lines';
import { Touchable } from '../../../ui/controls/Touchable';
import { ScrollPage } from '../../../ui/frames/ScrollPage';
import { useEditPage } from '../../../ui/frames/useEditPage';
import { Icon } from '../../../ui/icons/Icon';
import type { ScreenProps } from '../../../ui/navigation/stack';
import { MyText } from '../../../ui/texts/MyText';
import { useColorTheme } from '../../../ui/theme';
import { getRepetitionOnDays, isExactly, WEEKDAYS, WEEKENDS } from './repetitions';

const sets = [
  { label: EVERY_DAY_STRING, days: RepeatAllDays },
  { label: WEEKDAYS_STRING, days: WEEKDAYS },
  { label: WEEKENDS_STRING, days: WEEKENDS },
];

type RowProps = { label: string; isChosen: boolean; onPress: () => void };

function Row({ label, isChosen, onPress }: RowProps) {
  const { darkTint, listItemSelectedColor } = useColorTheme();
  return (
    <Touchable
      role="checkbox"
      aria-checked={isChosen}
      onPress={onPress}
      style={[styles.row, isChosen && { backgroundColor: listItemSelectedColor }]}
    >
      <MyText style={styles.label}>{label}</MyText>
      {isChosen && <Icon name="ic_done" size={15} color={darkTint} />}
    </Touchable>
  );
}

/** On which weekdays an alarm rings. */
export function SelectAlarmRepetitionScreen({ route }: ScreenProps<'SelectAlarmRepetitionScreen'>) {
  const { selectedRepetitions, onSaveAlarmRepetition } = route.params;
  const [chosen, setChosen] = useState<readonly string[]>(selectedRepetitions);
  const save = () => {
    const { repeatType, repeat } = getRepetitionOnDays(chosen);
    onSaveAlarmRepetition(repeatType, repeat);
  };
  useEditPage({ isChanged: false, onSave: save });

  const toggle = (day: string) =>
    setChosen((days) => (days.includes(day) ? days.filter((other) => other !== day) : [...days, day]));
  return (
    <ScrollPage>
      {RepeatAllDays.map((day, index) => (
        <Fragment key={day}>
          {index > 0 && <HorizontalLine />}
          <Row label={getEveryDayName(day)} isChosen={chosen.includes(day)} onPress={() => toggle(day)} />
        </Fragment>
      ))}
      <Separator />
      {sets.map(({ label, days }, index) => {
        const isChosen = isExactly(chosen, days);
        return (
          <Fragment key={index}>
            {index > 0 && <HorizontalLine />}
            <Row label={label} isChosen={isChosen} onPress={() => setChosen(isChosen ? [] : days)} />
          </Fragment>
        );
      })}
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 49, flexDirection: 'row', alignItems: 'center', gap: 10, paddingHorizontal: 15 },
  label: { flex: 1, paddingVertical: 5 },
});
