/** What an iPhone has shown and its user has not touched. Android's alarm clock puts its own away. */
import { hasForm, isNumber, isOneOf, isOptional, isText, isYesNo } from '../core/guards';
import { NotificationTypes } from '../core/constants/notification';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import { findCountingAnswerIn } from '../model/alarm/currentOccurrence';
import { getOccurrenceAfter } from '../model/rings/occurrences';
import { getRingDate } from '../model/rings/plannedNotification';
import { isRingAnswered, ringsAround } from '../model/rings/rings';
import { findRunningSnooze } from '../model/rings/runningSnooze';
import { session } from '../model/session';
import { findOccurrenceNow } from '../model/writes/timezone';
import { plannedNotifications } from '../platform/notifications/plannedNotifications';
import type { ShownNotification } from '../platform/services';
import type { RootState } from '../state/rootReducer';
import type { AsyncAction } from '../state/store';
import { situationsSelector } from './rings/ringSituations';
import { isOffBecauseOver } from './rings/ringStep';

type ShownRing = {
  alarmId: string;
  alarmDate: number;
  occurrenceDate: number;
  timezone?: string;
  isForPreReminder?: boolean;
};

const isShownRing = hasForm<ShownRing & { type: string }>({
  type: isOneOf([NotificationTypes.ALARM, NotificationTypes.BACKUP_ALARM]),
  alarmId: isText,
  alarmDate: isNumber,
  occurrenceDate: isNumber,
  timezone: isOptional(isText),
  isForPreReminder: isOptional(isYesNo),
});

/** Nobody has answered or snoozed it, and the alarm still is what rang, and has not rung since for a later time. */
function isOpen(id: string, ring: ShownRing, state: RootState): boolean {
  const { alarmId } = ring;
  const situation = situationsSelector(state).get(alarmId);
  if (!situation) {
    return Boolean(session.userId()) && !state.alarms.existingAlarmsLoaded; // an update of the app has emptied the store
  }
  if (!situation.ringsHere && !isOffBecauseOver(situation)) {
    return false;
  }
  const { alarm, answers = {} } = situation;
  const occurrenceDate = findOccurrenceNow(alarm, ring.occurrenceDate, ring.timezone);
  const alarmDate = ring.alarmDate + occurrenceDate - ring.occurrenceDate;
  const findCountingAnswer = findCountingAnswerIn(alarm, { [alarmId]: answers });
  const { last } = ringsAround(alarm, session.userId(), session.now());
  return (
    !(last && last.occurrence > occurrenceDate && last.date >= getRingDate({ id })) &&
    getOccurrenceAfter(alarm, occurrenceDate - 1) === occurrenceDate &&
    findRunningSnooze(alarm)?.snoozed.occurrence !== occurrenceDate &&
    !isRingAnswered(findCountingAnswer, { date: alarmDate, occurrence: occurrenceDate })
  );
}

/** Puts away the rings that need no answer any more; once the user is in the app all else that it has shown, too. */
export const tidyShownNotifications =
  (isAppSeen = false): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    if (phone.os !== 'ios') {
      return;
    }
    const isOver = ({ id, data }: ShownNotification): boolean =>
      isShownRing(data) ? !isOpen(id, data, getState()) || (isAppSeen && data.isForPreReminder === true) : isAppSeen;
    const over = (await plannedNotifications.getShown()).filter(isOver);
    await plannedNotifications.removeShown(over.map(({ id }) => id));
    if (isAppSeen) {
      await plannedNotifications.setBadge(0);
    }
  };

let badgeChanged = Promise.resolve();

/** Counts the alarms that others have asked the user to take part in since the app was last open. */
export function changeBadge(difference: 1 | -1): Promise<void> {
  const change = async (): Promise<void> => {
    if (phone.os === 'ios') {
      await plannedNotifications.setBadge(Math.max(0, (await plannedNotifications.getBadge()) + difference));
    }
  };
  // One after the other: two pushes at once count twice.
  badgeChanged = badgeChanged.then(change).catch((error: unknown) => logError(error, 'Unable to change the badge'));
  return badgeChanged;
}
