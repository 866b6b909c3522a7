import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getAlarmAcknowledgementsForOccurrenceForAlarm } from '../../model/alarm/acknowledgements';
import { getCurrentDateForAlarm } from '../../model/alarm/currentOccurrence';
import { getStanding, type Standing } from '../../model/answers/standing';
import type { AlarmAcknowledgement } from '../../model/records/alarmActions';
import type { Ring } from '../../model/rings/rings';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import {
  makeAlarmDetailsSelector,
  makeRecentlyDeletedAlarmDetailsSelector,
  type AlarmDetails,
} from '../../state/selectors/alarms/alarmDetails';
import { createSelector } from '../../state/selectors/createSelector';
import { momentSelector } from '../../state/selectors/alarms/moment';

/** An alarm with the names that the user knows people by, and where the shown occurrence stands. */
export type ShownAlarm = {
  alarm: AlarmDetails & { creatorKnown?: boolean };
  isOwn: boolean;
  standing: Standing;
  /** Everybody's answers to that occurrence, by user id. */
  answers: Record<string, AlarmAcknowledgement[]>;
};

const makeShownAlarmSelector = (ring?: Ring) =>
  createSelector(
    [makeAlarmDetailsSelector(), momentSelector],
    (alarm, { acknowledgements }): ShownAlarm | undefined => {
      if (!alarm) {
        return undefined;
      }
      const occurrence = ring?.occurrence ?? getCurrentDateForAlarm(alarm, acknowledgements) ?? alarm.date;
      return {
        alarm,
        isOwn: alarm.creator === session.userId(),
        standing: getStanding({ alarm, occurrence, acknowledgements, rangAt: ring?.date }),
        answers: getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements),
      };
    },
  );

/** Nothing while the store does not hold the alarm. `ring`: the one that the page is about, answered or not. */
export function useShownAlarm(alarmId: string, ring?: Ring): ShownAlarm | undefined {
  const [selectShownAlarm] = useState(() => makeShownAlarmSelector(ring));
  return useSelector((state: RootState) => selectShownAlarm(state, { alarmId }));
}

const makeShownDeletedAlarmSelector = () =>
  createSelector([makeRecentlyDeletedAlarmDetailsSelector()], (alarm): ShownAlarm | undefined =>
    alarm.id
      ? {
          alarm,
          isOwn: true,
          standing: getStanding({ alarm, occurrence: alarm.date, acknowledgements: {} }),
          answers: {},
        }
      : undefined,
  );

/** An own alarm that was deleted, at the time that it had. */
export function useShownDeletedAlarm(alarmId: string): ShownAlarm | undefined {
  const [selectShownAlarm] = useState(makeShownDeletedAlarmSelector);
  return useSelector((state: RootState) => selectShownAlarm(state, { alarmId }));
}
