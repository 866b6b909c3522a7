import { ACCEPT_ALARM, ParticipantStates, REJECT_ALARM } from '../../core/constants/alarm.ts';
import type { Alarm } from '../records/alarm.ts';
import type { AlarmStatusChange } from '../records/alarmActions.ts';
import { session } from '../session.ts';
import { toPhoneTime } from '../time/sharedTime.ts';
import { findOwnParticipant } from './participants.ts';

/** Whether an alarm was enabled at a time. Until its first change it is. */
export function getAlarmStatusForOccurrence(changes: readonly AlarmStatusChange[] | undefined, time: number): boolean {
  const earlier = (changes ?? []).filter(({ timestamp }) => timestamp <= time);
  return earlier.sort((a, b) => a.timestamp - b.timestamp).at(-1)?.status ?? true;
}

/** `time`: of a ring on this phone. An alarm may also be stored as off because that was its last one: then it goes on. */
export const wasSwitchedOffSince = (time: number, changes: readonly AlarmStatusChange[] = []): boolean =>
  changes.some(({ status, timestamp }) => !status && toPhoneTime(timestamp) >= time);

/** An alarm that others follow keeps its record for them when it goes for good. */
export function isAlarmDeleted({ isDeleted, link }: Alarm): boolean {
  return Boolean(isDeleted || link?.deletedByCreator);
}

/** The signed-in user's own snooze of somebody else's alarm is running. */
export function isLastSnoozeTimeInSnoozeDurationForParticipantAlarm(alarm: Alarm): boolean {
  const { lastSnoozeOn, lastSnoozeFor } = findOwnParticipant(alarm) ?? {};
  return Boolean(lastSnoozeOn && lastSnoozeFor) && session.now() - (lastSnoozeOn ?? 0) < (lastSnoozeFor ?? 0);
}

/** Whether somebody else's alarm rings for the signed-in user. Until it is answered, that is for a setting to say. */
export function willParticipantAlarmRing(
  { status, state, responseStatus }: Alarm,
  ringParticipantAlarmsByDefault = true,
): boolean {
  const isWanted =
    responseStatus === ACCEPT_ALARM || (responseStatus !== REJECT_ALARM && ringParticipantAlarmsByDefault);
  return status && state !== ParticipantStates.INACTIVE && isWanted;
}
