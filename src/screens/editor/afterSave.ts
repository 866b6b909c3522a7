import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { requestMissingPermissions } from '../../device/PermissionManager';
import type { Alarm } from '../../model/records/alarm';
import { getActivePeople } from '../../model/alarm/participants';
import type { AsyncAction } from '../../state/store';
import { isOnline } from '../../sync/line/isOnline';
import { showSetupInstructionsIfNeeded } from '../../sync/notices/setupInstructions';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { showRateThisApp } from '../../ui/phone/appStore';

type Saved = {
  alarm: Alarm;
  /** Until the alarm rings, in words. */
  durationString: string | undefined;
  /** How many seconds iPhones say so. */
  iosDuration: number;
};

const adviseAndTell =
  ({ alarm, durationString, iosDuration }: Saved, navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    if (!(await showSetupInstructionsIfNeeded(navigation))) {
      void showRateThisApp(getState().userInfo.rateTheAppInfo);
    }
    if (durationString) {
      const isIos = phone.os === 'ios';
      const message = I18n.t(isIos ? 'alarmDurationIos' : 'alarmDurationAndroid', { durationString });
      const duration = isIos ? iosDuration : AlertDurations.SHORT;
      const isUntold = getActivePeople(alarm).length > 0 && !isOnline(getState());
      showTransientAlert(
        isUntold
          ? { message: `${message}\n${I18n.t('othersNotToldYet')}`, duration: Math.max(duration, AlertDurations.LONG) }
          : { message, duration },
      );
    }
  };

/** Sees to it that the alarm can ring, and says when. Ends once the user has left the page of permissions. */
export const followUpSave =
  (saved: Saved, navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    await dispatch(requestMissingPermissions(navigation));
    void dispatch(adviseAndTell(saved, navigation));
  };
