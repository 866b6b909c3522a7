/** What the user changes about a contact or an invitation. The backend does it, and the lists follow. */
import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { Errors } from '../../core/constants/account';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { hasForm, isOneOf } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { deleteInvitedContact } from '../../state/actions/contacts';
import type { AsyncAction, Dispatch } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { withProgress } from '../line/withProgress';

type Page = 'ContactDetailsScreen' | 'InvitedContactDetailsScreen';

const renaming = {
  doing: 'editingContact',
  context: 'Unable to edit contact name',
  event: UserAnalyticsEvents.EDIT_CONTACT_NAME,
} as const;

const removal = {
  doing: 'deletingContact',
  context: 'Unable to delete contact',
  event: UserAnalyticsEvents.DELETE_CONTACT,
} as const;

function change(
  { doing, context, event }: typeof renaming | typeof removal,
  page: Page,
  send: () => Promise<unknown>,
): Promise<boolean> {
  return withProgress({ doing: I18n.t(doing), failed: (error) => error, context }, () => {
    const request = send();
    void logEvent(event, { [UserAnalyticsEventParameters.ENTRY_POINT]: page });
    return request;
  });
}

export const renameContact =
  (contactId: string, name: string): AsyncAction<Promise<boolean>> =>
  () =>
    change(renaming, 'ContactDetailsScreen', () =>
      addHttpsCloudTask('editQuorelContactName', { uid: getUserId(), contactId, name }),
    );

export const removeContact =
  (contactId: string): AsyncAction<Promise<boolean>> =>
  () =>
    change(removal, 'ContactDetailsScreen', () =>
      addHttpsCloudTask('deleteQuorelContact', { uid: getUserId(), contactId }),
    );

const isGone = hasForm({ error: isOneOf([Errors.INVITED_CONTACT_DOES_NOT_EXIST]) });

/** An invitation that the backend has no more, as after that person signed up, leaves this phone, too. */
const changeInvitation =
  (what: typeof renaming | typeof removal, contactId: string, send: () => Promise<unknown>) =>
  (dispatch: Dispatch): Promise<boolean> =>
    change(what, 'InvitedContactDetailsScreen', () =>
      send().catch((error: unknown) => {
        if (!isGone(error)) {
          throw error;
        }
        dispatch(deleteInvitedContact(contactId));
      }),
    );

export const renameInvitation = (contactId: string, name: string): AsyncAction<Promise<boolean>> =>
  changeInvitation(renaming, contactId, () =>
    addHttpsCloudTask('editInvitedContactName', { uid: getUserId(), contactId, name }),
  );

export const removeInvitation = (contactId: string): AsyncAction<Promise<boolean>> =>
  changeInvitation(removal, contactId, () =>
    addHttpsCloudTask('deleteInvitedContact', { uid: getUserId(), contactId }),
  );
