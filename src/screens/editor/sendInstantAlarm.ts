import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import type { AlarmForm } from '../../model/editor/form';
import { dateNow } from '../../model/editor/instantAlarm';
import { makeAlarm } from '../../model/editor/makeAlarm';
import type { AsyncAction } from '../../state/store';
import { addAlarm } from '../../sync/alarms/changes';
import { showAlert } from '../../ui/dialogs/alerts';
import { listParticipants } from './people/listParticipants';
import { mayAlertGroup } from './people/mayAlertGroup';

/** False where nobody would be alerted: the form stays. */
export const sendInstantAlarm =
  (form: AlarmForm): AsyncAction<boolean> =>
  (dispatch, getState) => {
    void logEvent(UserAnalyticsEvents.SAVE_INSTANT_ALARM, {
      [UserAnalyticsEventParameters.PARTICIPANT_TYPE]: form.backupGroup ? 'group' : 'contact',
    });
    if (listParticipants(form).length === 0) {
      showAlert(I18n.t('cantSaveAlarm'), I18n.t('selectAtLeastOneParticipantForGroupAlarm'));
      return false;
    }
    if (!dispatch(mayAlertGroup(form))) {
      return false;
    }
    dispatch(addAlarm(makeAlarm(dateNow(form), getState().userInfo)));
    return true;
  };
