import { memo } from 'react';
import { AlarmSummary, type AlarmSummaryProps } from './AlarmSummary';
import { InfoMessage, type InfoMessageProps } from './InfoMessage';

/** A row of a list of alarms: an alarm, or something about them. */
export type AlarmListRow = AlarmSummaryProps | InfoMessageProps;

/** What a list says to the rows of all its alarms. */
export type RowOptions = Omit<AlarmSummaryProps, 'alarm'>;

/** Stays as it is as long as its alarm and the options are the same records. */
export const UnifiedAlarmSummary = memo(function UnifiedAlarmSummary(row: AlarmListRow & RowOptions) {
  return 'alarm' in row ? <AlarmSummary {...row} /> : <InfoMessage {...row} />;
});
