import { AlarmTypes } from '../../core/constants/alarm.ts';
import { isAlarmDeleted } from '../alarm/status.ts';
import type { Alarm } from '../records/alarm.ts';
import { willRing } from '../rings/willRing.ts';

/** Whether the alarm still takes in whoever has its link. */
export const mayJoin = (alarm: Alarm): boolean =>
  alarm.type === AlarmTypes.SIMULTANEOUS &&
  Boolean(alarm.joinLink) &&
  alarm.status &&
  !isAlarmDeleted(alarm) &&
  willRing(alarm);
