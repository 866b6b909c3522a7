import { logError } from '../../core/LogUtils';
import type { ExportedEvent } from '../../model/rings/calendarExport';
import { calendar } from '../../platform/records/calendar';
import type { CalendarChoice } from './calendarChoice';

type Content = { title: string; notes: string; events: readonly ExportedEvent[] };

/** Writes an alarm's events, and at a second try only those that the calendar has not taken yet. */
export function createEventWriter({ title, notes, events }: Content) {
  const written = new Set<string>();

  async function write({ start, recurrence }: ExportedEvent, { id, duration }: CalendarChoice): Promise<boolean> {
    const key = `${id} ${start}`;
    if (written.has(key)) {
      return true;
    }
    const startDate = new Date(start).toISOString();
    const endDate = new Date(start + duration).toISOString();
    try {
      await calendar.saveEvent({
        title,
        calendarId: id,
        startDate,
        endDate,
        notes,
        ...(recurrence && { recurrence }),
      });
      written.add(key);
      return true;
    } catch (error) {
      logError(error, 'Error saving event to calendar');
      return false;
    }
  }

  /** True once the calendar holds them all. */
  return async (choice: CalendarChoice): Promise<boolean> => {
    const results = await Promise.all(events.map((event) => write(event, choice)));
    return results.every(Boolean);
  };
}
