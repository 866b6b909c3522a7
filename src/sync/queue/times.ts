import { database } from '../../cloud/firebase';
import { askForTime } from '../../cloud/keepTrying';
import { isRungEarly } from '../../model/answers/earlyRing';
import type { PendingAction } from '../../model/records/pendingAction';
import { session } from '../../model/session';
import { toSharedTime } from '../../model/time/sharedTime';
import { waitForAnswer } from '../line/line';

/**
 * The change with the backend's times, also if it was made while the phone could only guess them. It was made before now in
 * any case: the clock may have been ahead only for a while.
 */
export async function withSharedTimes<Entry extends PendingAction>(entry: Entry): Promise<Entry> {
  const { guessedDifference, time } = entry;
  if (guessedDifference === undefined) {
    return entry;
  }
  askForTime(database);
  await waitForAnswer();
  const correct = (guess: number) => Math.min(toSharedTime(guess - guessedDifference), session.sharedNow());
  const answered = 'timestamp' in entry ? { timestamp: correct(entry.timestamp) } : {};
  const isEarly =
    'occurrenceTime' in entry && isRungEarly({ ...entry, ...answered }, entry.timestamp - guessedDifference);
  return { ...entry, time: correct(time), ...answered, ...(isEarly && { rescheduleAlarm: false }) };
}
