import { REJECT_ALARM } from '../../../core/constants/alarm.ts';
import { isInactiveSince } from '../../../model/alarm/inactive.ts';
import { getTimeDaysAgo } from '../../../model/time/days.ts';
import { createSelector } from '../createSelector.ts';
import { momentSelector } from './moment.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

const MANY_INACTIVE_ALARMS = 5;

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

/** Whether to suggest deleting alarms that have long been off. */
export const showDeleteInactiveAlarmsMessageSelector = createSelector([ownAlarmsSelector, momentSelector], (alarms) => {
  const aWeekAgo = getTimeDaysAgo(7);
  return alarms.filter((alarm) => isInactiveSince(alarm, aWeekAgo)).length >= MANY_INACTIVE_ALARMS;
});
