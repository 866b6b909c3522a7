import { useEffect, useState } from 'react';
import { useSelector } from 'react-redux';
import { logError } from '../../../core/LogUtils';
import { isAlarmDeleted, wasSwitchedOffSince } from '../../../model/alarm/status';
import { getStanding } from '../../../model/answers/standing';
import type { Alarm } from '../../../model/records/alarm';
import type { AlarmAcknowledgements } from '../../../model/records/alarmActions';
import { isMoved } from '../../../model/rings/underWay';
import type { RootState } from '../../../state/rootReducer';
import { readAlarm, readAnswers } from '../../../sync/alarms/loading/read';
import type { ShownAlarm } from '../useShownAlarm';

/** What the backend says of an alarm that the store does not hold any more. */
type News = { isDeleted: boolean; answers: AlarmAcknowledgements };

function useNews(gone: Alarm | undefined): News | undefined {
  const [news, setNews] = useState<News>();
  useEffect(() => {
    if (gone) {
      Promise.all([readAlarm(gone.id), readAnswers(gone)]).then(
        ([alarm, answers]) => setNews({ isDeleted: !alarm || isAlarmDeleted(alarm), answers }),
        (error: unknown) => logError(error, 'Unable to find out what became of an alarm'),
      );
    }
  }, [gone]);
  return gone ? news : undefined;
}

/**
 * The page of a ring goes on naming the alarm that rang when that has been moved or switched off since, with nothing left
 * to answer. Somebody else's leaves the store when it is off, also because it was answered, and the page still has to say
 * by whom. Nothing if the alarm was not there or is deleted.
 */
export function useRungAlarm(stored: ShownAlarm | undefined): ShownAlarm | undefined {
  const [last, setLast] = useState(stored);
  const switches = useSelector((state: RootState) => state.alarmActions.alarmStatusChanges[stored?.alarm.id ?? '']);
  const isSwitchedOff = stored && !stored.alarm.status && wasSwitchedOffSince(stored.standing.ring, switches);
  const isOpen = stored && !isSwitchedOff && !(last && isMoved(last.alarm, stored.alarm));
  if (isOpen && stored !== last) {
    setLast(stored);
  }

  const news = useNews(stored || last?.isOwn ? undefined : last?.alarm);
  if (isOpen) {
    return stored;
  }
  if (!last || news?.isDeleted || (!stored && last.isOwn)) {
    return undefined;
  }
  const { alarm, standing } = last;
  const { occurrence, ring } = standing;
  const latest = news
    ? getStanding({ alarm, occurrence, acknowledgements: { [alarm.id]: news.answers }, rangAt: ring })
    : standing;
  return { ...last, standing: { ...latest, buttons: ['dismiss'] } };
}
