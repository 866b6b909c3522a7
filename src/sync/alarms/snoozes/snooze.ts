import { logEvent } from '../../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../../core/constants/analytics';
import { AlertDurations } from '../../../core/constants/options';
import { I18n } from '../../../core/I18n';
import { findOwnParticipant } from '../../../model/alarm/participants';
import { updateAlarm } from '../../../model/alarm/updateAlarm';
import type { Alarm, SnoozedRing } from '../../../model/records/alarm';
import type { Stay } from '../../../model/records/pendingAction';
import { ringsAround } from '../../../model/rings/rings';
import { changeOwnSnooze, findOwnSnooze } from '../../../model/rings/runningSnooze';
import { session } from '../../../model/session';
import { shaveSecondsFromDate } from '../../../model/time/days';
import { findRungOccurrence } from '../../../model/writes/timezone';
import type { SliceAction } from '../../../state/Action';
import { softUpdateLocalAlarm } from '../../../state/actions/alarms';
import { softUpdateLocalParticipantAlarm } from '../../../state/actions/participantAlarms';
import {
  addStartSnoozeForCreatorSoftPendingAction,
  addStartSnoozeForParticipantSoftPendingAction,
  addStopSnoozeForCreatorSoftPendingAction,
  addStopSnoozeForParticipantSoftPendingAction,
} from '../../../state/actions/pendingActions';
import type { RootState } from '../../../state/rootReducer';
import { findOwnAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';
import { showTransientAlert } from '../../../ui/dialogs/toastList';
import { send } from '../../queue/outbox';
import { reportMissingAlarm } from '../report';

// Who takes part in an alarm snoozes only the own ring. What rings again, and when, follows from the store.

type Snooze = {
  start: number;
  length: number;
  /** The creator's time of the ring that is snoozed. Absent where only the alarm is known: then it is the last one. */
  occurrence?: number | undefined;
  isAutomatic?: boolean | undefined;
};

const isOwn = ({ creator }: Alarm): boolean => creator === session.userId();

function changeSnooze(alarm: Alarm, { start, length }: { start: number | null; length: number | null }): SliceAction {
  const changed = updateAlarm(changeOwnSnooze(alarm, start, length), {});
  return isOwn(alarm) ? softUpdateLocalAlarm(changed) : softUpdateLocalParticipantAlarm(changed);
}

function findSnoozedRing(
  alarm: Alarm,
  { start, occurrence, isAutomatic }: Snooze,
  stays: Stay[],
): SnoozedRing | undefined {
  const snoozed =
    (occurrence && findRungOccurrence(alarm, occurrence, stays)) ??
    ringsAround(alarm, session.userId(), start).last?.occurrence;
  const { creatorTimezone: timezone } = alarm;
  return snoozed === undefined ? undefined : { start, occurrence: snoozed, timezone, isAutomatic };
}

export const keepSnooze =
  (alarm: Alarm, snooze: Snooze): AsyncAction =>
  (dispatch, getState) => {
    const { start, length } = snooze;
    const isSnoozed = Boolean(findOwnSnooze(alarm).start);
    const snoozed = findSnoozedRing(alarm, snooze, getState().alarms.stays);
    dispatch(changeSnooze(snoozed ? { ...alarm, snoozed } : alarm, snooze));
    dispatch(
      send(
        isOwn(alarm)
          ? addStartSnoozeForCreatorSoftPendingAction(alarm.id, length, start, isSnoozed)
          : addStartSnoozeForParticipantSoftPendingAction(alarm, length, start, isSnoozed),
      ),
    );
  };

const endSnooze =
  (alarm: Alarm): AsyncAction =>
  (dispatch) => {
    dispatch(changeSnooze(alarm, { start: null, length: null }));
    dispatch(
      send(
        isOwn(alarm)
          ? addStopSnoozeForCreatorSoftPendingAction(alarm.id)
          : addStopSnoozeForParticipantSoftPendingAction(alarm),
      ),
    );
  };

/** Lengths that the app offers are counted by themselves. */
export const describeLength = (length: number): string =>
  [600_000, 3_600_000, 14_400_000, 86_400_000].includes(length) ? String(length) : 'custom';

function reportSnooze(length: number): void {
  void logEvent(UserAnalyticsEvents.SNOOZE_ALARM, {
    [UserAnalyticsEventParameters.SNOOZE_ALARM_DURATION]: describeLength(length),
  });
}

type Find = (state: RootState, alarmId: string) => Alarm | undefined;

/** What the store does not hold does not ring here, so that there is nothing to snooze. */
const findJoinedAlarm: Find = ({ backupAlarms }, alarmId) =>
  backupAlarms.alarms.find((alarm) => alarm.id === alarmId && findOwnParticipant(alarm));

export function tellThatAlarmIsGone(message: string, source: string): void {
  showTransientAlert({ message, duration: AlertDurations.LONG });
  reportMissingAlarm(source);
}

const snooze =
  (find: Find, source: string) =>
  (alarmId: string, length: number, occurrence?: number): AsyncAction =>
  (dispatch, getState) => {
    const alarm = find(getState(), alarmId);
    if (!alarm) {
      tellThatAlarmIsGone(I18n.t('unableToSnoozeAlarm'), source);
      return;
    }
    dispatch(keepSnooze(alarm, { start: shaveSecondsFromDate(session.now()), length, occurrence }));
    reportSnooze(length);
  };

export const snoozeCreatorAlarm = snooze(findOwnAlarm, 'snoozeCreatorAlarm');
export const snoozeParticipantAlarm = snooze(findJoinedAlarm, 'snoozeParticipantAlarm');

const stopSnooze =
  (find: Find, source: string) =>
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const alarm = find(getState(), alarmId);
    if (!alarm) {
      tellThatAlarmIsGone(I18n.t('unableToStopSnoozeForAlarm'), source);
      return;
    }
    dispatch(endSnooze(alarm));
    void logEvent(UserAnalyticsEvents.UNSNOOZE_ALARM);
  };

export const stopSnoozeForCreatorAlarm = stopSnooze(findOwnAlarm, 'stopSnoozeForCreatorAlarm');
export const stopSnoozeForParticipantAlarm = stopSnooze(findJoinedAlarm, 'stopSnoozeForParticipantAlarm');

const updateSnoozeStatus =
  (find: Find, source: string) =>
  /** Snoozed on the phone's own alarm screen, which holds the ring already. */
  (alarmId: string, snooze: Snooze): AsyncAction =>
  (dispatch, getState) => {
    const alarm = find(getState(), alarmId);
    if (!alarm) {
      reportMissingAlarm(source);
      return;
    }
    dispatch(keepSnooze(alarm, snooze));
    reportSnooze(snooze.length);
  };

export const updateSnoozeStatusForCreatorAlarm = updateSnoozeStatus(findOwnAlarm, 'snoozeCreatorAlarmFromAlarmAction');
export const updateSnoozeStatusForParticipantAlarm = updateSnoozeStatus(
  findJoinedAlarm,
  'snoozeParticipantAlarmFromAlarmAction',
);
