import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import { getTomorrowDate } from '../../model/time/days';
import type { RootState } from '../../state/rootReducer';
import {
  allAlarmsSelector,
  missedAlarmsSelector,
  recentlyDeletedAlarmsSelector,
} from '../../state/selectors/alarms/alarmLists';
import type { ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import { alertIncidentsSelector } from '../../state/selectors/alarms/participantAlarms';
import { todayAlarmsSelector, tomorrowAlarmsSelector } from '../../state/selectors/alarms/upcomingAlarms';
import type { AsyncAction, Dispatch } from '../../state/store';
import { deletePastAlarms } from '../../sync/alarms/inactive';
import { askToMarkAlarmsAsComplete } from '../../sync/answers/markAlarmsAsComplete';
import { ContextMenu } from '../../ui/ContextMenu';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { ScreenFooter } from '../../ui/frames/ScreenFooter';
import { useSearchHeader } from '../../ui/frames/useSearchHeader';
import type { ScreenProps } from '../../ui/navigation/stack';
import { NewAlarmFab } from '../../widgets/alarmList/NewAlarmFab';
import { UnifiedAlarmList, type UnifiedAlarmListProps } from '../../widgets/alarmList/UnifiedAlarmList';

type FilteredRoute =
  | 'TodayAlarmsScreen'
  | 'TomorrowAlarmsScreen'
  | 'AllAlarmsScreen'
  | 'ExpiredAlarmsScreen'
  | 'AlertIncidentsScreen'
  | 'RecentlyDeletedAlarmsScreen';

type Page = {
  selectAlarms: (state: RootState) => readonly ListedAlarm[];
  footer: TextKey;
  /** Stands there when the list is empty. Without it that invites to make an alarm. */
  whenEmpty?: TextKey;
  arrangement: UnifiedAlarmListProps['arrangement'];
  getRowOptions?: () => UnifiedAlarmListProps['rowOptions'];
  /** The one entry of the menu. It acts on all alarms of the page, whatever is searched for. */
  menu?: { text: TextKey; act: () => AsyncAction };
  /** No alarm that is made here would stand in the list. */
  hasFab?: false;
};

const pages: Record<FilteredRoute, Page> = {
  TodayAlarmsScreen: {
    selectAlarms: todayAlarmsSelector,
    footer: 'viewingAlarmsDueToday',
    whenEmpty: 'noAlarmsDueToday',
    arrangement: 'today',
  },
  TomorrowAlarmsScreen: {
    selectAlarms: tomorrowAlarmsSelector,
    footer: 'viewingAlarmsDueTomorrow',
    whenEmpty: 'noAlarmsDueTomorrow',
    arrangement: 'flat',
    getRowOptions: () => ({ showOccurrenceOnDate: getTomorrowDate() }),
  },
  AllAlarmsScreen: {
    selectAlarms: allAlarmsSelector,
    footer: 'viewingAllAlarms',
    arrangement: 'byTime',
    menu: { text: 'deleteInactiveAlarms', act: deletePastAlarms },
  },
  ExpiredAlarmsScreen: {
    selectAlarms: missedAlarmsSelector,
    footer: 'viewingExpiredAlarms',
    whenEmpty: 'noExpiredAlarms',
    arrangement: 'flat',
    menu: { text: 'markAlarmsAsComplete', act: askToMarkAlarmsAsComplete },
  },
  AlertIncidentsScreen: {
    selectAlarms: alertIncidentsSelector,
    footer: 'viewingAlertIncidents',
    whenEmpty: 'noAlertIncidents',
    arrangement: 'flat',
    hasFab: false,
  },
  RecentlyDeletedAlarmsScreen: {
    selectAlarms: recentlyDeletedAlarmsSelector,
    footer: 'viewingRecentlyDeletedAlarms',
    whenEmpty: 'noRecentlyDeletedAlarms',
    arrangement: 'flat',
    hasFab: false,
  },
};

/** Some of the alarms: those of a day, the expired ones, the deleted ones. */
export function FilteredAlarmsScreen({ route }: ScreenProps<FilteredRoute>) {
  const { selectAlarms, footer, whenEmpty, arrangement, getRowOptions, menu, hasFab = true } = pages[route.name];
  const dispatch = useDispatch<Dispatch>();
  const alarms = useSelector((state: RootState) => selectAlarms(state));
  const showMenu = menu && (() => ContextMenu.show([{ text: I18n.t(menu.text), onPress: () => dispatch(menu.act()) }]));
  const { searchText, searchField } = useSearchHeader({
    button: showMenu && { icon: 'ic_more_vert', label: I18n.t('more'), onPress: showMenu },
  });
  return (
    <AppCanvas>
      {searchField}
      <UnifiedAlarmList
        alarms={alarms}
        searchText={searchText}
        arrangement={arrangement}
        rowOptions={getRowOptions?.()}
        noAlarmsMessage={whenEmpty && I18n.t(whenEmpty)}
      />
      <ScreenFooter footerText={I18n.t(footer)} isBelowFab={hasFab} />
      {hasFab && <NewAlarmFab />}
    </AppCanvas>
  );
}
