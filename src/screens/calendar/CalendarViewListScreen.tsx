import { useEffect, useEffectEvent, useLayoutEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { REJECT_ALARM, RepeatTypes } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import type { Alarm } from '../../model/records/alarm';
import { getAlarmsInRangeForAgendaView } from '../../model/rings/calendar';
import { getNewAlarmDate } from '../../model/rings/newAlarmDate';
import { session } from '../../model/session';
import { getPhoneDay, getStartOfDay } from '../../model/time/days';
import { getDateAsString } from '../../model/time/texts';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { RootState } from '../../state/rootReducer';
import { allAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import { momentSelector } from '../../state/selectors/alarms/moment';
import { ContextMenu } from '../../ui/ContextMenu';
import { HeaderButton } from '../../ui/controls/HeaderButton';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { navigate, type ScreenProps } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { NewAlarmFab } from '../../widgets/alarmList/NewAlarmFab';
import { Calendar } from './Calendar';
import { CalendarRow } from './CalendarRow';

const HOURLY: readonly string[] = [
  RepeatTypes.HOURS_AND_MINUTES,
  RepeatTypes.EVERY_M_HOURS_AND_N_MINUTES,
  RepeatTypes.EVERY_N_HOURS,
];

/** Alarms that ring many times a day hide all others: the phone remembers that they are left out. */
function useHourlySetting(navigation: ScreenProps<'CalendarViewListScreen'>['navigation']): boolean {
  const [isHidden, setIsHidden] = useState(false);
  useEffect(() => {
    StorageManager.retrieveData(['hideHourlyAlarms']).then(
      ({ hideHourlyAlarms }) => setIsHidden(hideHourlyAlarms === 'true'),
      (error: unknown) => logError(error, 'Unable to read what the calendar hides'),
    );
  }, []);
  const change = (hide: boolean) => {
    setIsHidden(hide);
    StorageManager.storeData({ hideHourlyAlarms: String(hide) }).catch((error: unknown) =>
      logError(error, 'Unable to remember what the calendar hides'),
    );
  };
  const showMenu = useEffectEvent(() =>
    ContextMenu.show([
      { text: I18n.t(isHidden ? 'showHourlyAlarms' : 'hideHourlyAlarms'), onPress: () => change(!isHidden) },
    ]),
  );
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => <HeaderButton icon="ic_more_vert" label={I18n.t('more')} onPress={() => showMenu()} />,
    });
  }, [navigation]);
  return isHidden;
}

function getRings(alarms: readonly Alarm[], day: number) {
  const rings = getAlarmsInRangeForAgendaView(alarms, getStartOfDay(day), getStartOfDay(day + 1) - 1);
  return rings.sort((a, b) => a.date - b.date).map((occurrence) => ({ occurrence }));
}

/** A month at a glance, and below it all rings of one day. */
export function CalendarViewListScreen({ navigation }: ScreenProps<'CalendarViewListScreen'>) {
  const hidesHourly = useHourlySetting(navigation);
  const all = useSelector((state: RootState) => allAlarmsSelector(state));
  const surroundings = useSelector((state: RootState) => momentSelector(state).surroundings);
  const [day, setDay] = useState(() => getPhoneDay(session.now()));
  const alarms = useMemo(
    () =>
      all.filter(
        ({ responseStatus, status, repeatType }) =>
          status && responseStatus !== REJECT_ALARM && !(hidesHourly && HOURLY.includes(repeatType)),
      ),
    // oxlint-disable-next-line react/exhaustive-deps -- the same alarms ring on other days in another time zone
    [all, hidesHourly, surroundings],
  );
  const rings = useMemo(() => getRings(alarms, day), [alarms, day]);
  const getStart = () => ({
    selectedDate: getNewAlarmDate(day),
    onClose: () => navigate(navigation, 'CalendarViewListScreen'),
  });
  return (
    <AppCanvas>
      <ComponentListView
        data={rings}
        component={CalendarRow}
        keyExtractor={({ occurrence: { id, date } }) => `${id}-${date}`}
        initialNumToRender={5}
        header={<Calendar alarms={alarms} chosenDay={day} onChoose={setDay} />}
        emptyView={<MyText style={styles.message}>{I18n.t('noAlarmsForThisDay')}</MyText>}
        footer={<View style={{ height: 100 }} />}
      />
      <ScreenFooter
        footerText={I18n.t('showingAlarmsForDate', { date: getDateAsString(getStartOfDay(day)) })}
        isBelowFab
      />
      <NewAlarmFab getStart={getStart} hideQuickAlarm />
    </AppCanvas>
  );
}

const styles = StyleSheet.create({ message: { textAlign: 'center', margin: 20 } });
