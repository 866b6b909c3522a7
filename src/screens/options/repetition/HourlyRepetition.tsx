import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { RepeatTypes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import { createPreviewDataForHoursAndMinutesRepetition } from '../../../model/repeat/previews';
import { computeHoursAndMinutesStringFromMinutes } from '../../../model/repeat/texts';
import { getLocalizedTimeAsString } from '../../../model/time/localeTexts';
import { showAlert } from '../../../ui/dialogs/alerts';
import { LabelledButton } from '../../../ui/forms/LabelledButton';
import { Tile, TilePage } from '../../../ui/frames/TilePage';
import { useEditPage } from '../../../ui/frames/useEditPage';
import { showHourPicker, showHoursAndMinutesPicker, showTimePicker } from '../../../ui/pickers/showPickers';
import { LabelText } from '../../../ui/texts/MyText';
import { sortDays, toggleDay } from './dayRules';
import { DaysOfWeekPicker } from './DaysOfWeekPicker';
import { readWindow, toInstant, toTimeOfDay, writeWindow, type HourlyWindow, type IntervalUnit } from './hourlyWindow';
import { Preview } from './PanelBlock';

function describeRings({ start, end, interval, days }: HourlyWindow): string {
  const { alarmTimesInDay, count, daysString } = createPreviewDataForHoursAndMinutesRepetition(
    toInstant(start),
    toInstant(end),
    0,
    interval,
    sortDays(days),
  );
  const sentence = I18n.t('hourlyRepetitionPreviewString', { count, daysString });
  return [sentence, ...alarmTimesInDay.map((time, index) => `${index + 1}) ${time}`)].join('\n');
}

type HourlyRepetitionProps = {
  /** What the interval counts. */
  unit: IntervalUnit;
  selectedRepetition?: string;
  onSave: (repeatType: 'hoursAndMinutes' | 'everyNHours', repeat: string) => void;
};

/** Several rings on each chosen weekday, an interval apart. */
export function HourlyRepetition({ unit, selectedRepetition, onSave }: HourlyRepetitionProps) {
  const navigation = useNavigation();
  const [window, setWindow] = useState(() => readWindow(selectedRepetition, unit));
  const { start, end, interval, days } = window;
  const change = (changed: Partial<HourlyWindow>) => setWindow((latest) => ({ ...latest, ...changed }));

  const save = () => {
    if (sortDays(days).length === 0) {
      showAlert(I18n.t('selectAtleastOneDay'));
      return false;
    }
    onSave(unit === 'hours' ? RepeatTypes.EVERY_N_HOURS : RepeatTypes.HOURS_AND_MINUTES, writeWindow(window, unit));
    return true;
  };
  useEditPage({ isChanged: false, onSave: save });

  const pickInterval = () => {
    const hours = Math.floor(interval / 60);
    if (unit === 'hours') {
      showHourPicker(navigation, hours, (picked) => change({ interval: picked * 60 }));
    } else {
      showHoursAndMinutesPicker(navigation, hours, interval % 60, (picked) => change({ interval: picked }));
    }
  };
  const pickStart = () =>
    showTimePicker(navigation, toInstant(start), (instant) => {
      const picked = toTimeOfDay(instant);
      if (picked > end) {
        showAlert(I18n.t('cantSetStartTime'), I18n.t('startTimeShouldBeLess'));
      } else {
        change({ start: picked });
      }
    });
  const pickEnd = () =>
    showTimePicker(navigation, toInstant(end), (instant) => {
      const picked = toTimeOfDay(instant);
      if (picked < start) {
        showAlert(I18n.t('cantSetEndTime'), I18n.t('endTimeShouldBeGreater'));
      } else {
        change({ end: picked });
      }
    });

  return (
    <TilePage>
      <Tile>
        <LabelledButton
          labelText={I18n.t('ringEveryHours')}
          buttonLabel={computeHoursAndMinutesStringFromMinutes(interval)}
          onPress={pickInterval}
        />
        <LabelledButton
          labelText={I18n.t('startTimeOfDay')}
          buttonLabel={getLocalizedTimeAsString(toInstant(start))}
          onPress={pickStart}
        />
        <LabelledButton
          labelText={I18n.t('endTimeOfDay')}
          buttonLabel={getLocalizedTimeAsString(toInstant(end))}
          onPress={pickEnd}
        />
        <View style={styles.days}>
          <LabelText>{I18n.t('ringOnDays')}</LabelText>
          <DaysOfWeekPicker
            selectedDays={days}
            onSelectDay={(day) => setWindow((latest) => ({ ...latest, days: toggleDay(latest.days, day) }))}
          />
        </View>
      </Tile>
      <Tile>
        <View style={styles.preview}>
          <Preview>{sortDays(days).length > 0 ? describeRings(window) : I18n.t('selectAtleastOneDay')}</Preview>
        </View>
      </Tile>
    </TilePage>
  );
}

const styles = StyleSheet.create({ days: { margin: 5, paddingTop: 5 }, preview: { margin: 5 } });
