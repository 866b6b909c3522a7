import { logEvent } from '../../cloud/FirebaseProxy';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { isNameIn } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { getCurrentAlarm } from '../../state/selectors/currentAlarm';
import type { ListedAlarm } from '../../state/selectors/listedAlarm';
import { momentSelector } from '../../state/selectors/moment';
import type { AsyncAction } from '../../state/store';
import { ContextMenu } from '../../ui/ContextMenu';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { choosePreReminder } from '../duration/choosePreReminder';
import {
  askToDeleteAlarm,
  chooseCategory,
  duplicateAlarm,
  editAlarm,
  findCategoryId,
  shareAlarm,
  snoozeAlarm,
} from './alarmActions';
import { answerShownAlarm } from './answers';
import { exportToCalendar } from './exportToCalendar';
import { getMenuEntries, type AnswerEntry, type MenuEntryId } from './menuEntries';

type Open = (alarm: ListedAlarm, navigation: NavigationHandle) => AsyncAction;

const remindBefore: Open = (alarm, navigation) => (dispatch, getState) => {
  const { nextRing } = getCurrentAlarm(alarm, momentSelector(getState()));
  if (nextRing) {
    dispatch(choosePreReminder(alarm, nextRing.date, navigation));
  }
};

const actions: Record<Exclude<MenuEntryId, AnswerEntry>, Open> = {
  snoozeAlarm,
  editAlarm: (alarm, navigation) => () => editAlarm(alarm, navigation),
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

/** What can be done with an alarm straight from its row. An answer goes to the occurrence that the row shows. */
export const openRowMenu =
  (alarm: ListedAlarm, occurrence: number | undefined, navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) => {
    const shown = { alarm, occurrence };
    const entries = getMenuEntries(shown, getState());
    if (entries.length === 0) {
      return;
    }
    const categoryId = findCategoryId(getState(), alarm.id);
    const items = entries.map((entry) => ({
      text: getText(entry, categoryId),
      onPress: () => dispatch(isAction(entry) ? actions[entry](alarm, navigation) : answerShownAlarm(entry, shown)),
    }));
    ContextMenu.show(items, alarm.name);
    void logEvent(UserAnalyticsEvents.VIEW_ALARM_QUICK_ACTIONS);
  };
