import { AlarmCreationModes, REJECT_ALARM } from '../../../core/constants/alarm.ts';
import { getAlarmParticipants } from '../../../model/alarm/participants.ts';
import { createSelector } from '../createSelector.ts';
import type { CurrentAlarm } from './currentAlarm.ts';
import { currentAlarmsSelector, enabledCurrentAlarmsSelector } from './currentAlarms.ts';
import { isOwnAlarm, listOwnAlarm } from './listedAlarm.ts';
import { deletedAlarmsSelector } from './storedAlarms.ts';

const getAlarms = (alarms: CurrentAlarm[]) => alarms.map(({ alarm }) => alarm);

/** The alarms that the user sees, latest current occurrence first. */
export const allAlarmsSelector = createSelector([currentAlarmsSelector], getAlarms);

/** Those that are on; of others' alarms those that ring for the user. */
export const enabledAlarmsSelector = createSelector([enabledCurrentAlarmsSelector], getAlarms);

/** Alarms that passed without an answer. */
export const missedAlarmsSelector = createSelector([currentAlarmsSelector], (alarms) => {
  const isMissed = ({ alarm, hasExpired }: CurrentAlarm) =>
    hasExpired &&
    (isOwnAlarm(alarm)
      ? alarm.creationMode !== AlarmCreationModes.INSTANT_ALARM
      : alarm.responseStatus !== REJECT_ALARM);
  return getAlarms(alarms.filter(isMissed));
});

/** The user's own, as long as they can be brought back. */
export const recentlyDeletedAlarmsSelector = createSelector([deletedAlarmsSelector], (alarms) =>
  alarms.map(listOwnAlarm),
);

export const alarmsWithUnreadMessagesSelector = createSelector(
  [allAlarmsSelector, (state) => state.conversations.alarms],
  (alarms, conversations) =>
    alarms.filter(
      ({ id, type, backupGroup, backupContacts, recipient }) =>
        (conversations[id]?.unseenMessages ?? 0) > 0 &&
        getAlarmParticipants(type, backupGroup, backupContacts, recipient).length > 0,
    ),
);
