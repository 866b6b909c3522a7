import { MSEC_IN_DAY, REJECT_ALARM } from '../../core/constants/alarm.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import { session } from '../../model/session.ts';
import { getInstant, getWallTime } from '../../model/time/zones.ts';
import { createSelector } from './createSelector.ts';
import { momentSelector } from './moment.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

const MANY_INACTIVE_ALARMS = 5;
const LONG_INACTIVE = 7 * MSEC_IN_DAY;

export const inactiveAlarmsCountSelector = createSelector(
  [ownAlarmsSelector],
  (alarms) => alarms.filter(({ status }) => !status).length,
);

export const activeAlarmsCountSelector = createSelector(
  [ownAlarmsSelector, participantAlarmsSelector],
  (ownAlarms, participantAlarms) =>
    ownAlarms.filter(({ status }) => status).length +
    participantAlarms.filter(({ status, responseStatus }) => status && responseStatus !== REJECT_ALARM).length,
);

/** How often the user made or edited an alarm. */
export const ownAlarmsCountSelector = createSelector([(state) => state.userInfo.alarmsCount], ({ ownAlarms = {} }) =>
  [ownAlarms.Personal, ownAlarms.Group, ownAlarms.Recipient].reduce(
    (sum, counts) => sum + (counts?.new ?? 0) + (counts?.edit ?? 0),
    0,
  ),
);

/** What decides whether the user may make one more alarm. */
export const canCreateNewAlarmDataSelector = createSelector(
  [
    ownAlarmsSelector,
    inactiveAlarmsCountSelector,
    (state) => state.appState.isConnected,
    (state) => state.appState.authenticatedWithFirebase,
  ],
  (alarms, disabledAlarmsCount, isConnected, isAuthenticated) => ({
    alarms,
    numAlarms: alarms.length,
    disabledAlarmsCount,
    isConnected,
    isAuthenticated,
  }),
);

/** Whether to suggest deleting alarms that have long been off. */
export const showDeleteInactiveAlarmsMessageSelector = createSelector([ownAlarmsSelector, momentSelector], (alarms) => {
  const timezone = session.timezone();
  const aWeekAgo = getInstant(getWallTime(session.now(), timezone) - LONG_INACTIVE, timezone);
  const isLongInactive = ({ status, repeatType, date, lastUpdatedAt }: Alarm) =>
    !status && (repeatType === '' ? date : lastUpdatedAt) < aWeekAgo;
  return alarms.filter(isLongInactive).length >= MANY_INACTIVE_ALARMS;
});
