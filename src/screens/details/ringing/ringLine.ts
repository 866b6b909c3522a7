import { I18n } from '../../../core/I18n';
import { session } from '../../../model/session';
import { getNameOfAnswerer } from '../cards/people';
import type { ShownAlarm } from '../useShownAlarm';

/** Says why the alarm rings, or who has answered it. `shortAlarmAlert`: what came with the ring. */
export function getRingLine({ alarm, standing }: Pick<ShownAlarm, 'alarm' | 'standing'>, shortAlarmAlert = ''): string {
  const { answer, answeredBy } = standing;
  if (!answer) {
    return shortAlarmAlert || I18n.t('MyAlarmNotificationShort');
  }
  if (alarm.type === 'Group') {
    return I18n.t(answer.response === 'Confirm' ? 'alarmAlreadyConfirmed' : 'alarmAlreadyDeclined');
  }
  const isSkipped = answer.response === 'Skip';
  if (answeredBy === session.userId()) {
    return I18n.t(isSkipped ? 'alarmSkipped' : 'alarmDone');
  }
  return I18n.t(isSkipped ? 'alarmMarkedSkipped' : 'alarmMarkedDone', { name: getNameOfAnswerer(alarm, standing) });
}
