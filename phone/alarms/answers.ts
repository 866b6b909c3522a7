/** What somebody may answer on the phone's own alarm screen. */
import { AlarmCreationModes, AlarmTypes } from '../../src/core/constants/alarm.ts';
import { NotificationTypes } from '../../src/core/constants/notification.ts';
import { I18n } from '../../src/core/I18n.ts';
import type { RingRequest } from '../../src/platform/modules.ts';

export type Answer = 'done' | 'snooze' | 'close';
type Offer = { answer: Answer; label: string; icon: string };

const DEFAULT_SNOOZE = 600_000;

/** Only whoever is responsible for the occurrence can settle it; the others are reminded and pass it on. */
export function offersOf(ring: RingRequest): Offer[] {
  const done: Offer = { answer: 'done', label: I18n.t('done'), icon: 'ic_done' };
  const confirm: Offer = { answer: 'done', label: I18n.t('Confirm'), icon: 'ic_thumb_up' };
  const snooze: Offer = { answer: 'snooze', label: I18n.t('snooze'), icon: 'ic_snooze' };
  const close: Offer = { answer: 'close', label: I18n.t('close'), icon: 'ic_close' };

  const isOwn = ring.type === NotificationTypes.ALARM;
  if (ring.alarmCreationMode === AlarmCreationModes.INSTANT_ALARM) return [close];
  if (ring.alarmType === AlarmTypes.SIMULTANEOUS) return [confirm, snooze];
  if (ring.alarmType === AlarmTypes.CASCADING) return isOwn ? [done, snooze] : [close, snooze];
  return isOwn ? [close, snooze] : [done, snooze];
}

export const snoozeLengthOf = (ring: RingRequest): number =>
  (ring.autoSnooze === 'true' && ring.autoSnoozeDuration) || DEFAULT_SNOOZE;

/** What the app's background task is told of an answer. */
export function actionOf(ring: RingRequest, answer: 'done' | 'snooze', snoozeDate: number, isAutomatic = false) {
  const { alarmId, alarmType, type, occurrenceDate } = ring;
  const snoozed = { eventType: 'snoozeAlarmEvent', snoozeDuration: snoozeLengthOf(ring), snoozeDate, isAutomatic };
  return {
    alarmId,
    alarmType,
    type,
    occurrenceDate,
    ...(answer === 'done' ? { eventType: 'alarmDoneEvent' } : snoozed),
  };
}
