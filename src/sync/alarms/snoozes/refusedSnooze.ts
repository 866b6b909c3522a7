import { softUpdateLocalAlarm } from '../../../state/actions/alarms';
import { softUpdateLocalParticipantAlarm } from '../../../state/actions/participantAlarms';
import type { AsyncAction } from '../../../state/store';

/** Whoever snoozes is to be woken again, whatever the backend has against it. */
export const markSnoozeAsRefused =
  (alarmId: string): AsyncAction =>
  (dispatch, getState) => {
    const { alarms, backupAlarms } = getState();
    const isThis = ({ id }: { id: string }) => id === alarmId;
    const own = alarms.alarms.find(isThis);
    const others = backupAlarms.alarms.find(isThis);
    if (own?.snoozed) {
      dispatch(softUpdateLocalAlarm({ ...own, snoozed: { ...own.snoozed, isRefused: true } }));
    }
    if (others?.snoozed) {
      dispatch(softUpdateLocalParticipantAlarm({ ...others, snoozed: { ...others.snoozed, isRefused: true } }));
    }
  };
