import { ParticipantStates } from '../../../core/constants/alarm.ts';
import { willParticipantAlarmRing } from '../../../model/alarm/status.ts';
import { createSelector } from '../createSelector.ts';
import { getCurrentAlarm, type CurrentAlarm } from './currentAlarm.ts';
import { isOwnAlarm, listOwnAlarm, listParticipantAlarm } from './listedAlarm.ts';
import { momentSelector } from './moment.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from './storedAlarms.ts';

/** Others' alarms stay in sight until they are over; one that an answer has turned off only until it would have rung. */
const isInSight = ({ alarm, isAnswered, comingRing, isOver }: CurrentAlarm) =>
  alarm.state !== ParticipantStates.INACTIVE && (alarm.status !== false || (isAnswered && comingRing)) && !isOver;

/** The alarms that the user sees, latest current occurrence first, each with where it stands. */
export const currentAlarmsSelector = createSelector(
  [ownAlarmsSelector, participantAlarmsSelector, momentSelector],
  (ownAlarms, participantAlarms, moment) => {
    const alarms = [
      ...ownAlarms.map((alarm) => getCurrentAlarm(listOwnAlarm(alarm), moment)),
      ...participantAlarms.map((alarm) => getCurrentAlarm(listParticipantAlarm(alarm), moment)).filter(isInSight),
    ];
    return alarms.sort((a, b) => (b.currentDate ?? 0) - (a.currentDate ?? 0));
  },
);

/** Those that are on; of others' alarms those that ring for the user. */
export const enabledCurrentAlarmsSelector = createSelector(
  [currentAlarmsSelector, (state) => state.userSettings.ringParticipantAlarmsByDefault],
  (alarms, ringParticipantAlarmsByDefault) =>
    alarms.filter(({ alarm }) =>
      isOwnAlarm(alarm) ? alarm.status : willParticipantAlarmRing(alarm, ringParticipantAlarmsByDefault),
    ),
);
