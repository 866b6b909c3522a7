import { vi } from 'vitest';
import { session } from '../session.ts';

/** Sets the time, "2026-06-10T09:00+02:00", and who is signed in. `vi.restoreAllMocks()` ends it. */
export function setWorld(time: string, userId = 'anna', timezone = 'Europe/Berlin'): void {
  vi.spyOn(session, 'now').mockReturnValue(Date.parse(time));
  vi.spyOn(session, 'sharedNow').mockImplementation(() => session.now()); // an earlier test may have opened a backend
  vi.spyOn(session, 'userId').mockReturnValue(userId);
  vi.spyOn(session, 'ringUnderWay').mockReturnValue(undefined);
  vi.spyOn(session, 'timezone').mockReturnValue(timezone);
}
