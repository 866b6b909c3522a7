import { NotificationTypes } from '../core/constants/notification';
import { hasForm, isNumber, isOneOf, isOptional, isText } from '../core/guards';
import { startRingSound, type RingSound } from '../device/rings/ringSound';
import { isKey } from '../model/paths';
import { ringsAround, type Ring } from '../model/rings/rings';
import { session } from '../model/session';
import { findOccurrenceNow } from '../model/writes/timezone';
import { markAlarmsAsExpired } from '../state/actions/alarms';
import { markParticipantAlarmsAsExpired } from '../state/actions/participantAlarms';
import type { RootState } from '../state/rootReducer';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { push, type OwnNavigation } from '../ui/navigation/stack';
import { closeRingPage, getRingRoute } from '../ui/routes/ringRoute';

const isYesOrNo = isOneOf(['true', 'false']);

/** What the page of a ringing alarm needs to know; the rest is in the store. */
type RingNews = {
  type: string;
  alarmId: string;
  alarmName?: string | undefined;
  alarmCreationMode?: string | undefined;
  shortAlarmAlert?: string | undefined;
  alarmDate?: number | undefined;
  occurrenceDate?: number | undefined;
  /** In which the two were reckoned. */
  timezone?: string | undefined;
};

export const isRing = hasForm<RingNews>({
  type: isOneOf([NotificationTypes.ALARM, NotificationTypes.BACKUP_ALARM]),
  alarmId: isKey,
  alarmName: isOptional(isText),
  alarmCreationMode: isOptional(isText),
  shortAlarmAlert: isOptional(isText),
  alarmDate: isOptional(isNumber),
  occurrenceDate: isOptional(isNumber),
  timezone: isOptional(isText),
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

/** A push does not say for which occurrence it comes: for the last one that has rung. */
function findRing({ alarmId, alarmDate, occurrenceDate, timezone }: RingNews, state: RootState): Ring {
  const alarm = findStoredAlarm(state, alarmId);
  if (alarmDate !== undefined && occurrenceDate !== undefined) {
    const occurrence = alarm ? findOccurrenceNow(alarm, occurrenceDate, timezone) : occurrenceDate;
    return { date: alarmDate + occurrence - occurrenceDate, occurrence };
  }
  const now = session.now();
  return (alarm && ringsAround(alarm, session.userId(), now).last) ?? { date: now, occurrence: now };
}

/** Each alarm has one page, which is about its last ring and comes to the top with it. */
export const openRingPage =
  (news: RingNews, stack: OwnNavigation): AsyncAction =>
  (_dispatch, getState) => {
    const { alarmId, alarmName = '', shortAlarmAlert } = news;
    closeRingPage(stack, alarmId);
    push(stack, getRingRoute(news), { alarmId, ring: findRing(news, getState()), alarmName, shortAlarmAlert });
  };

/** An alarm rings while the app is in front. False if it makes no sense: then it is for the phone to ring. */
export const receiveRing =
  (ring: unknown, stack: OwnNavigation): AsyncAction<boolean> =>
  (dispatch) => {
    if (!isRing(ring) || !isRingSound(ring)) {
      return false;
    }
    startRingSound(ring);
    dispatch(openRingPage(ring, stack));
    const mark = ring.type === NotificationTypes.BACKUP_ALARM ? markParticipantAlarmsAsExpired : markAlarmsAsExpired;
    dispatch(mark([ring.alarmId])); // the lists sort it anew
    return true;
  };
