import { useEffect, useMemo, useState } from 'react';
import { useSelector } from 'react-redux';
import { debug } from '../../core/debug';
import { logError } from '../../core/LogUtils';
import { getCurrentDateForAlarm } from '../../model/alarm/currentOccurrence';
import {
  getHistoryWindow,
  getPreviousOccurrencesOfAlarmBetweenTime,
  type HistoryWindow,
} from '../../model/alarm/history';
import { getFirstKeyThatMatters } from '../../model/alarm/occurrenceKey';
import { joinAnswers } from '../../model/alarm/storedAnswers';
import type { Alarm } from '../../model/records/alarm';
import type { AlarmAcknowledgements, AlarmStatusChange, OccurrenceKey } from '../../model/records/alarmActions';
import type { RootState } from '../../state/rootReducer';
import { makeAlarmStatusChangesSelector } from '../../state/selectors/alarms/answers';
import { readAllStatusChanges, readOlderAnswers } from '../../sync/alarms/loading/read';
import { getKey, type KnownPast } from './pastOccurrence';

const NONE: AlarmAcknowledgements = {};

/** The store holds the answers of the last weeks, and older ones that were given on this phone. The others are read. */
function useOlderAnswers(alarm: Alarm, first: OccurrenceKey | undefined) {
  const { id } = alarm;
  const [read, setRead] = useState(() => ({ since: getFirstKeyThatMatters(alarm), answers: NONE }));
  const { since, answers } = read;
  useEffect(() => {
    if (first === undefined || first >= since) {
      return undefined;
    }
    let isOpen = true;
    readOlderAnswers(id, first, since).then(
      (older) => isOpen && setRead({ since: first, answers: { ...older, ...answers } }),
      (error: unknown) => logError(error, 'Unable to read the answers of a history'),
    );
    return () => {
      isOpen = false;
    };
  }, [id, first, since, answers]);
  return read;
}

/** The store has the last one, and earlier ones that this phone has heard of. */
function useStatusChanges(id: string): AlarmStatusChange[] {
  const [selectStatusChanges] = useState(makeAlarmStatusChangesSelector);
  const stored = useSelector((state: RootState) => selectStatusChanges(state, { alarmId: id }));
  const [read, setRead] = useState<AlarmStatusChange[]>();
  useEffect(() => {
    let isOpen = true;
    readAllStatusChanges(id).then(
      (all) => isOpen && setRead(all),
      (error: unknown) => logError(error, 'Unable to read when an alarm was on'),
    );
    return () => {
      isOpen = false;
    };
  }, [id, stored]);
  return read ?? stored;
}

type Past = {
  /** Newest first. The current occurrence is none of them. */
  rows: { occurrence: number }[];
  past: KnownPast;
  /** The latest page, of which the summary speaks. */
  firstPage: HistoryWindow | undefined;
  /** Absent when there is nothing older. */
  loadMore: (() => void) | undefined;
};

/** The past occurrences of an alarm, page by page, and what became of them. */
export function usePast(alarm: Alarm): Past {
  const { id } = alarm;
  const statusChanges = useStatusChanges(id);
  const stored = useSelector(({ alarmActions }: RootState) => alarmActions.alarmAcknowledgements[id]) ?? NONE;
  const current = getCurrentDateForAlarm(alarm, { [id]: stored });
  const [firstPage] = useState(() => (current === undefined ? undefined : getHistoryWindow(alarm, current)));
  const [start, setStart] = useState(firstPage?.start);
  const { since, answers } = useOlderAnswers(alarm, start === undefined ? undefined : getKey(alarm, start));

  const rows = useMemo(() => {
    if (start === undefined || current === undefined) {
      return [];
    }
    debug.log(`Finding previous occurrences between time ${start} ${current}`);
    const occurrences = getPreviousOccurrencesOfAlarmBetweenTime(alarm, { start, end: current });
    return occurrences.reverse().map((occurrence) => ({ occurrence }));
  }, [alarm, start, current]);
  const past = useMemo(
    () => ({ acknowledgements: { [id]: joinAnswers(answers, stored) }, since, statusChanges }),
    [id, answers, stored, since, statusChanges],
  );
  const nextPage = start === undefined ? undefined : getHistoryWindow(alarm, start);
  return { rows, past, firstPage, loadMore: nextPage && (() => setStart(nextPage.start)) };
}
