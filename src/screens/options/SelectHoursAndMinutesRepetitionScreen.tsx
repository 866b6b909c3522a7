import type { ScreenProps } from '../../ui/navigation/stack';
import { HourlyRepetition } from './repetition/HourlyRepetition';

export function SelectHoursAndMinutesRepetitionScreen({ route }: ScreenProps<'SelectHoursAndMinutesRepetitionScreen'>) {
  const { selectedRepetition, onSaveAlarmRepetition } = route.params;
  return <HourlyRepetition unit="minutes" selectedRepetition={selectedRepetition} onSave={onSaveAlarmRepetition} />;
}

/** The same in whole hours, as older alarms repeat. */
export function SelectHourlyRepetitionScreen({ route }: ScreenProps<'SelectHourlyRepetitionScreen'>) {
  const { selectedRepetition, onSaveAlarmRepetition } = route.params;
  return <HourlyRepetition unit="hours" selectedRepetition={selectedRepetition} onSave={onSaveAlarmRepetition} />;
}
