import { NotificationTypes } from '../core/constants/notification';
import { hasForm, isNumber, isOneOf, isOptional, isText } from '../core/guards';
import { startRingSound, type RingSound } from '../device/ringSound';
import { isKey } from '../model/paths';
import { markAlarmsAsExpired } from '../state/actions/alarms';
import { markParticipantAlarmsAsExpired } from '../state/actions/participantAlarms';
import type { AsyncAction } from '../state/store';
import { coverDialogs } from '../ui/dialogs/alarmCover';
import { push, removeRoute, type OwnNavigation } from '../ui/navigation/stack';
import { findRingPage, getRingRoute } from '../ui/routes/ringRoute';

const isYesOrNo = isOneOf(['true', 'false']);

/** What the page of a ringing alarm needs to know; the rest is in the store. */
type Ring = {
  type: string;
  alarmId: string;
  alarmName?: string | undefined;
  alarmCreationMode?: string | undefined;
  shortAlarmAlert?: string | undefined;
};

export const isRing = hasForm<Ring>({
  type: isOneOf([NotificationTypes.ALARM, NotificationTypes.BACKUP_ALARM]),
  alarmId: isKey,
  alarmName: isOptional(isText),
  alarmCreationMode: isOptional(isText),
  shortAlarmAlert: isOptional(isText),
});

export const isRingSound = hasForm<RingSound>({
  alarmId: isKey,
  alarmName: isText,
  ringtonePath: isText,
  ringtoneDuration: isNumber,
  volume: isNumber,
  vibrate: isYesOrNo,
  ringOnVibrate: isYesOrNo,
  announceAlarmName: isYesOrNo,
});

/** Each alarm has one page. If anything lies above it when the alarm rings again, it comes to the top. */
export function openRingPage(ring: Ring, stack: OwnNavigation): void {
  const { alarmId, alarmName = '', shortAlarmAlert } = ring;
  const page = findRingPage(stack, alarmId);
  if (page?.isOnTop) {
    coverDialogs();
    return;
  }
  if (page) {
    removeRoute(stack, page.key);
  }
  push(stack, getRingRoute(ring), { alarmId, alarmName, shortAlarmAlert });
}

/** An alarm rings while the app is in front. False if it makes no sense: then it is for the phone to ring. */
export const receiveRing =
  (ring: unknown, stack: OwnNavigation): AsyncAction<boolean> =>
  (dispatch) => {
    if (!isRing(ring) || !isRingSound(ring)) {
      return false;
    }
    startRingSound(ring);
    openRingPage(ring, stack);
    const mark = ring.type === NotificationTypes.BACKUP_ALARM ? markParticipantAlarmsAsExpired : markAlarmsAsExpired;
    dispatch(mark([ring.alarmId])); // the lists sort it anew
    return true;
  };
