import { logEvent } from '../../cloud/FirebaseProxy';
import { UNCATEGORIZED_ALARM_CATEGORY_ID } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { AlertDurations } from '../../core/constants/options';
import type { AlarmForm, EditedAlarm } from '../../model/editor/form';
import { makeAlarm } from '../../model/editor/makeAlarm';
import { getDurationTillNextRing } from '../../model/editor/nextRing';
import type { RootState } from '../../state/rootReducer';
import { findOwnAlarm } from '../../state/selectors/alarms/oneAlarm';
import type { AsyncAction } from '../../state/store';
import { addAlarmToAlarmCategory, removeAlarmFromAlarmCategory } from '../../sync/alarms/categories/alarmCategories';
import { addAlarm, editAlarm } from '../../sync/alarms/changes';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { findCategoryId } from '../../widgets/rowMenu/alarmActions';
import { followUpSave } from './afterSave';
import { mayBeSaved } from './mayBeSaved';
import { mayAlertGroup } from './people/mayAlertGroup';
import { showTipAfterSave } from './cards/showTip';

/** `onClose` leaves the editor, and comes before anything else that follows a save. */
type Editor = { navigation: NavigationHandle; onClose: () => void };

/** False where the form stays, with all that was typed. */
type Save = AsyncAction<Promise<boolean>>;

const moveToCategory =
  (alarmId: string, to: string): AsyncAction =>
  (dispatch, getState) => {
    const from = findCategoryId(getState(), alarmId);
    if (from === to) {
      return;
    }
    if (from !== UNCATEGORIZED_ALARM_CATEGORY_ID) {
      dispatch(removeAlarmFromAlarmCategory(from, alarmId));
    }
    if (to !== UNCATEGORIZED_ALARM_CATEGORY_ID) {
      dispatch(addAlarmToAlarmCategory(to, alarmId));
    }
  };

export const saveNewAlarm =
  (form: AlarmForm, { navigation, onClose }: Editor): Save =>
  async (dispatch, getState) => {
    const make = () => makeAlarm(form, getState().userInfo);
    if (!dispatch(mayAlertGroup(form)) || !(await mayBeSaved(form, make()))) {
      return false;
    }
    onClose();
    const alarm = make();
    const durationString = getDurationTillNextRing(alarm);
    dispatch(addAlarm(alarm));
    if (form.alarmCategoryId !== UNCATEGORIZED_ALARM_CATEGORY_ID) {
      dispatch(addAlarmToAlarmCategory(form.alarmCategoryId, alarm.id));
      void logEvent(UserAnalyticsEvents.SET_ALARM_CATEGORY_FROM_NEW_ALARM_SCREEN);
    }
    void dispatch(followUpSave({ alarm, durationString, iosDuration: AlertDurations.VERY_LONG }, navigation)).then(() =>
      logEvent(UserAnalyticsEvents.SAVE_NEW_ALARM),
    );
    void dispatch(showTipAfterSave(form, navigation));
    return true;
  };

/** The alarm as the store holds it now: others may have changed it while the form was open. */
function findEdited(state: RootState, shown: AlarmForm): EditedAlarm | undefined {
  const stored = findOwnAlarm(state, shown.id);
  return stored && { shown, stored };
}

export const saveEditedAlarm =
  (form: AlarmForm, shown: AlarmForm, { navigation, onClose }: Editor): Save =>
  async (dispatch, getState) => {
    const make = (edited: EditedAlarm) => makeAlarm(form, getState().userInfo, edited);
    const before = findEdited(getState(), shown);
    if (!before || !(await mayBeSaved(form, make(before), before.stored))) {
      return false;
    }
    const edited = findEdited(getState(), shown);
    if (!edited) {
      return false; // deleted while the question was open
    }
    onClose();
    const alarm = make(edited);
    const durationString = getDurationTillNextRing(alarm);
    dispatch(editAlarm(alarm));
    if (form.alarmCategoryId !== shown.alarmCategoryId) {
      dispatch(moveToCategory(alarm.id, form.alarmCategoryId));
      void logEvent(UserAnalyticsEvents.CHANGE_ALARM_CATEGORY_FROM_EDIT_ALARM_SCREEN);
    }
    void dispatch(followUpSave({ alarm, durationString, iosDuration: AlertDurations.LONG }, navigation));
    void dispatch(showTipAfterSave(form, navigation));
    return true;
  };
