import type { Alarm } from '../../model/records/alarm';
import { omit } from '../../model/records/omit';

/** Whatever names a person, or lets a reader of the report follow or join the alarm. */
const PERSONAL = [
  'name',
  'notes',
  'alarmPhotoUrl',
  'creatorName',
  'creatorMobileNumber',
  'backupGroup',
  'backupContacts',
  'recipient',
  'link',
  'parentLink',
  'joinLink',
] as const;

/** What a problem report tells of an alarm. */
export const describeForReport = (alarm: Alarm): string => JSON.stringify({ alarm: omit(alarm, PERSONAL) });
