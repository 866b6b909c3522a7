import { isOptional, isText, isYesNo, orElse, readForm } from '../../core/guards.ts';
import { isKey } from '../paths.ts';
import type { ReceivedPush } from '../records/push.ts';

const isTextOrAbsent = isOptional(isText);

/** What a push tells may come from anybody: an id that could lead to another place of the database is left out. */
export const readPush = readForm<ReceivedPush>({
  type: isText,
  message: orElse(isText, ''),
  foreground: isOptional(isYesNo),
  alarmId: isOptional(isKey),
  subscriberAlarmId: isOptional(isKey),
  creatorId: isOptional(isKey),
  groupId: isOptional(isKey),
  alarmType: isTextOrAbsent,
  alarmName: isTextOrAbsent,
  alarmCreatorName: isTextOrAbsent,
  alarmDate: isTextOrAbsent,
  alarmCreationMode: isTextOrAbsent,
  previousAlarmDate: isTextOrAbsent,
  newAlarmDate: isTextOrAbsent,
  prevAlarmName: isTextOrAbsent,
  newAlarmName: isTextOrAbsent,
  alarmRecipientName: isTextOrAbsent,
  participantName: isTextOrAbsent,
  subscriberName: isTextOrAbsent,
  messageText: isTextOrAbsent,
  alertTitle: isTextOrAbsent,
  alertMessage: isTextOrAbsent,
  actionKeys: isTextOrAbsent,
  alarm: isTextOrAbsent,
});
