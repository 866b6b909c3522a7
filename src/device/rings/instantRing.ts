import { logError } from '../../core/LogUtils';
import { resolveAlarmCreatorName } from '../../model/alarm/creatorName';
import type { Alarm } from '../../model/records/alarm';
import { getParticipantAlarmNotificationInfo } from '../../model/rings/payload';
import { getRingDistance } from '../../model/rings/rings';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { peopleSelector } from '../../state/selectors/people';
import { ringerSettingsSelector } from '../../state/selectors/settings';
import { ringInstantAlarm } from './AlarmManager';
import { isHeardHere } from './ringSituations';

function ring(alarm: Alarm, state: RootState): void {
  const date = alarm.date + getRingDistance(alarm, session.userId());
  const creatorName = resolveAlarmCreatorName(alarm, peopleSelector(state).contacts);
  const info = getParticipantAlarmNotificationInfo(alarm, date, creatorName, ringerSettingsSelector(state));
  ringInstantAlarm(date, alarm, info);
}

/** Rings somebody's instant alarm at once, unless the user does not want to hear it. */
export function ringOthersInstantAlarm(alarm: Alarm, state: RootState): void {
  try {
    if (isHeardHere(alarm, state)) {
      ring(alarm, state);
    }
  } catch (error) {
    logError(error, 'Unable to ring an instant alarm', alarm.id);
  }
}
