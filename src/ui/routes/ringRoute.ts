import { AlarmCreationModes } from '../../core/constants/alarm';
import { NotificationTypes } from '../../core/constants/notification';
import type { OwnNavigation } from '../navigation/stack';

type Ring = { type: string; alarmCreationMode?: string | undefined };

/** The page on which a ringing alarm is answered. */
export function getRingRoute({ type, alarmCreationMode }: Ring) {
  if (type === NotificationTypes.BACKUP_ALARM) {
    return 'BackupAlarmAlertScreen';
  }
  return alarmCreationMode === AlarmCreationModes.QUICK_ALARM ? 'QuickAlarmAlertScreen' : 'AlarmAlertScreen';
}

const ringRoutes = ['AlarmAlertScreen', 'BackupAlarmAlertScreen', 'QuickAlarmAlertScreen'];

export const hasRingPage = (stack: OwnNavigation): boolean =>
  stack.getState().routes.some(({ name }) => ringRoutes.includes(name));

/** The open page of that alarm, and whether it lies on top. */
export function findRingPage(stack: OwnNavigation, alarmId: string): { key: string; isOnTop: boolean } | undefined {
  const { routes } = stack.getState();
  const page = routes.find(({ name, params }) => ringRoutes.includes(name) && Object(params).alarmId === alarmId);
  return page && { key: page.key, isOnTop: page === routes.at(-1) };
}
