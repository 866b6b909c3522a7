import { useCallback, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { colors } from '../../core/colorThemes';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { findAlarmsByDay } from '../../model/rings/month';
import { getFirstDayOfMonth, getLastDayOfMonth, getMonth } from '../../model/time/calendar';
import { monthNamesShort, nameDate } from '../../model/time/names';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { MonthGrid } from '../../ui/pickers/MonthGrid';
import { useColorTheme } from '../../ui/theme';
import { Swipe } from './Swipe';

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
  const getMarks = (day: number) => {
    const ofDay = alarmsByDay.get(day) ?? [];
    return { dots: getDots(ofDay), spoken: ofDay.length > 0 ? I18n.t('numAlarms', { count: ofDay.length }) : '' };
  };
  const turn = useCallback((step: number) => setMonth((current) => current + step), []);
  return (
    <Swipe onTurn={turn}>
      <MonthGrid
        month={month}
        onMonthChange={setMonth}
        title={nameDate(month, monthNamesShort)}
        chosenDay={chosenDay}
        onChoose={onChoose}
        getMarks={getMarks}
      />
    </Swipe>
  );
}
