import { logEvent } from '../../cloud/FirebaseProxy';
import { AlarmCreationModes } from '../../core/constants/alarm';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { session } from '../../model/session';
import type { RootState } from '../../state/rootReducer';
import { alarmCategoriesSelector } from '../../state/selectors/alarms/categories';
import { getAlarmCategoryForAlarm } from '../../state/selectors/alarms/categoryMembership';
import type { AsyncAction } from '../../state/store';
import { whenOnline } from '../../sync/account/NetworkUtils';
import { addAlarmToAlarmCategory, removeAlarmFromAlarmCategory } from '../../sync/alarms/categories/alarmCategories';
import { deleteAlarm } from '../../sync/alarms/changes';
import { snoozeCreatorAlarm, snoozeParticipantAlarm } from '../../sync/alarms/snoozes/snooze';
import { restoreAlarm } from '../../sync/alarms/status';
import { showAlert } from '../../ui/dialogs/alerts';
import { popToRoot, push, type NavigationHandle } from '../../ui/navigation/stack';
import { UIUtils } from '../../ui/UIUtils';

// What can be done with an alarm from its row and from its details.

/** Asks for how long. `occurrence`: the creator's time of the ring that is snoozed, where it is not the last one. */
export const snoozeAlarm =
  (alarm: Alarm, navigation: NavigationHandle, onSnoozed?: () => void, occurrence?: number): AsyncAction =>
  (dispatch) => {
    const keep = alarm.creator === session.userId() ? snoozeCreatorAlarm : snoozeParticipantAlarm;
    const onSnoozeSelected = (alarmId: string, duration: number) => {
      dispatch(keep(alarmId, duration, occurrence));
      onSnoozed?.();
    };
    UIUtils.showChooseSnoozeMenu(alarm.id, (alarmId, duration) =>
      duration
        ? onSnoozeSelected(alarmId, duration)
        : push(navigation, 'SpecifySnoozeDurationScreen', { alarmId, onSnoozeSelected }),
    );
  };

/** What the followers of a shared alarm have to do with a change of it. */
function getQuestionBeforeEdit({ link, parentLink }: Alarm): string | undefined {
  const count = Object.keys(link?.subscribers ?? {}).length;
  if (count > 0) {
    return I18n.t('editingPublishedAlarm', { count });
  }
  return parentLink ? I18n.t('editingSubscribedAlarm', { creatorName: parentLink.creatorName }) : undefined;
}

/** `onClose` leads back once the alarm is saved. */
export function openEditor(alarm: Alarm, navigation: NavigationHandle, onClose = () => popToRoot(navigation)): void {
  const open = () => push(navigation, 'EditAlarmScreen', { alarmId: alarm.id, onClose });
  const question = getQuestionBeforeEdit(alarm);
  if (question) {
    showAlert(I18n.t('sharedAlarm'), question, [
      { text: I18n.t('cancel') },
      { text: I18n.t('continue'), onPress: open },
    ]);
  } else {
    open();
  }
}

export const findCategoryId = (state: RootState, alarmId: string) =>
  getAlarmCategoryForAlarm(alarmCategoriesSelector(state), alarmId).id;

export const duplicateAlarm =
  (baseAlarm: Alarm, navigation: NavigationHandle): AsyncAction =>
  (_dispatch, getState) => {
    const alarmCategoryId = findCategoryId(getState(), baseAlarm.id);
    push(navigation, 'DuplicateAlarmScreen', { baseAlarm, alarmCategoryId, onClose: () => popToRoot(navigation) });
    void logEvent(UserAnalyticsEvents.DUPLICATE_ALARM);
  };

export const askToDeleteAlarm =
  (alarmId: string, beforeDeletion?: () => void): AsyncAction =>
  (dispatch) => {
    const onPress = () => {
      beforeDeletion?.();
      dispatch(deleteAlarm(alarmId));
    };
    showAlert(I18n.t('deleteAlarm'), undefined, [{ text: I18n.t('no') }, { text: I18n.t('yes'), onPress }]);
  };

/** One that rang at once has nothing to come back for. */
export const askToRestoreAlarm =
  ({ id, creationMode }: Alarm, beforeRestoring?: () => void): AsyncAction =>
  (dispatch) => {
    if (creationMode === AlarmCreationModes.INSTANT_ALARM) {
      showAlert(undefined, I18n.t('cantRestoreInstantAlarmMessage'));
      return;
    }
    const restore = () => {
      beforeRestoring?.();
      dispatch(restoreAlarm(id));
    };
    showAlert(I18n.t('restoreAlarmConfirmation'), undefined, [
      { text: I18n.t('no') },
      { text: I18n.t('yes'), onPress: () => void dispatch(whenOnline('cantRestoreAlarm', restore)) },
    ]);
  };

export const chooseCategory =
  (alarmId: string, navigation: NavigationHandle): AsyncAction =>
  (dispatch, getState) =>
    push(navigation, 'AlarmCategoriesListScreen', {
      selectedAlarmCategoryId: findCategoryId(getState(), alarmId),
      onSelectAlarmCategory: (categoryId) => dispatch(addAlarmToAlarmCategory(categoryId, alarmId)),
      onUnselectAlarmCategory: (categoryId) => dispatch(removeAlarmFromAlarmCategory(categoryId, alarmId)),
    });

export const shareAlarm = (alarm: Alarm, navigation: NavigationHandle): void =>
  push(navigation, 'ShareAlarmScreen', { alarm });
