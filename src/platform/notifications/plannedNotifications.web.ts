import { remote } from '../link';
import type { PlannedNotificationService } from '../services';

export const plannedNotifications: PlannedNotificationService = remote('plannedNotifications');
