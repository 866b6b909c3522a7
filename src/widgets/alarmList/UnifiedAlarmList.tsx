import { Fragment, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { phone } from '../../core/phone';
import { findByName } from '../../core/Utils';
import { sortIntoSections } from '../../model/rows/sections';
import { sortToday } from '../../model/rows/today';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm';
import type { ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import { momentSelector } from '../../state/selectors/alarms/moment';
import type { Dispatch } from '../../state/store';
import { deletePastAlarmsOnline } from '../../sync/alarms/inactive';
import { CommonStyles } from '../../ui/CommonStyles';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { ComponentListWithSectionsView, type Section } from '../../ui/lists/ComponentListWithSectionsView';
import { SlidingRows } from '../../ui/lists/SlidingRows';
import { UnifiedAlarmSummary, type AlarmListRow, type RowOptions } from '../alarmRows/UnifiedAlarmSummary';
import { NoAlarmsMessage, type NoAlarmsMessageProps } from './NoAlarmsMessage';

type ListProps = {
  /** As a selector lists them, latest first. */
  alarms: readonly ListedAlarm[];
  rowOptions?: RowOptions;
};

type FoundProps = ListProps & { searchText: string };

export type UnifiedAlarmListProps = ListProps &
  NoAlarmsMessageProps & {
    /** Sections by time, those of alarms that are due today, or one list in the given order. */
    arrangement?: 'byTime' | 'today' | 'flat';
  };

const NO_OPTIONS: RowOptions = {};

const getKey = (row: AlarmListRow | string): string => {
  if (typeof row === 'string') {
    return row;
  }
  return 'alarm' in row ? row.alarm.id : row.message;
};

/** The last row can be drawn up from under the round button. */
const roomBelow = <View style={{ height: 100 }} />;

type SectionsProps = FoundProps & { sections: Section<AlarmListRow>[] };

function Sections({ sections, searchText, rowOptions = NO_OPTIONS }: SectionsProps) {
  return (
    <ComponentListWithSectionsView
      data={sections}
      component={UnifiedAlarmSummary}
      otherProps={rowOptions}
      keyExtractor={getKey}
      searchText={searchText}
      footer={roomBelow}
    />
  );
}

type SectionedListProps = FoundProps & {
  maxInactive: number;
  showMore: () => void;
};

function useSections({ alarms, maxInactive, showMore }: SectionedListProps): Section<AlarmListRow>[] {
  const dispatch = useDispatch<Dispatch>();
  const moment = useSelector(momentSelector);
  const sections = useMemo(() => {
    const shown = alarms.map((alarm) => ({ alarm, occurrence: getCurrentAlarm(alarm, moment).currentDate }));
    return sortIntoSections(shown, moment.time, maxInactive);
  }, [alarms, moment, maxInactive]);

  const describeHidden = (count: number): AlarmListRow => ({
    message: I18n.t('nMorePastAlarms', { count }),
    actions: [
      { text: I18n.t('showMore'), onPress: showMore },
      { text: I18n.t('delete'), onPress: () => dispatch(deletePastAlarmsOnline(alarms)), color: '#e57373' },
    ],
  });
  return sections.map(({ title, alarms: ofSection, hiddenCount }) => {
    const rows: AlarmListRow[] = ofSection.map(({ alarm }) => ({ alarm }));
    if (hiddenCount > 0) {
      rows.push(describeHidden(hiddenCount));
    }
    return { title: I18n.t(title), data: rows.length > 0 ? rows : [{ message: I18n.t('noUpcomingAlarms') }] };
  });
}

const SectionedList = (list: SectionedListProps) => <Sections {...list} sections={useSections(list)} />;

/** Their rows show neither date nor answer: the sections say both. */
function TodaysAlarmList(list: FoundProps) {
  const { alarms } = list;
  const moment = useSelector(momentSelector);
  const sections = useMemo(() => {
    const shown = alarms.map((alarm) => ({ alarm, occurrence: getCurrentAlarm(alarm, moment).currentDate }));
    return sortToday(shown, moment.acknowledgements).map(({ title, alarms: ofSection }) => ({
      title: I18n.t(title),
      data: ofSection.map(({ alarm, occurrence, needsDate }): AlarmListRow => ({
        alarm,
        showOccurrenceOnDate: occurrence,
        showAlarmDate: needsDate,
        showAckStatus: false,
      })),
    }));
  }, [alarms, moment]);
  return <Sections {...list} sections={sections} />;
}

function FlatAlarmList({ alarms, searchText, rowOptions = NO_OPTIONS }: FoundProps) {
  const rows = useMemo(() => alarms.map((alarm): AlarmListRow => ({ alarm })), [alarms]);
  return (
    <ComponentListView
      data={rows}
      component={UnifiedAlarmSummary}
      otherProps={rowOptions}
      keyExtractor={getKey}
      searchText={searchText}
      footer={roomBelow}
    />
  );
}

/** Elsewhere a long press is the only way to what a row can do. */
const Rows = phone.os === 'ios' ? SlidingRows : Fragment;

/** The list through which alarms are shown everywhere. The search looks at their names. */
export function UnifiedAlarmList({ alarms, arrangement = 'byTime', searchText = '', ...props }: UnifiedAlarmListProps) {
  const { rowOptions, ...message } = props;
  // Kept here, where it outlasts a search without a hit.
  const [maxInactive, setMaxInactive] = useState(limits.numPastAlarmsToShow);
  const found = useMemo(() => findByName(alarms, searchText), [alarms, searchText]);

  const drawList = () => {
    const list = { alarms: found, searchText, rowOptions };
    const showMore = () => setMaxInactive(maxInactive + limits.numPastAlarmsToShow);
    switch (arrangement) {
      case 'byTime':
        return <SectionedList {...list} {...{ maxInactive, showMore }} />;
      case 'today':
        return <TodaysAlarmList {...list} />;
      case 'flat':
        return <FlatAlarmList {...list} />;
    }
  };
  return (
    <View style={[CommonStyles.sceneContainer, styles.list]}>
      {found.length > 0 ? <Rows>{drawList()}</Rows> : <NoAlarmsMessage {...message} searchText={searchText} />}
    </View>
  );
}

const styles = StyleSheet.create({ list: { marginTop: 5 } });
