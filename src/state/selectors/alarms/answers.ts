import { AlertTypes } from '../../../core/constants/notification.ts';
import type { AlarmStatusChange } from '../../../model/records/alarmActions.ts';
import { alarmIdSelector } from './alarmId.ts';
import { createSelector } from '../createSelector.ts';
import { alarmAcknowledgementsSelector } from './moment.ts';

/** All answers to an alarm: by occurrence, then by user, each user's in the order they came. */
export const makeAlarmAcknowledgementsSelector = () =>
  createSelector([alarmAcknowledgementsSelector, alarmIdSelector], (acknowledgements, alarmId) =>
    Object.values(acknowledgements[alarmId] ?? {}).flatMap((ofOccurrence) => Object.values(ofOccurrence).flat()),
  );

const NO_CHANGES: AlarmStatusChange[] = [];

export const makeAlarmStatusChangesSelector = () =>
  createSelector(
    [(state) => state.alarmActions.alarmStatusChanges, alarmIdSelector],
    (changes, alarmId) => changes[alarmId] ?? NO_CHANGES,
  );

/** Notices that a shared alarm, which this alarm of the user follows, was changed or deleted by its creator. */
export const makeSubscribedAlarmSystemAlertsSelector = () =>
  createSelector([(state) => state.userInfo.systemAlerts, alarmIdSelector], (alerts, alarmId) =>
    alerts.filter(
      ({ type, subscriberAlarmId }) =>
        subscriberAlarmId === alarmId &&
        (type === AlertTypes.SUBSCRIBED_ALARM_EDITED || type === AlertTypes.SUBSCRIBED_ALARM_DELETED),
    ),
  );
