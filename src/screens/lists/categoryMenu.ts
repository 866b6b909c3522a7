import { logEvent } from '../../cloud/FirebaseProxy';
import { ALARM_CATEGORY_SOURCES } from '../../core/constants/alarm';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { TextKey } from '../../i18n/en';
import type { AlarmCategory } from '../../model/records/category';
import type { RootState } from '../../state/rootReducer';
import {
  makeAlarmsInCategorySelector,
  makeAllDisabledAlarmsInCategorySelector,
  makeAllEnabledAlarmsInCategorySelector,
} from '../../state/selectors/alarms/categories';
import type { ListedAlarm } from '../../state/selectors/alarms/listedAlarm';
import type { AsyncAction } from '../../state/store';
import {
  deleteAlarmCategory,
  hideAlarmCategory,
  unhideAlarmCategory,
  updateAlarmCategory,
} from '../../sync/alarms/categories/alarmCategories';
import { deleteAlarmsInCategory } from '../../sync/alarms/changes';
import { ContextMenu } from '../../ui/ContextMenu';
import { showAlert } from '../../ui/dialogs/alerts';
import { openOnTop, type OwnNavigation } from '../../ui/navigation/stack';
import { disableAlarms, enableAlarms } from './switchAlarms';

type Shown = {
  category: AlarmCategory;
  /** Of all alarms in the category, others' among them. */
  count: number;
  enabled: ListedAlarm[];
  disabled: ListedAlarm[];
};

const selectAlarms = makeAlarmsInCategorySelector();
const selectEnabled = makeAllEnabledAlarmsInCategorySelector();
const selectDisabled = makeAllDisabledAlarmsInCategorySelector();

function look(state: RootState, id: string): Shown | undefined {
  const category = state.userInfo.alarmCategories[id];
  const of = { id };
  return (
    category && {
      category,
      count: selectAlarms(state, of).length,
      enabled: selectEnabled(state, of),
      disabled: selectDisabled(state, of),
    }
  );
}

/** What the user left alone may have changed elsewhere while the editor was open, and the category may be gone. */
const change =
  (before: AlarmCategory, { name, color }: Pick<AlarmCategory, 'name' | 'color'>): AsyncAction =>
  (dispatch, getState) => {
    const changes = { ...(name !== before.name && { name }), ...(color !== before.color && { color }) };
    if (getState().userInfo.alarmCategories[before.id] && Object.keys(changes).length > 0) {
      dispatch(updateAlarmCategory(before.id, changes));
    }
  };

type CategoryAction = {
  text: TextKey;
  /** Comes before the action, unless there is nothing to do: then the text says why. */
  ask?: (shown: Shown) => [title: string | undefined, message?: string] | string;
  act: (shown: Shown, navigation: OwnNavigation) => AsyncAction;
};

/** By the names under which they are counted. */
const actions = {
  editAlarmCategory: {
    text: 'editAlarmCategory',
    act:
      ({ category }, navigation) =>
      (dispatch) =>
        openOnTop(navigation, 'EditAlarmCategoryScreen', (onClose) => ({
          alarmCategory: category,
          isEdit: true,
          onSave: (edited) => dispatch(change(category, edited)),
          onClose,
        })),
  },
  editAlarmCategoryColor: {
    text: 'editAlarmCategoryColor',
    act:
      ({ category }, navigation) =>
      (dispatch) =>
        openOnTop(navigation, 'EditAlarmCategoryColorScreen', (onClose) => ({
          alarmCategory: category,
          onSave: ({ color }) => dispatch(change(category, { ...category, color })),
          onClose,
        })),
  },
  deleteAlarmCategory: {
    text: 'deleteAlarmCategory',
    ask: ({ count }) => [I18n.t('deleteCategoryAlertTitle'), I18n.t('deleteCategoryAlertMessage', { count })],
    act: ({ category }) => deleteAlarmCategory(category.id),
  },
  hideAlarmCategory: {
    text: 'hideCategory',
    ask: ({ count }) => [I18n.t('hideCategoryAlertTitle'), I18n.t('hideCategoryAlertMessage', { count })],
    act: ({ category }) => hideAlarmCategory(category.id),
  },
  unhideAlarmCategory: {
    text: 'unhideCategory',
    act: ({ category }) => unhideAlarmCategory(category.id),
  },
  enableAllAlarms: {
    text: 'enableAllAlarms',
    ask: ({ disabled }) =>
      disabled.length > 0 ? [I18n.t('enableAllAlarmsInCategory')] : I18n.t('allAlarmsAlreadyEnabled'),
    act: ({ disabled }, navigation) => enableAlarms(disabled, navigation),
  },
  disableAllAlarms: {
    text: 'disableAllAlarms',
    ask: ({ enabled }) =>
      enabled.length > 0 ? [I18n.t('disableAllAlarmsInCategory')] : I18n.t('allAlarmsAlreadyDisabled'),
    act: ({ enabled }) => disableAlarms(enabled),
  },
  deleteAllAlarmsInCategory: {
    text: 'deleteAllAlarms',
    ask: ({ count }) => [undefined, I18n.t('alarmCategoryDeleteAllAlarmsPrompt', { count })],
    act: ({ category }) => deleteAlarmsInCategory(category.id, category.alarmIds ?? []),
  },
} satisfies Record<string, CategoryAction>;

type ActionName = keyof typeof actions;

const ofAllAlarms: ActionName[] = ['enableAllAlarms', 'disableAllAlarms', 'deleteAllAlarmsInCategory'];

/** A category that everybody starts with can be hidden, but neither renamed nor deleted. */
function getActions({ category: { source, disabled }, count }: Shown): ActionName[] {
  const ofAlarms = count > 0 ? ofAllAlarms : [];
  if (source !== ALARM_CATEGORY_SOURCES.SYSTEM) {
    return ['editAlarmCategory', 'deleteAlarmCategory', ...ofAlarms];
  }
  return disabled ? ['unhideAlarmCategory'] : ['editAlarmCategoryColor', 'hideAlarmCategory', ...ofAlarms];
}

const choose =
  (name: ActionName, id: string, navigation: OwnNavigation): AsyncAction =>
  (dispatch, getState) => {
    const { ask, act }: CategoryAction = actions[name];
    const carryOut = () => {
      const shown = look(getState(), id);
      if (shown) {
        dispatch(act(shown, navigation));
        void logEvent(UserAnalyticsEvents.ALARM_CATEGORY_ACTION_CLICKED, {
          [UserAnalyticsEventParameters.ACTION_NAME]: name,
        });
      }
    };
    const shown = look(getState(), id);
    const question = shown && ask?.(shown);
    if (!question) {
      carryOut();
    } else if (typeof question === 'string') {
      showAlert(undefined, question);
    } else {
      const [title, message] = question;
      showAlert(title, message, [{ text: I18n.t('no') }, { text: I18n.t('yes'), onPress: carryOut }]);
    }
  };

/** What can be done with a category and all of its alarms. */
export const showCategoryMenu =
  (id: string, navigation: OwnNavigation): AsyncAction =>
  (dispatch, getState) => {
    const shown = look(getState(), id);
    if (shown) {
      const entries = getActions(shown).map((name) => ({
        text: I18n.t(actions[name].text),
        onPress: () => dispatch(choose(name, id, navigation)),
      }));
      ContextMenu.show(entries, shown.category.name);
    }
  };
