import { logEvent } from '../../cloud/FirebaseProxy';
import { ACCEPT_ALARM, REJECT_ALARM, UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { findStoredAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { respondToAlarmNow } from '../../sync/answers/respondNow';
import { ContextMenu } from '../../ui/ContextMenu';
import { push, type NavigationHandle } from '../../ui/navigation/stack';
import { switchOwnAlarm } from '../../widgets/alarmRows/switchAlarm';
import {
  askToDeleteAlarm,
  chooseCategory,
  duplicateAlarm,
  findCategoryId,
  shareAlarm,
} from '../../widgets/rowMenu/alarmActions';
import { exportToCalendar } from '../../widgets/rowMenu/exportToCalendar';
import { getMenuEntries, type MenuEntry } from './menu';
import { describeForReport } from './report';
import type { ShownAlarm } from './useShownAlarm';

type Page = Pick<ShownAlarm, 'isOwn'> & { navigation: NavigationHandle; onClose: () => void };
/** With the alarm as it is stored. */
type Act = (alarm: Alarm, page: Page) => AsyncAction<unknown>;

const setCategory: Act = ({ id }, { navigation }) => chooseCategory(id, navigation);

const viewHistory: Act =
  ({ id: alarmId }, { isOwn, navigation }) =>
  () => {
    const route = isOwn ? 'AlarmPreviousOccurrencesScreen' : 'ParticipantAlarmPreviousOccurrencesScreen';
    push(navigation, route, { alarmId });
    void logEvent(UserAnalyticsEvents.VIEW_ALARM_HISTORY);
  };

const acts: Record<MenuEntry, Act> = {
  duplicateAlarm: (alarm, { navigation }) => duplicateAlarm(alarm, navigation),
  deleteAlarmQuickAction: ({ id }, { onClose }) => askToDeleteAlarm(id, onClose),
  disableAlarm: ({ id }, { navigation, onClose }) => switchOwnAlarm(id, false, navigation, onClose),
  setAlarmCategory: setCategory,
  changeAlarmCategory: setCategory,
  viewAlarmHistory: viewHistory,
  saveToCalendar:
    (alarm, { navigation }) =>
    () =>
      exportToCalendar(alarm, navigation),
  shareAlarm:
    (alarm, { navigation }) =>
    () =>
      shareAlarm(alarm, navigation),
  reportAProblem:
    (alarm, { navigation }) =>
    () =>
      push(navigation, 'ReportProblemScreen', {
        message: I18n.t('alarmFeedbackHeader'),
        extras: describeForReport(alarm),
      }),
  acceptAlarm: (alarm, { navigation }) => respondToAlarmNow(alarm, ACCEPT_ALARM, navigation),
  rejectAlarm: (alarm, { navigation }) => respondToAlarmNow(alarm, REJECT_ALARM, navigation),
};

/** The menu at the right of the header, for the alarm as it is at that moment. */
export const openMenu =
  (alarmId: string, page: Page): AsyncAction =>
  (dispatch, getState) => {
    const alarm = findStoredAlarm(getState(), alarmId);
    if (!alarm) {
      return;
    }
    const isCategorized = findCategoryId(getState(), alarmId) !== UNCATEGORIZED_ALARM_CATEGORY_ID;
    const entries = getMenuEntries({ alarm, isOwn: page.isOwn, isCategorized });
    ContextMenu.show(
      entries.map((entry) => ({ text: I18n.t(entry), onPress: () => dispatch(acts[entry](alarm, page)) })),
    );
  };
