import { useState } from 'react';
import { useSelector } from 'react-redux';
import { getAlarmAcknowledgementsForOccurrenceForAlarm } from '../../model/alarm/acknowledgements';
import { getCurrentDateForAlarm } from '../../model/alarm/currentOccurrence';
import { getStanding, type Standing } from '../../model/answers/standing';
import type { AlarmAcknowledgement } from '../../model/records/alarmActions';
import { ringsAround } from '../../model/rings/rings';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import {
  makeOwnAlarmDetailsSelector,
  makeParticipantAlarmDetailsSelector,
  type AlarmDetails,
} from '../../state/selectors/alarmDetails';
import { createSelector } from '../../state/selectors/createSelector';
import { momentSelector } from '../../state/selectors/moment';

/** An alarm with the names that the user knows people by, and where its current occurrence stands. */
export type ShownAlarm = {
  alarm: AlarmDetails & { creatorKnown?: boolean };
  isOwn: boolean;
  standing: Standing;
  /** Everybody's answers to that occurrence, by user id. */
  answers: Record<string, AlarmAcknowledgement[]>;
};

/** A ringing alarm shows the occurrence that rang last, also if that is answered already. */
const makeShownAlarmSelector = (isRinging: boolean) =>
  createSelector(
    [makeOwnAlarmDetailsSelector(), makeParticipantAlarmDetailsSelector(), momentSelector],
    (ownAlarm, participantAlarm, { acknowledgements }): ShownAlarm | undefined => {
      const alarm = ownAlarm.id ? ownAlarm : participantAlarm;
      if (!alarm.id) {
        return undefined;
      }
      const found = isRinging
        ? ringsAround(alarm, session.userId(), session.now()).last?.occurrence
        : getCurrentDateForAlarm(alarm, acknowledgements);
      const occurrence = found ?? alarm.date;
      return {
        alarm,
        isOwn: alarm.creator === session.userId(),
        standing: getStanding({ alarm, occurrence, acknowledgements, isRinging }),
        answers: getAlarmAcknowledgementsForOccurrenceForAlarm(alarm, occurrence, acknowledgements),
      };
    },
  );

/** Nothing while the store does not hold the alarm. */
export function useShownAlarm(alarmId: string, isRinging = false): ShownAlarm | undefined {
  const [selectShownAlarm] = useState(() => makeShownAlarmSelector(isRinging));
  return useSelector((state: RootState) => selectShownAlarm(state, { alarmId }));
}
