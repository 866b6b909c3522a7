import { updateDatabase } from '../../../cloud/database';
import { GlobalConfig } from '../../../core/GlobalConfig';
import { alarmFieldPath } from '../../../model/paths';
import { session } from '../../../model/session';
import type { SliceAction } from '../../../state/Action';
import { ActionTypes } from '../../../state/ActionTypes';

/** Older releases left the pre-reminder out. Alarms that a first load brings get it; one that fails is tried again next time. */
export function addMissingPreReminders(changes: SliceAction[]): void {
  for (const change of changes) {
    if (change.type === ActionTypes.UPDATE_ALARM && change.payload.alarm.preReminderDuration === undefined) {
      const { id } = change.payload.alarm;
      updateDatabase({
        [alarmFieldPath(id, 'preReminderDuration')]: GlobalConfig.defaultPreReminderDuration,
        [alarmFieldPath(id, 'lastUpdatedAt')]: session.sharedNow(),
      }).catch(() => {});
    }
  }
}
