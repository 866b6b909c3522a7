import type { AlertTypes } from '../../core/constants/notification.ts';
import type { ValueOf } from './valueOf.ts';

export type AlertType = ValueOf<typeof AlertTypes>;

/** A notice of the notification centre. */
export type SystemAlert = {
  id: string;
  type: AlertType;
  /** In the language of the moment the notice was read. */
  message: string;
  /** Names of alarms. */
  impactedAlarms?: string[];
  /** Names of groups. */
  impactedGroups?: string[];
  /** The user's own alarm that follows the shared alarm which was changed or deleted. */
  subscriberAlarmId?: string;
};
