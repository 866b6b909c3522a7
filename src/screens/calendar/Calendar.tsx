import { useMemo, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { useSelector } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import type { Alarm } from '../../model/records/alarm';
import { findAlarmsByDay } from '../../model/rings/month';
import { getFirstDayOfMonth, getLastDayOfMonth, getMonth } from '../../model/time/calendar';
import { monthNamesShort } from '../../model/time/names';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/categories';
import { MonthGrid } from '../../ui/pickers/MonthGrid';
import { useColorTheme } from '../../ui/theme';

/** From here on a move to the side turns the month, not the list. */
const SWIPE = 40;

/** One dot for each category, by the id of the alarm. Alarms without one share a grey dot. */
function useDots(): (alarms: readonly Alarm[]) => string[] {
  const categories = useSelector((state: RootState) => alarmCategoriesSelector(state));
  const { alarmCategoryColors } = useColorTheme();
  return useMemo(() => {
    const categoryOf = new Map<string, string>();
    for (const { id, alarmIds = [] } of Object.values(categories)) {
      alarmIds.forEach((alarmId) => categoryOf.set(alarmId, id));
    }
    const colorOf = (id: string): string =>
      (id !== UNCATEGORIZED_ALARM_CATEGORY_ID &&
        alarmCategoryColors.find((color) => color.id === categories[id]?.color)?.code) ||
      colors.grey;
    return (alarms) => {
      const ids = alarms.map(({ id }) => categoryOf.get(id) ?? UNCATEGORIZED_ALARM_CATEGORY_ID);
      return [...new Set(ids)].map(colorOf);
    };
  }, [categories, alarmCategoryColors]);
}

type CalendarProps = { alarms: readonly Alarm[]; chosenDay: number; onChoose: (day: number) => void };

/** A month with a dot for each category that rings on a day. */
export function Calendar({ alarms, chosenDay, onChoose }: CalendarProps) {
  const [month, setMonth] = useState(getMonth(chosenDay));
  const alarmsByDay = useMemo(
    () => findAlarmsByDay(alarms, getFirstDayOfMonth(month), getLastDayOfMonth(month)),
    [alarms, month],
  );
  const getDots = useDots();
  const swipe = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dx) > 10 && Math.abs(dx) > 2 * Math.abs(dy),
        onPanResponderRelease: (_, { dx }) => {
          if (Math.abs(dx) > SWIPE) {
            setMonth((current) => current - Math.sign(dx));
          }
        },
      }),
    [],
  );
  return (
    <View {...swipe.panHandlers}>
      <MonthGrid
        month={month}
        onMonthChange={setMonth}
        title={`${monthNamesShort[month % 12]} ${Math.floor(month / 12)}`}
        chosenDay={chosenDay}
        onChoose={onChoose}
        getDots={(day) => getDots(alarmsByDay.get(day) ?? [])}
      />
    </View>
  );
}
