import { logEvent } from '../../cloud/FirebaseProxy';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { isNameIn } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { getCurrentAlarm } from '../../state/selectors/alarms/currentAlarm';
import type { ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import { momentSelector } from '../../state/selectors/alarms/moment';
import type { AsyncAction } from '../../state/store';
import { ContextMenu } from '../../ui/ContextMenu';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { choosePreReminder } from '../duration/choosePreReminder';
import {
  askToDeleteAlarm,
  chooseCategory,
  duplicateAlarm,
  findCategoryId,
  openEditor,
  shareAlarm,
  snoozeAlarm,
} from './alarmActions';
import { answerShownAlarm } from './answers';
import { exportToCalendar } from './exportToCalendar';
import { getMenuEntries, type AnswerEntry, type MenuEntryId, type ShownAlarm } from './menuEntries';

type Open = (alarm: ListedAlarm, navigation: NavigationHandle) => AsyncAction;

const remindBefore: Open = (alarm, navigation) => (dispatch, getState) => {
  const { nextRing } = getCurrentAlarm(alarm, momentSelector(getState()));
  if (nextRing) {
    dispatch(choosePreReminder(alarm, nextRing.date, navigation));
  }
};

const actions: Record<Exclude<MenuEntryId, AnswerEntry>, Open> = {
  snoozeAlarm,
  editAlarm: (alarm, navigation) => () => openEditor(alarm, navigation),
  duplicateAlarm,
  deleteAlarm: ({ id }) => askToDeleteAlarm(id),
  addPreReminder: remindBefore,
  setAlarmCategory: ({ id }, navigation) => chooseCategory(id, navigation),
  saveToCalendar: (alarm, navigation) => () => void exportToCalendar(alarm, navigation),
  shareAlarm: (alarm, navigation) => () => shareAlarm(alarm, navigation),
};
const isAction = isNameIn(actions);

function getText(entry: MenuEntryId, categoryId: string): string {
  switch (entry) {
    case 'deleteAlarm':
      return I18n.t('deleteAlarmQuickAction');
    case 'setAlarmCategory':
      return I18n.t(categoryId === UNCATEGORIZED_ALARM_CATEGORY_ID ? 'setAlarmCategory' : 'changeAlarmCategory');
    default:
      return I18n.t(entry);
  }
}

/** An answer goes to the occurrence that the row shows. */
export const actOnAlarm =
  (entry: MenuEntryId, shown: ShownAlarm, navigation: NavigationHandle): AsyncAction =>
  (dispatch) =>
    void dispatch(isAction(entry) ? actions[entry](shown.alarm, navigation) : answerShownAlarm(entry, shown));

/** All that can be done with an alarm straight from its row. */
export const showRowActions =
  (shown: ShownAlarm, navigation: NavigationHandle, title?: string): AsyncAction =>
  (dispatch, getState) => {
    const categoryId = findCategoryId(getState(), shown.alarm.id);
    const items = getMenuEntries(shown, getState()).map((entry) => ({
      text: getText(entry, categoryId),
      onPress: () => dispatch(actOnAlarm(entry, shown, navigation)),
    }));
    ContextMenu.show(items, title);
  };

export const openRowMenu =
  (alarm: ListedAlarm, occurrence: number | undefined, navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) => {
    const shown = { alarm, occurrence };
    if (getMenuEntries(shown, getState()).length > 0) {
      dispatch(showRowActions(shown, navigation, alarm.name));
      void logEvent(UserAnalyticsEvents.VIEW_ALARM_QUICK_ACTIONS);
    }
  };
