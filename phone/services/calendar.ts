import type { CalendarEvent, CalendarService } from '../../src/platform/services.ts';
import type { Memory } from '../memory.ts';

export function makeCalendar(memory: Memory, owner: string): CalendarService & { events(): CalendarEvent[] } {
  const common = { type: 'local', source: 'Phone' };
  const calendars = [
    { ...common, id: 'own', title: owner, color: '#039be5', isPrimary: true, allowsModifications: true },
    { ...common, id: 'family', title: 'Family', color: '#00897b', isPrimary: false, allowsModifications: true },
    { ...common, id: 'holidays', title: 'Holidays', color: '#ff9800', isPrimary: false, allowsModifications: false },
  ];
  const events = (): CalendarEvent[] => memory.read('calendar', []);
  return {
    events,
    getCalendars: async () => calendars,
    async saveEvent(event) {
      const chosen = calendars.find(({ id }) => id === event.calendarId);
      if (!chosen?.allowsModifications)
        throw new Error(`Nothing can be saved in the calendar "${event.calendarId}". "own" and "family" take events.`);
      memory.write('calendar', [...events(), event]);
    },
  };
}
