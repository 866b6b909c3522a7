import { updateDatabase } from '../../cloud/database';
import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { blockedContactPath } from '../../model/paths';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';
import { withProgress } from '../line/withProgress';

const writeEntry = (contactId: string, isBlocked: true | null): Promise<void> =>
  updateDatabase({ [blockedContactPath(getUserId(), contactId)]: isBlocked });

const describeContact = (contactId: string) => ({ uid: getUserId(), contactId });

/** Nothing that this person plans reaches the user any more. */
export const blockContact =
  (contactId: string, name: string): AsyncAction<Promise<boolean>> =>
  () => {
    void logEvent(UserAnalyticsEvents.BLOCK_USER);
    const texts = {
      doing: I18n.t('blockingContact', { name }),
      failed: (error: string) => I18n.t('unableToBlockContact', { error }),
      context: `Unable to block contact ${contactId}`,
    };
    return withProgress(texts, async () => {
      // The entry comes first: it silences the phone at once, whatever becomes of the rest.
      await writeEntry(contactId, true);
      await addHttpsCloudTask('blockExistingAlarms', describeContact(contactId));
    });
  };

/** The person's alarms ring again, too. */
export const unblockContact =
  (contactId: string, name: string): AsyncAction<Promise<boolean>> =>
  () => {
    void logEvent(UserAnalyticsEvents.UNBLOCK_USER);
    const texts = {
      doing: I18n.t('unblockingContact', { name }),
      failed: (error: string) => I18n.t('unableToUnblockContact', { error }),
      context: `Unable to unblock contact ${contactId}`,
    };
    const restore = () => addHttpsCloudTask('restoreBlockedAlarms', describeContact(contactId));
    return withProgress(texts, async () => {
      // The entry goes last: as long as it stands, the user can try again.
      await restore();
      await writeEntry(contactId, null);
      // What the person changed in between was still held back.
      await restore().catch((error: unknown) => logError(error, texts.context));
    });
  };
