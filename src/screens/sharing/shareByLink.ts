import { I18n } from '../../core/I18n';
import type { Alarm } from '../../model/records/alarm';
import { getOccurrenceAfter } from '../../model/rings/occurrences';
import { session } from '../../model/session';
import type { AsyncAction } from '../../state/store';
import { getSharingLink } from '../../sync/alarms/links/sharingLink';
import { showTransientAlert } from '../../ui/dialogs/toastList';
import { showShareSheet } from '../../ui/phone/sharing';

/** Whether the user is done with it: without a link for now, they may want to try again. */
export const shareByLink =
  (alarm: Alarm, relativeTimezone: boolean): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    if (getOccurrenceAfter(alarm, session.now()) === undefined) {
      showTransientAlert({ message: I18n.t('alarmDoesntHaveNextDate') });
      return true;
    }
    const url = await dispatch(getSharingLink(alarm, relativeTimezone));
    if (url === undefined) {
      return false;
    }
    await showShareSheet(url);
    return true;
  };
