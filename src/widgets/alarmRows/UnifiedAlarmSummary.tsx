import { memo } from 'react';
import { AlarmSummary, type AlarmSummaryProps } from './AlarmSummary';
import { DeletedAlarmSummary } from './DeletedAlarmSummary';
import { InfoMessage, type InfoMessageProps } from './InfoMessage';

/** A row of a list of alarms: an alarm, or something about them. */
export type AlarmListRow = AlarmSummaryProps | InfoMessageProps;

/** What a list says to the rows of all its alarms. */
export type RowOptions = Omit<AlarmSummaryProps, 'alarm'>;

/** Stays as it is as long as its alarm and the options are the same records. */
export const UnifiedAlarmSummary = memo(function UnifiedAlarmSummary(row: AlarmListRow & RowOptions) {
  if (!('alarm' in row)) {
    return <InfoMessage {...row} />;
  }
  return row.alarm.isDeleted ? <DeletedAlarmSummary alarm={row.alarm} /> : <AlarmSummary {...row} />;
});
