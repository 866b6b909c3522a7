import { useSelector } from 'react-redux';
import { getCurrentDateForAlarm } from '../model/alarm/currentOccurrence';
import { resolveAlarmCreatorName } from '../model/alarm/creatorName';
import type { Alarm } from '../model/records/alarm';
import { getRingDistance } from '../model/rings/rings';
import { session } from '../model/session';
import { getInvitationText } from '../model/texts/invitation';
import type { RootState } from '../state/rootReducer';
import { peopleSelector } from '../state/selectors/people';
import { findStoredAlarm } from '../sync/answers/findAlarm';
import { DialogMessage } from '../ui/dialogs/DialogPanel';

/** When the alarm alerts the user; nothing if it has done so. */
export function findRingAhead(alarm: Alarm, { alarmActions }: RootState): number | undefined {
  const occurrence = getCurrentDateForAlarm(alarm, alarmActions.alarmAcknowledgements);
  const ring = occurrence === undefined ? 0 : occurrence + getRingDistance(alarm, session.userId());
  return ring >= session.now() ? ring : undefined;
}

type InvitationTextProps = { alarm: Alarm; ring: number };

/** The alarm as it is by now: whoever is ahead may decline, or its creator move it, while the user still thinks. */
export function InvitationText({ alarm, ring }: InvitationTextProps) {
  const text = useSelector((state: RootState) => {
    const current = findStoredAlarm(state, alarm.id) ?? alarm;
    const creatorName = resolveAlarmCreatorName(current, peopleSelector(state).contacts);
    return getInvitationText(current, creatorName, findRingAhead(current, state) ?? ring);
  });
  return <DialogMessage>{text}</DialogMessage>;
}
