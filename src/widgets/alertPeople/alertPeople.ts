import { AlarmTypes } from '../../core/constants/alarm';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { canCreateNewAlarm } from '../../sync/alarms/limit';
import { showAlert } from '../../ui/dialogs/alerts';
import { navigate, pop, push, type NavigationHandle } from '../../ui/navigation/stack';
import type { RouteParams } from '../../ui/routes/routeParams';

/** Whom a new alarm is for. */
export type AlarmStart = Pick<RouteParams['NewInstantAlarmScreen'], 'selectedContacts' | 'selectedGroup'>;

/** Opens an alarm that rings at once for these people. */
export const alertPeople =
  (people: AlarmStart, navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    if (dispatch(canCreateNewAlarm(navigation))) {
      const onClose = () => pop(navigation);
      push(navigation, 'NewInstantAlarmScreen', { alarmType: AlarmTypes.SIMULTANEOUS, ...people, onClose });
    }
  };

export const planAlarmWith =
  (people: AlarmStart, navigation: NavigationHandle): AsyncAction =>
  (dispatch) => {
    if (dispatch(canCreateNewAlarm(navigation))) {
      navigate(navigation, 'SelectAlarmTypeScreen', people);
    }
  };

/** For the sign at the top of a page, which is about to go: the first press on one of them tells where to look instead. */
export const alertPeopleFromHeader =
  (people: AlarmStart, navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const open = () => dispatch(alertPeople(people, navigation));
    const { shownInstantAlarmMovedNotice } = await StorageManager.retrieveData(['shownInstantAlarmMovedNotice']);
    if (shownInstantAlarmMovedNotice === 'true') {
      open();
      return;
    }
    showAlert(I18n.t('notice'), I18n.t('instantAlarmMovedToFabNotice'), [{ text: I18n.t('ok'), onPress: open }]);
    await StorageManager.storeData({ shownInstantAlarmMovedNotice: 'true' }).catch((error: unknown) =>
      logError(error, 'Unable to remember the notice about instant alarms'),
    );
  };
