import { AlertDurations } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { muteAlarms, unmuteAlarms } from '../../device/rings/AlarmManager';
import { setMuteAlarms } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { showTransientAlert } from '../../ui/dialogs/toastList';

/** Muted alarms pass in silence until the user wants to hear them again. */
export const muteAllAlarms =
  (isMuted: boolean): AsyncAction =>
  (dispatch) => {
    if (isMuted) {
      muteAlarms();
    } else {
      unmuteAlarms();
    }
    dispatch(setMuteAlarms(isMuted));
    showTransientAlert({
      message: I18n.t(isMuted ? 'alarmsHaveBeenMuted' : 'alarmsHaveBeenUnmuted'),
      duration: AlertDurations.LONG,
    });
  };
