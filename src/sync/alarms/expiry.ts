import { updateDatabase } from '../../cloud/database';
import { database } from '../../cloud/firebase';
import { askForTime } from '../../cloud/keepTrying';
import { limits } from '../../core/limits';
import { logWarning } from '../../core/LogUtils';
import {
  getCurrentDateForAlarm,
  getNextRingDateForAlarm,
  isCurrentAlarmOccurrenceAcknowledged,
} from '../../model/alarm/currentOccurrence';
import { findOwnParticipant, getPeople } from '../../model/alarm/participants';
import { updateAlarm } from '../../model/alarm/updateAlarm';
import { alarmFieldPath } from '../../model/paths';
import type { Alarm } from '../../model/records/alarm';
import { getOwnRingDate } from '../../model/rings/rings';
import { findOwnSnooze } from '../../model/rings/runningSnooze';
import { session } from '../../model/session';
import { getPassedTime } from '../../model/time/sharedTime';
import {
  markAlarmsAsExpired,
  softUpdateLocalAlarm,
  unsnoozeAlarmsLocally,
  updateAlarmsLocally,
} from '../../state/actions/alarms';
import {
  markParticipantAlarmsAsExpired,
  unsnoozeParticipantAlarmsLocally,
  updateParticipantsAlarmsLocally,
} from '../../state/actions/participantAlarms';
import { batchActions } from '../../state/actions/root';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { isChangedHere } from './loading/changesByRead';
import { lookAtAlarm } from './loading/look';

/** What time has done to an alarm. A mark that is set is emptied, one that is empty is set. */
type Passing = 'expired' | 'seen' | 'unsnoozed';

function findPassing(alarm: Alarm, { alarmActions }: RootState, now: number): Passing | undefined {
  const occurrence = getCurrentDateForAlarm(alarm, alarmActions.alarmAcknowledgements);
  const isForUser = alarm.creator === session.userId() || findOwnParticipant(alarm);
  if (!alarm.status || !isForUser || occurrence === undefined) {
    return undefined;
  }
  const ring = getOwnRingDate(alarm, occurrence);
  if (ring < now && !alarm.lastExpiredAt) {
    return 'expired';
  }
  if (ring > now) {
    return alarm.lastExpiredAt ? 'expired' : 'seen';
  }
  const { start, length } = findOwnSnooze(alarm);
  return start && length && start + length < now ? 'unsnoozed' : undefined;
}

/** Alarms pass while nothing changes: lists draw their rows anew by the marks that this leaves. No ring follows from it. */
export const syncAlarmsStatusLocally = (): AsyncAction => (dispatch, getState) => {
  const state = getState();
  const now = session.now();
  const sort = (alarms: Alarm[]) => {
    const ids: Record<Passing, string[]> = { expired: [], seen: [], unsnoozed: [] };
    for (const alarm of alarms) {
      const passing = findPassing(alarm, state, now);
      if (passing) {
        ids[passing].push(alarm.id);
      }
    }
    return ids;
  };
  const own = sort(state.alarms.alarms);
  const others = sort(state.backupAlarms.alarms);
  if ([own, others].some((ids) => Object.values(ids).flat().length > 0)) {
    dispatch(
      batchActions(
        markAlarmsAsExpired(own.expired, now),
        updateAlarmsLocally(own.seen, now),
        markParticipantAlarmsAsExpired(others.expired, now),
        updateParticipantsAlarmsLocally(others.seen, now),
        unsnoozeAlarmsLocally(own.unsnoozed),
        unsnoozeParticipantAlarmsLocally(others.unsnoozed, getUserId()),
      ),
    );
  }
};

/** When the last snooze ends, be it the creator's or a participant's: until then somebody's ring is to come. */
function findEndOfSnoozes(alarm: Alarm): number {
  const { lastSnoozeByCreatorOn: lastSnoozeOn, lastSnoozeByCreatorFor: lastSnoozeFor } = alarm;
  const snoozes = [{ lastSnoozeOn, lastSnoozeFor }, ...getPeople(alarm)];
  return Math.max(...snoozes.map((snooze) => (snooze.lastSnoozeOn ?? 0) + (snooze.lastSnoozeFor ?? 0)));
}

function isDoneWith(alarm: Alarm, { alarmActions }: RootState, now: number): boolean {
  const { alarmAcknowledgements: answers } = alarmActions;
  const last = getCurrentDateForAlarm(alarm, answers);
  return (
    getNextRingDateForAlarm(alarm, answers) === undefined &&
    last !== undefined &&
    Math.max(last, findEndOfSnoozes(alarm)) + limits.alarmPreviousOccurrenceThreshold < now &&
    isCurrentAlarmOccurrenceAcknowledged(alarm, answers)
  );
}

const findDoneWith = (state: RootState): Alarm[] =>
  state.alarms.alarms.filter(
    (alarm) => alarm.status && !isChangedHere(state, alarm.id) && isDoneWith(alarm, state, getPassedTime()),
  );

const switchOff =
  (alarmId: string, writeRemote: boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (writeRemote) {
      await dispatch(lookAtAlarm(alarmId)); // it may have been moved elsewhere, which this phone has not heard yet
    }
    const alarm = findDoneWith(getState()).find(({ id }) => id === alarmId);
    if (!alarm) {
      return;
    }
    const changed = updateAlarm(alarm, { status: false });
    dispatch(softUpdateLocalAlarm(changed));
    if (writeRemote) {
      await updateDatabase({
        [alarmFieldPath(alarmId, 'status')]: false,
        [alarmFieldPath(alarmId, 'lastUpdatedAt')]: changed.lastUpdatedAt,
      });
    }
  };

/**
 * Switches off own alarms that will never ring again, half a day after their last occurrence and its last snooze, if that
 * occurrence was answered. Nothing is lost if it fails: the next time will do.
 */
export const syncAlarmsStatus =
  (writeRemote: boolean): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const over = findDoneWith(getState());
    if (writeRemote && over.length > 0) {
      askForTime(database); // before anything is switched off for everybody
    }
    const switchEachOff = over.map(({ id }) =>
      dispatch(switchOff(id, writeRemote)).catch((error: unknown) => logWarning(error, 'Unable to sync alarm status')),
    );
    await Promise.all(switchEachOff);
  };
