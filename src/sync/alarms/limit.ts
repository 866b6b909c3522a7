import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { limits } from '../../core/limits';
import { inactiveAlarmsCountSelector } from '../../state/selectors/alarms/alarmCounts';
import type { AsyncAction } from '../../state/store';
import type { OverlayAlertButton } from '../../ui/dialogs/options';
import { pop, push, type NavigationHandle } from '../../ui/navigation/stack';
import { deletePastAlarmsOnline } from './inactive';

const deleteInactive: OverlayAlertButton = {
  text: I18n.t('deletePastAlarms'),
  onPress(dispatch, overlay) {
    pop(overlay);
    dispatch(deletePastAlarmsOnline());
  },
};
const close: OverlayAlertButton = { text: I18n.t('ok'), onPress: (_dispatch, overlay) => pop(overlay) };

/** Whether the user may make one more alarm. Whoever may not is told why, and what helps. */
export const canCreateNewAlarm =
  (navigation: NavigationHandle): AsyncAction<boolean> =>
  (_dispatch, getState) => {
    const limit = limits.maxAllowedAlarms;
    if (getState().alarms.alarms.length <= limit) {
      return true;
    }
    const count = inactiveAlarmsCountSelector(getState());
    push(navigation, 'AlertWithImageTextAndButtonsScreen', {
      title: I18n.t('alarmLimitReached'),
      imageSource: 'recycle',
      message: I18n.t('alarmOverAllowedLimit', { limit, count }),
      isPlainText: true,
      buttons: count > 0 ? [deleteInactive, close] : close,
      alignButtonsHorizontally: true,
    });
    void logEvent(UserAnalyticsEvents.ALARMS_LIMIT_HIT, {
      [UserAnalyticsEventParameters.ALARMS_LIMIT]: limit,
      [UserAnalyticsEventParameters.INACTIVE_ALARMS_COUNT]: count,
    });
    return false;
  };
