import { EntityTypes, ExpoCalendar, Frequency, getCalendars } from 'expo-calendar';
import type { CalendarService } from '../services';

const frequencies = {
  daily: Frequency.DAILY,
  weekly: Frequency.WEEKLY,
  monthly: Frequency.MONTHLY,
  yearly: Frequency.YEARLY,
};

export const calendar: CalendarService = {
  async getCalendars() {
    const calendars = await getCalendars(EntityTypes.EVENT);
    return calendars.map((entry) => ({
      id: entry.id,
      title: entry.title,
      color: entry.color ?? '',
      isPrimary: entry.isPrimary === true,
      allowsModifications: entry.allowsModifications,
      type: entry.type ?? '',
      source: entry.source.name,
    }));
  },
  async saveEvent({ calendarId, recurrence, ...event }) {
    const chosen = await ExpoCalendar.get(calendarId);
    const recurrenceRule = recurrence && { ...recurrence, frequency: frequencies[recurrence.frequency] };
    await chosen.createEvent({ ...event, ...(recurrenceRule && { recurrenceRule }) });
  },
};
