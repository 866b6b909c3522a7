import { softUpdateLocalAlarm } from '../../../state/actions/alarms';
import { softUpdateLocalParticipantAlarm } from '../../../state/actions/participantAlarms';
import { findOwnAlarm, findParticipantAlarm } from '../../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../../state/store';

/** Whoever snoozes is to be woken again, whatever the backend has against it. */
export const markSnoozeAsRefused =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const own = findOwnAlarm(getState(), alarmId);
    const others = findParticipantAlarm(getState(), alarmId);
    if (own?.snoozed) {
      dispatch(softUpdateLocalAlarm({ ...own, snoozed: { ...own.snoozed, isRefused: true } }));
    }
    if (others?.snoozed) {
      dispatch(softUpdateLocalParticipantAlarm({ ...others, snoozed: { ...others.snoozed, isRefused: true } }));
    }
  };
