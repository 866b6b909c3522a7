import { resolveAlarmCreatorName } from '../../model/alarm/creatorName.ts';
import { willParticipantAlarmRing } from '../../model/alarm/status.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import type { AlarmAcknowledgements, AlarmStatusChange } from '../../model/records/alarmActions.ts';
import type { RingerSettings } from '../../model/records/ringer.ts';
import { isNeverReminded } from '../../model/rings/rings.ts';
import { session } from '../../model/session.ts';
import type { RootState } from '../../state/rootReducer.ts';
import { createSelector } from '../../state/selectors/createSelector.ts';
import { peopleSelector } from '../../state/selectors/people.ts';
import { ringerSettingsSelector } from '../../state/selectors/settings.ts';
import { ownAlarmsSelector, participantAlarmsSelector } from '../../state/selectors/alarms/storedAlarms.ts';

/** All that decides how an alarm rings on this phone, but the time. */
export type Situation = {
  alarm: Alarm;
  answers: AlarmAcknowledgements | undefined;
  /** When its creator switched it on and off. */
  switches: AlarmStatusChange[] | undefined;
  ringsHere: boolean;
  creatorName: string;
  ringer: RingerSettings;
  /** Who is signed in, and the phone's time zone. */
  surroundings: string;
};

export type Situations = ReadonlyMap<string, Situation>;

export const isOwn = (alarm: Alarm): boolean => alarm.creator === session.userId();

/** Whether the alarm rings for the signed-in user as long as it has a time to ring at. */
export function isHeardHere(alarm: Alarm, { userInfo, userSettings }: Pick<RootState, 'userInfo' | 'userSettings'>) {
  if (isOwn(alarm)) {
    return alarm.status && !isNeverReminded(alarm, session.userId());
  }
  const isBlocked = alarm.blocked || userInfo.blockedContacts.includes(alarm.creator);
  return !isBlocked && willParticipantAlarmRing(alarm, userSettings.ringParticipantAlarmsByDefault);
}

export const situationsSelector = createSelector(
  [
    ownAlarmsSelector,
    participantAlarmsSelector,
    (state) => state.alarmActions,
    (state) => peopleSelector(state).contacts,
    (state) => state.userInfo,
    (state) => state.userSettings,
    ringerSettingsSelector,
    () => `${session.userId()} ${session.timezone()}`,
  ],
  (ownAlarms, participantAlarms, actions, contacts, userInfo, userSettings, ringer, surroundings): Situations => {
    const situations = new Map<string, Situation>();
    for (const alarm of [...participantAlarms, ...ownAlarms]) {
      situations.set(alarm.id, {
        alarm,
        answers: actions.alarmAcknowledgements[alarm.id],
        switches: actions.alarmStatusChanges[alarm.id],
        ringsHere: isHeardHere(alarm, { userInfo, userSettings }),
        creatorName: resolveAlarmCreatorName(alarm, contacts),
        ringer,
        surroundings,
      });
    }
    return situations;
  },
);

export const isSame = (a: Situation, b: Situation): boolean =>
  a.alarm === b.alarm &&
  a.answers === b.answers &&
  a.switches === b.switches &&
  a.ringsHere === b.ringsHere &&
  a.creatorName === b.creatorName &&
  a.ringer === b.ringer &&
  a.surroundings === b.surroundings;
