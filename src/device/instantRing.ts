import { logError } from '../core/LogUtils';
import { resolveAlarmCreatorName } from '../model/alarm/creatorName';
import { findOwnParticipant } from '../model/alarm/participants';
import type { Alarm } from '../model/records/alarm';
import { getParticipantAlarmNotificationInfo } from '../model/rings/payload';
import { getRingDistance } from '../model/rings/rings';
import { session } from '../model/session';
import type { RootState } from '../state/rootReducer';
import { peopleSelector } from '../state/selectors/people';
import { ringerSettingsSelector } from '../state/selectors/settings';
import { ringInstantAlarm } from './AlarmManager';
import { isHeardHere } from './ringSituations';

/**
 * Somebody's instant alarm has arrived by its push and rings at once, unless the user does not want to hear it or it was
 * delivered before. Marking it as delivered is for the caller.
 */
export function triggerInstantNotificationForParticipantAlarm(alarm: Alarm, state: RootState): void {
  const userId = session.userId();
  if (!userId) {
    logError(
      new Error('GlobalConfig.uid is null'),
      'Unable to trigger instant notifications for participant',
      alarm.id,
    );
    return;
  }
  if (findOwnParticipant(alarm)?.deliveredOn || !isHeardHere(alarm, state)) {
    return;
  }
  const date = alarm.date + getRingDistance(alarm, userId);
  const creatorName = resolveAlarmCreatorName(alarm, peopleSelector(state).contacts);
  const info = getParticipantAlarmNotificationInfo(alarm, date, creatorName, ringerSettingsSelector(state));
  ringInstantAlarm(date, alarm, info);
}
