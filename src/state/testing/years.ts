import { MSEC_IN_DAY, MSEC_IN_HOUR, MSEC_IN_MINUTE } from '../../core/constants/alarm.ts';
import { GlobalConfig } from '../../core/GlobalConfig.ts';
import { createPushKey } from '../../model/pushKey.ts';
import type { Alarm } from '../../model/records/alarm.ts';
import { session } from '../../model/session.ts';
import { createTestAlarm, createTestParticipant } from '../../model/testing/alarms.ts';
import { createPlayedStorage } from '../../platform/storage/playedStorage.ts';
import { createTextStorage } from '../../platform/storage/textStorage.ts';
import type { Action } from '../Action.ts';
import { addAlarmAcknowledgementAction, addAlarmStatusChangeAction } from '../actions/alarmActions.ts';
import { addLocalAlarm, removeLocalAlarm, softUpdateLocalAlarm, updateAlarms } from '../actions/alarms.ts';
import { addNewMessageToAlarmConversation } from '../actions/conversations.ts';
import { addOccurrenceAnswerSoftPendingAction, removeSoftPendingAction } from '../actions/pendingActions.ts';
import type { RootState } from '../rootReducer.ts';
import { configureStore } from '../store.ts';

const OTHERS = ['ben', 'cleo'];
const createShared = (changes: Partial<Alarm>): Alarm =>
  createTestAlarm({
    notes: 'Two tablets with a glass of water, not before breakfast.',
    backupContacts: OTHERS.map((id, place) => createTestParticipant(id, { order: place + 1 })),
    preReminderDuration: 0,
    ...changes,
  });
const frequent = createShared({ id: 'frequent', type: 'Group', repeatType: 'everyNHours' });
const daily = Array.from({ length: 30 }, (_, place) => createShared({ id: `daily-${place}` }));

/** Anna's answer, as it goes to the backend. */
function answer(alarm: Alarm, occurrenceTime: number, isOnline: boolean): Action[] {
  const timestamp = occurrenceTime + MSEC_IN_MINUTE;
  const answered = { alarm, occurrenceTime, timestamp, response: 'Done' as const };
  const entry = addOccurrenceAnswerSoftPendingAction('markPersonalAlarmDone', answered);
  return [
    addAlarmAcknowledgementAction(alarm, occurrenceTime, 'anna', timestamp, 'Done'),
    softUpdateLocalAlarm({ ...alarm, lastUpdatedAt: timestamp }),
    entry,
    ...(isOnline ? [removeSoftPendingAction(entry.payload.id)] : []),
  ];
}

const write = (alarm: Alarm, userId: string, text: string): Action =>
  addNewMessageToAlarmConversation(alarm.id, {
    id: createPushKey(),
    text,
    createdAt: session.now(),
    userId,
    username: userId,
    mobileNumber: '+49 30 7654321',
  });

/**
 * Anna's phone on one day. She gives forty answers: six to an alarm that rings every two hours, which two others answer,
 * too, four to quick reminders, and thirty to daily alarms, which are off over the day, and of which ten have a chat.
 */
function liveThrough(midnight: number, isOnline: boolean): Action[] {
  const hours = [8, 10, 12, 14, 16, 18].map((hour) => midnight + hour * MSEC_IN_HOUR);
  return [
    ...hours.flatMap((hour) => [
      ...answer(frequent, hour, isOnline),
      ...OTHERS.map((id) => addAlarmAcknowledgementAction(frequent, hour, id, hour + 1, 'Confirm')),
    ]),
    ...daily.flatMap((alarm) => answer(alarm, midnight + 8 * MSEC_IN_HOUR, isOnline)),
    ...daily.flatMap(({ id }) => [
      addAlarmStatusChangeAction(id, midnight + 9 * MSEC_IN_HOUR, false),
      addAlarmStatusChangeAction(id, midnight + 20 * MSEC_IN_HOUR, true),
    ]),
    ...daily
      .slice(0, 10)
      .flatMap((alarm) => [write(alarm, 'anna', 'Done, and the cat has eaten.'), write(alarm, 'ben', 'Thank you!')]),
    ...[9, 12, 15, 18].flatMap((hour) => {
      const reminder = createTestAlarm({ id: createPushKey(), creationMode: 'quickAlarm', repeatType: '' });
      const answers = answer(reminder, midnight + hour * MSEC_IN_HOUR, isOnline);
      return [addLocalAlarm(reminder), ...answers, removeLocalAlarm(reminder.id)];
    }),
  ];
}

/**
 * Three years on a phone that starts the app anew each week. The last month has no line. Gives what the phone stores
 * then. `compare` gets what the app held when it ended, and what it holds after its start.
 */
export async function playYears(
  compare: (before: RootState, after: RootState) => void = () => {},
): Promise<Record<string, string>> {
  const texts: Record<string, string> = { reducerVersion: GlobalConfig.reducerVersion };
  const storage = createTextStorage(createPlayedStorage(texts));
  const { now, sharedNow, userId } = session;
  const days = 3 * 365;
  let midnight = Date.parse('2026-06-02T00:00+02:00');
  Object.assign(session, { now: () => midnight, sharedNow: () => midnight, userId: () => 'anna' });
  try {
    let app = configureStore({ storage });
    await app.persistor.restored;
    app.store.dispatch(updateAlarms([frequent, ...daily]));
    for (let day = 1; day <= days; day += 1) {
      liveThrough(midnight, day < days - 30).forEach((action) => app.store.dispatch(action));
      await app.persistor.written();
      midnight += MSEC_IN_DAY;
      if (day % 7 === 0 || day === days) {
        const before = app.store.getState();
        app = configureStore({ storage });
        await app.persistor.restored;
        compare(before, app.store.getState());
      }
    }
    return texts;
  } finally {
    Object.assign(session, { now, sharedNow, userId });
  }
}
