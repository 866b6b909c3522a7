import { logEvent } from '../cloud/FirebaseProxy';
import { AlarmTypes, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../core/constants/alarm';
import {
  EventSources,
  UserAnalyticsEventParameters,
  UserAnalyticsEvents,
  type AnalyticsEvent,
} from '../core/constants/analytics';
import { isRecord } from '../core/guards';
import { I18n } from '../core/I18n';
import type { Alarm } from '../model/records/alarm';
import { findStoredAlarm } from '../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../state/store';
import { findMissingAlarm } from '../sync/answers/missingAlarm';
import { showTransientAlert } from '../ui/dialogs/toastList';
import { openOnTop, push, type OwnNavigation } from '../ui/navigation/stack';
import { getDetailsRoute } from '../ui/routes/detailsRoute';

const logWithSource = (event: AnalyticsEvent, source: string) =>
  void logEvent(event, { [UserAnalyticsEventParameters.SOURCE]: source });

/** It may be news to this phone, or gone by now, which the user then hears. */
const findAlarm =
  (alarmId: string): AsyncAction<Promise<Alarm | undefined>> =>
  async (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId) ?? (await dispatch(findMissingAlarm(alarmId)));
    if (!alarm) {
      showTransientAlert({ message: I18n.t('alarmDoesntExist') });
    }
    return alarm;
  };

export const openAlarm =
  (alarmId: string, stack: OwnNavigation, source?: string): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const alarm = await dispatch(findAlarm(alarmId));
    if (alarm) {
      push(stack, getDetailsRoute(alarm), { alarmId });
      if (source) {
        logWithSource(UserAnalyticsEvents.VIEW_ALARM_DETAILS, source);
      }
    }
  };

/** As it was when the app left the front. */
function isChatOnTop(alarmId: string, stack: OwnNavigation): boolean {
  const top = stack.getState().routes.at(-1);
  return top?.name === 'AlarmConversationScreen' && isRecord(top.params) && top.params.alarmId === alarmId;
}

export const openChat =
  (alarmId: string, stack: OwnNavigation): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const alarm = await dispatch(findAlarm(alarmId));
    if (alarm && !isChatOnTop(alarmId, stack)) {
      push(stack, 'AlarmConversationScreen', { alarmId, alarmName: alarm.name, status: true });
    }
  };

export function openNewPersonalAlarm(stack: OwnNavigation, source: string): void {
  openOnTop(stack, 'NewAlarmScreen', (onClose) => ({
    alarmType: AlarmTypes.CASCADING,
    alarmCategoryId: UNCATEGORIZED_ALARM_CATEGORY_ID,
    onClose,
  }));
  logWithSource(UserAnalyticsEvents.NEW_PERSONAL_ALARM, source);
}

export function openQuickReminder(stack: OwnNavigation): void {
  openOnTop(stack, 'QuickAlarmScreen', (onClose) => ({ alarmCategoryId: UNCATEGORIZED_ALARM_CATEGORY_ID, onClose }));
  logWithSource(UserAnalyticsEvents.NEW_QUICK_ALARM, EventSources.APP_ICON_QUICK_ACTION);
}
