import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { GlobalConfig } from '../../core/GlobalConfig';
import type { RootState } from '../../state/rootReducer';
import { allAlarmsSelector } from '../../state/selectors/alarms/alarmLists';
import type { Dispatch } from '../../state/store';
import { SearchField } from '../../ui/forms/SearchField';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { push, type OwnNavigation } from '../../ui/navigation/stack';
import { NewAlarmFab } from '../../widgets/alarmList/NewAlarmFab';
import { UnifiedAlarmList } from '../../widgets/alarmList/UnifiedAlarmList';
import { SummarizedAlarmList } from '../../widgets/summary/SummarizedAlarmList';
import { showAlarmListMenu } from './alarmListMenu';
import { useSignedInRun } from './useSignedInRun';
import { WarningTiles } from './WarningTiles';

/** What the buttons in the header do. Gives the text to search for, and nothing while there is no field for it. */
function useHeaderButtons(stack: OwnNavigation) {
  const dispatch = useDispatch<Dispatch>();
  const [searchText, setSearchText] = useState<string>();
  const showMenu = useEffectEvent(() => dispatch(showAlarmListMenu(stack)));
  const showCalendar = useEffectEvent(() => push(stack, 'CalendarViewListScreen'));
  useEffect(() => {
    const { eventEmitter } = GlobalConfig;
    const toggleSearch = () => setSearchText((text) => (text === undefined ? '' : undefined));
    const listeners = [
      eventEmitter.addListener('toggleAlarmListSearchBar', toggleSearch),
      eventEmitter.addListener('showAlarmListMoreOptions', showMenu),
      eventEmitter.addListener('showCalendarView', showCalendar),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return { searchText, setSearchText };
}

type AlarmsProps = { searchText: string; hideNoAlarmsMessage: boolean };

/** All at a glance, or one after the other. Whoever searches wants to see the alarms themselves. */
function Alarms(props: AlarmsProps) {
  const isSummary = useSelector(({ userSettings }: RootState) => userSettings.categorizedAlarmView);
  const alarms = useSelector((state: RootState) => allAlarmsSelector(state));
  return isSummary && props.searchText === '' ? (
    <SummarizedAlarmList />
  ) : (
    <UnifiedAlarmList alarms={alarms} {...props} />
  );
}

/** The first tab: the user's alarms. As long as it stands, somebody is signed in. */
export function AlarmListScreen() {
  const tab = useNavigation();
  const stack: OwnNavigation = tab.getParent() ?? tab;
  useSignedInRun(stack);
  const { searchText, setSearchText } = useHeaderButtons(stack);
  const [isFabExpanded, setIsFabExpanded] = useState(false);
  return (
    <AppCanvas>
      {searchText !== undefined && (
        <SearchField text={searchText} onChange={setSearchText} onCancel={() => setSearchText(undefined)} />
      )}
      <WarningTiles navigation={stack} />
      <Alarms searchText={searchText ?? ''} hideNoAlarmsMessage={isFabExpanded} />
      <NewAlarmFab onFabStateChange={setIsFabExpanded} />
    </AppCanvas>
  );
}
