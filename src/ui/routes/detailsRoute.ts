import { AlarmCreationModes } from '../../core/constants/alarm';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';

/** Whose alarm it is decides what its page is called. */
export function getDetailsRoute({ creator, creationMode }: Alarm) {
  const isOwn = creator === session.userId();
  if (creationMode === AlarmCreationModes.INSTANT_ALARM) {
    return isOwn ? 'InstantAlarmDetailsScreen' : 'InstantParticipantAlarmDetailsScreen';
  }
  return isOwn ? 'AlarmDetailsScreen' : 'BackupAlarmDetailsScreen';
}
