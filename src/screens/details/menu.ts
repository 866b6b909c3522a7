import {
  ACCEPT_ALARM,
  ALARM_RESPONSE_PENDING,
  AlarmCreationModes,
  AlarmTypes,
  REJECT_ALARM,
} from '../../core/constants/alarm';
import type { Alarm } from '../../model/records/alarm';

/** The keys of the entries' texts. */
export type MenuEntry =
  | 'duplicateAlarm'
  | 'deleteAlarmQuickAction'
  | 'disableAlarm'
  | 'setAlarmCategory'
  | 'changeAlarmCategory'
  | 'viewAlarmHistory'
  | 'saveToCalendar'
  | 'shareAlarm'
  | 'reportAProblem'
  | 'acceptAlarm'
  | 'rejectAlarm';

type Facts = { alarm: Alarm; isOwn: boolean; isCategorized: boolean };

const responses: Readonly<Record<string, readonly MenuEntry[]>> = {
  [ALARM_RESPONSE_PENDING]: ['acceptAlarm', 'rejectAlarm'],
  [ACCEPT_ALARM]: ['rejectAlarm'],
  [REJECT_ALARM]: ['acceptAlarm'],
};

/** What else can be done with an alarm from its details. */
export function getMenuEntries({ alarm, isOwn, isCategorized }: Facts): MenuEntry[] {
  const { type, creationMode, status, repeatType, responseStatus = ALARM_RESPONSE_PENDING } = alarm;
  if (creationMode === AlarmCreationModes.INSTANT_ALARM) {
    return isOwn ? ['deleteAlarmQuickAction', 'reportAProblem'] : ['reportAProblem'];
  }
  const common: MenuEntry[] = [
    isCategorized ? 'changeAlarmCategory' : 'setAlarmCategory',
    ...(repeatType ? (['viewAlarmHistory'] as const) : []),
    'saveToCalendar',
  ];
  return isOwn
    ? [
        'duplicateAlarm',
        'deleteAlarmQuickAction',
        ...(status ? (['disableAlarm'] as const) : []),
        ...common,
        ...(type === AlarmTypes.CASCADING ? (['shareAlarm'] as const) : []),
        'reportAProblem',
      ]
    : [...common, 'reportAProblem', ...(responses[responseStatus] ?? [])];
}
