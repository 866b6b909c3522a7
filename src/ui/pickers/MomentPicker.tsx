import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MSEC_IN_DAY } from '../../core/constants/alarm';
import { session } from '../../model/session';
import { getDay, getTimeOfDay } from '../../model/time/calendar';
import { getInstant, getWallTime } from '../../model/time/zones';
import { DayPicker } from './DayPicker';
import { TimeWheels } from './TimeWheels';

type MomentPickerProps = {
  moment: number;
  onChange: (moment: number) => void;
  hasDate?: boolean;
  hasTime?: boolean;
  /** The first day that can be chosen. */
  minimumDate?: number;
};

/** Chooses the day or the time of day of a moment, or both, as this phone's clock shows them. */
export function MomentPicker({ moment, onChange, hasDate, hasTime, minimumDate = moment }: MomentPickerProps) {
  const timezone = session.timezone();
  const firstDay = getDay(getWallTime(minimumDate, timezone));
  const [wallTime, setWallTime] = useState(getWallTime(moment, timezone));
  const day = getDay(wallTime);
  const timeOfDay = getTimeOfDay(wallTime);

  const choose = (chosenDay: number, chosenTime: number) => {
    const chosen = chosenDay * MSEC_IN_DAY + chosenTime;
    setWallTime(chosen);
    onChange(getInstant(chosen, timezone));
  };

  return (
    <View style={styles.picker}>
      {hasDate && <DayPicker day={day} firstDay={firstDay} onChange={(chosen) => choose(chosen, timeOfDay)} />}
      {hasTime && <TimeWheels timeOfDay={timeOfDay} onChange={(chosen) => choose(day, chosen)} />}
    </View>
  );
}

const styles = StyleSheet.create({
  picker: { alignSelf: 'stretch', paddingHorizontal: 10 },
});
