import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { ALARM_RESPONSE_PENDING } from '../core/constants/alarm';
import { getCurrentDateForAlarm } from '../model/alarm/currentOccurrence';
import { resolveAlarmCreatorName } from '../model/alarm/creatorName';
import type { Alarm } from '../model/records/alarm';
import { getOwnRingDate } from '../model/rings/rings';
import { session } from '../model/session';
import { getInvitationText } from '../model/texts/invitation';
import type { RootState } from '../state/rootReducer';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import { peopleSelector } from '../state/selectors/people';
import { closeOldNews } from '../ui/dialogs/alarmCover';
import { DialogMessage } from '../ui/dialogs/DialogPanel';

/** When the alarm alerts the user; nothing if it has done so. */
export function findRingAhead(alarm: Alarm, { alarmActions }: RootState): number | undefined {
  const occurrence = getCurrentDateForAlarm(alarm, alarmActions.alarmAcknowledgements);
  const ring = occurrence === undefined ? 0 : getOwnRingDate(alarm, occurrence);
  return ring >= session.now() ? ring : undefined;
}

export const isAnswerAwaited = (state: RootState, alarmId: string): boolean =>
  findStoredAlarm(state, alarmId)?.responseStatus === ALARM_RESPONSE_PENDING;

type InvitationTextProps = { alarm: Alarm; ring: number };

/**
 * The alarm as it is by now: while the user still thinks, whoever is ahead may decline, and its creator move it, or leave the
 * user out.
 */
export function InvitationText({ alarm, ring }: InvitationTextProps) {
  const isAwaited = useSelector((state: RootState) => isAnswerAwaited(state, alarm.id));
  useEffect(() => {
    if (!isAwaited) {
      closeOldNews();
    }
  }, [isAwaited]);
  const text = useSelector((state: RootState) => {
    const current = findStoredAlarm(state, alarm.id) ?? alarm;
    const creatorName = resolveAlarmCreatorName(current, peopleSelector(state).contacts);
    return getInvitationText(current, creatorName, findRingAhead(current, state) ?? ring);
  });
  return <DialogMessage>{text}</DialogMessage>;
}
