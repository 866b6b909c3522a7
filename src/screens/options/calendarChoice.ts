import { GlobalConfig } from '../../core/GlobalConfig';
import { hasForm, isNumber, isText } from '../../core/guards';
import { logError } from '../../core/LogUtils';
import type { DeviceCalendar } from '../../platform/services';
import { StorageManager } from '../../platform/storage/StorageManager';

/** A calendar's id, and how long the event lasts. */
export type CalendarChoice = { id: string; duration: number };

const isChoice = hasForm<CalendarChoice>({ id: isText, duration: isNumber });

/** What was chosen last, as far as the phone still has that calendar. */
export function chooseCalendar(calendars: readonly DeviceCalendar[], last?: CalendarChoice): CalendarChoice {
  const found = calendars.find(({ id }) => id === last?.id);
  const { id } = found ?? calendars.find(({ isPrimary }) => isPrimary) ?? calendars[0] ?? { id: '' };
  return { id, duration: last?.duration ?? GlobalConfig.defaultCalendarDuration };
}

export async function readLastChoice(): Promise<CalendarChoice | undefined> {
  try {
    const { defaultCalendarInfo } = await StorageManager.retrieveData(['defaultCalendarInfo']);
    const last: unknown = JSON.parse(defaultCalendarInfo ?? '{}');
    return isChoice(last) && last.id && last.duration ? last : undefined;
  } catch (error) {
    logError(error, 'Unable to read the calendar chosen last');
    return undefined;
  }
}

/** Only saves the user a tap the next time. */
export const keepChoice = (choice: CalendarChoice): Promise<void> =>
  StorageManager.storeData({ defaultCalendarInfo: JSON.stringify(choice) }).catch((error: unknown) =>
    logError(error, 'Unable to keep the chosen calendar'),
  );
