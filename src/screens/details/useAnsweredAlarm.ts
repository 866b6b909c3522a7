import { useEffect, useState } from 'react';
import { logError } from '../../core/LogUtils';
import { getStanding } from '../../model/answers/standing';
import type { AlarmAcknowledgements } from '../../model/records/alarmActions';
import { readAnswers } from '../../sync/alarms/read';
import type { ShownAlarm } from './useShownAlarm';

/**
 * Somebody else's alarm that rings only once leaves the store as soon as it is answered. The page on which it rang still
 * has to say who did so. Nothing once it is known that nobody has.
 */
export function useAnsweredAlarm(shown: ShownAlarm | undefined): ShownAlarm | undefined {
  const [last, setLast] = useState(shown);
  const [answers, setAnswers] = useState<AlarmAcknowledgements>();
  if (shown && shown !== last) {
    setLast(shown);
    setAnswers(undefined);
  }

  const goneId = shown || last?.isOwn ? undefined : last?.alarm.id;
  useEffect(() => {
    if (goneId) {
      readAnswers(goneId).then(setAnswers, (error: unknown) => {
        logError(error, 'Unable to find out who has answered an alarm');
        setAnswers({});
      });
    }
  }, [goneId]);

  if (!last || !goneId || !answers) {
    return goneId ? last : undefined;
  }
  const { alarm, standing: before } = last;
  const acknowledgements = { [goneId]: answers };
  const standing = getStanding({ alarm, occurrence: before.occurrence, acknowledgements, isRinging: true });
  return standing.answer && { ...last, standing };
}
