import { logEvent } from '../../cloud/FirebaseProxy';
import { addCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { hasForm, isText } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { formatMobileNumber } from '../../state/formatMobileNumber';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** As the user typed it: the codes and the number are digits only. */
export type NewContact = { name: string; countryCode: string; mobileNumber: string; cca2: string };

/** "added": the number has a user, who is a contact now. "invited": a text message went there. */
export type NewContactOutcome = { status: 'added' | 'invited' } | { status: 'failed'; reason: string };

const hasReason = hasForm({ error: isText });

/** The contact itself arrives like any other. */
export const addNewContact =
  (contact: NewContact): AsyncAction<Promise<NewContactOutcome>> =>
  async (_dispatch, getState) => {
    const { countryCode, mobileNumber } = contact;
    const task = addCloudTask('addContact', {
      ...contact,
      uid: getUserId(),
      formattedMobileNumber: formatMobileNumber(countryCode, mobileNumber),
      senderName: getState().userInfo.name,
    });
    void logEvent(UserAnalyticsEvents.NEW_CONTACT);
    try {
      const { result } = await task;
      return { status: result === true ? 'added' : 'invited' };
    } catch (error) {
      logError(error, 'Unable to add contact');
      const reason = hasReason(error) && error.error ? error.error : I18n.t('cantAddNewContact');
      return { status: 'failed', reason };
    }
  };
