import isEqual from 'react-fast-compare';
import { useSelector } from 'react-redux';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { resolveAlarmCreatorName } from '../../model/alarm/creatorName';
import type { AlarmCategoryColor } from '../../model/records/category';
import { getOccurrenceAfter } from '../../model/rings/occurrences';
import { getRowState, type RowState } from '../../model/rows/rowState';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { getAlarmCategoryForAlarm } from '../../state/selectors/alarms/categoryMembership';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm';
import { isOwnAlarm, type ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import { momentSelector } from '../../state/selectors/alarms/moment';
import { peopleSelector } from '../../state/selectors/people';

/** All that the tile of an alarm is drawn from. */
export type ShownRow = RowState & {
  occurrence: number | undefined;
  category: AlarmCategoryColor | undefined;
  unseenMessages: number;
};

function readRow(state: RootState, alarm: ListedAlarm, showOccurrenceOnDate?: number): ShownRow {
  const moment = momentSelector(state);
  const { currentDate, hasExpired } = getCurrentAlarm(alarm, moment);
  // An alarm at midnight belongs to the day that begins.
  const occurrence =
    showOccurrenceOnDate === undefined ? currentDate : getOccurrenceAfter(alarm, showOccurrenceOnDate - 1);
  const { user, contacts } = peopleSelector(state);
  const category = getAlarmCategoryForAlarm(alarmCategoriesSelector(state), alarm.id);
  return {
    ...getRowState({
      alarm,
      occurrence,
      hasExpired: hasExpired && occurrence === currentDate,
      acknowledgements: moment.acknowledgements,
      creatorName: isOwnAlarm(alarm) ? user.name : resolveAlarmCreatorName(alarm, contacts),
    }),
    occurrence,
    category: category.id === UNCATEGORIZED_ALARM_CATEGORY_ID ? undefined : category.color,
    unseenMessages: state.conversations.alarms[alarm.id]?.unseenMessages ?? 0,
  };
}

/** Stays the same record until something that the row shows has changed. */
export function useRowState(alarm: ListedAlarm, showOccurrenceOnDate?: number): ShownRow {
  return useSelector((state: RootState) => readRow(state, alarm, showOccurrenceOnDate), isEqual);
}
