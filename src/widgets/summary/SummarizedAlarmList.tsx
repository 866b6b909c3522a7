import { ScrollView, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import type { RootState } from '../../state/rootReducer';
import { allAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { NoAlarmsMessage } from '../alarmList/NoAlarmsMessage';
import { AlarmCategories } from './AlarmCategories';
import { AlarmCounts } from './AlarmCounts';
import { NextAlarms } from './NextAlarms';

/** The alarm list at a glance: what rings next, how much there is, and where. */
export function SummarizedAlarmList() {
  const hasAlarms = useSelector((state: RootState) => allAlarmsSelector(state).length > 0);
  return hasAlarms ? (
    <ScrollView contentContainerStyle={styles.column}>
      <NextAlarms />
      <AlarmCounts />
      <AlarmCategories />
    </ScrollView>
  ) : (
    <NoAlarmsMessage />
  );
}

const styles = StyleSheet.create({
  /** The last row can be drawn up from under the round button. */
  column: { gap: 10, paddingBottom: 100 },
});
