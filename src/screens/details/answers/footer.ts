import { getActivePeople } from '../../../model/alarm/participants';
import { getAlarmDetailsFooterText, getBackupAlarmDetailsFooterText } from '../../../model/texts/footers';
import type { ShownAlarm } from '../useShownAlarm';

/** Where the shown occurrence stands, in a sentence; empty when there is nothing to say. */
export function getFooterText({ alarm, isOwn, standing, answers }: ShownAlarm): string {
  const { type, status, creationMode, recipient, responseStatus, creatorName } = alarm;
  const occurrence = { alarmType: type, alarmExpired: standing.hasExpired, alarmAcknowledgement: standing.answer };
  return isOwn
    ? getAlarmDetailsFooterText({
        ...occurrence,
        alarmStatus: status,
        creationMode,
        myAlarmDate: standing.ring,
        participants: getActivePeople(alarm),
        recipient,
        alarmAcknowledgements: answers,
      })
    : getBackupAlarmDetailsFooterText({
        ...occurrence,
        responseStatus,
        backupAlarmEffectiveDate: standing.ring,
        creator: { name: creatorName },
      });
}
