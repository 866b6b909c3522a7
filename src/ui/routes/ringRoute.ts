import { AlarmCreationModes } from '../../core/constants/alarm';
import { NotificationTypes } from '../../core/constants/notification';
import { removeRoute, type OwnNavigation } from '../navigation/stack';

type Ring = { type: string; alarmCreationMode?: string | undefined };

/** The page on which a ringing alarm is answered. */
export function getRingRoute({ type, alarmCreationMode }: Ring) {
  if (type === NotificationTypes.BACKUP_ALARM) {
    return 'BackupAlarmAlertScreen';
  }
  return alarmCreationMode === AlarmCreationModes.QUICK_ALARM ? 'QuickAlarmAlertScreen' : 'AlarmAlertScreen';
}

const ringRoutes = ['AlarmAlertScreen', 'BackupAlarmAlertScreen', 'QuickAlarmAlertScreen'];

const findRoutes = (stack: OwnNavigation, names: string[], alarmId?: string) =>
  stack
    .getState()
    .routes.filter(
      ({ name, params }) => names.includes(name) && (alarmId === undefined || Object(params).alarmId === alarmId),
    );

/** Without an alarm any will do. */
export const hasRingPage = (stack: OwnNavigation, alarmId?: string): boolean =>
  findRoutes(stack, ringRoutes, alarmId).length > 0;

/**
 * For a way of several pages that begins here: gives what closes them all, and neither what the user was doing before nor
 * an alarm that rings by then.
 */
export function beginWay(stack: OwnNavigation): () => void {
  const before = stack.getState().routes.map(({ key }) => key);
  return () =>
    stack
      .getState()
      .routes.filter(({ key, name }) => !before.includes(key) && !ringRoutes.includes(name))
      .forEach(({ key }) => removeRoute(stack, key));
}

/** Whether the alarm's page is about this occurrence, and not a later one. */
export const isRingShown = (stack: OwnNavigation, alarmId: string, occurrence: number): boolean =>
  findRoutes(stack, ringRoutes, alarmId).some(({ params }) => Object(params).ring?.occurrence === occurrence);

/** The alarm's page goes, and with it the question for how long to snooze. */
export const closeRingPage = (stack: OwnNavigation, alarmId: string): void =>
  findRoutes(stack, [...ringRoutes, 'SpecifySnoozeDurationScreen'], alarmId).forEach(({ key }) =>
    removeRoute(stack, key),
  );
