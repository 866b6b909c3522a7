import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import type { Alarm } from '../../model/records/alarm';
import { getExportedEvents, type ExportedEvent } from '../../model/rings/calendarExport';
import { session } from '../../model/session';
import { getNotesAsText } from '../../model/texts/notes';
import { getDateAsString, getTimeAsString } from '../../model/time/texts';
import { calendar } from '../../platform/records/calendar';
import type { DeviceCalendar } from '../../platform/services';
import { showAlert } from '../../ui/dialogs/alerts';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import { getCalendarPermission } from '../../ui/phone/askPermission';
import { openAppSettings } from '../../ui/phone/settings';

async function findCalendars(): Promise<DeviceCalendar[]> {
  try {
    return (await calendar.getCalendars()).filter(({ allowsModifications }) => allowsModifications);
  } catch (error) {
    logError(error, 'Error getting calendars');
    return [];
  }
}

function describeEvent({ notes = '' }: Alarm): string {
  const now = session.now();
  const source = I18n.t('eventExportedFromQuorel', {
    dateString: getDateAsString(now),
    timeString: getTimeAsString(now),
  });
  return notes ? `${getNotesAsText(notes)}\n\n${source}` : source;
}

function refuse({ repeatType, repeat }: Alarm): void {
  showAlert(I18n.t('error'), I18n.t('cannotMapRepeatTypeInTheDeviceCalendar'));
  void logEvent(UserAnalyticsEvents.REPEAT_TYPE_NOT_SUPPORTED_BY_CALENDAR, {
    [UserAnalyticsEventParameters.REPEAT_TYPE]: repeatType,
    [UserAnalyticsEventParameters.REPEAT_STRING]: repeat,
  });
}

function tellThatItIsForbidden(): void {
  const way = phone.os === 'ios' ? 'permissionDeniedToAccessCalendarIos' : 'permissionDeniedToAccessCalendarAndroid';
  showAlert(I18n.t('cantExportToCalendar'), I18n.t(way), [
    { text: I18n.t('openSettings'), onPress: () => void openAppSettings() },
    { text: I18n.t('close') },
  ]);
}

async function chooseCalendar(alarm: Alarm, events: ExportedEvent[], navigation: NavigationHandle): Promise<void> {
  if ((await getCalendarPermission()) !== 'granted') {
    tellThatItIsForbidden();
    return;
  }
  const calendars = await findCalendars();
  if (calendars.length === 0) {
    showAlert(undefined, I18n.t('noCalendarsFound'));
    return;
  }
  const { date, name: title } = alarm;
  push(navigation, 'CalendarsListScreen', { date, title, notes: describeEvent(alarm), events, calendars });
}

/** Copies the alarm into a calendar of the phone, at its creator's time. */
export async function exportToCalendar(alarm: Alarm, navigation: NavigationHandle): Promise<void> {
  void logEvent(UserAnalyticsEvents.CLICK_SAVE_TO_CALENDAR);
  const events = getExportedEvents(alarm);
  if (events.length === 0) {
    refuse(alarm);
    return;
  }
  try {
    await chooseCalendar(alarm, events, navigation);
  } catch (error) {
    logError(error, 'Error getting calendars');
    showAlert(undefined, I18n.t('unableToExportEventToCalendar'));
  }
}
