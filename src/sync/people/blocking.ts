import { updateDatabase } from '../../cloud/database';
import { logEvent } from '../../cloud/FirebaseProxy';
import { getReason } from '../../cloud/getReason';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ProgressStates } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { blockedContactPath } from '../../model/paths';
import type { AsyncAction } from '../../state/store';
import { NavigationUtils } from '../../ui/NavigationUtils';
import { getUserId } from '../line/currentUser';

const writeEntry = (contactId: string, isBlocked: true | null): Promise<void> =>
  updateDatabase({ [blockedContactPath(getUserId(), contactId)]: isBlocked });

const describeContact = (contactId: string) => ({ uid: getUserId(), contactId });

const ways = {
  block: {
    progress: 'blockingContact',
    failed: 'unableToBlockContact',
    event: UserAnalyticsEvents.BLOCK_USER,
    // The entry comes first: it silences the phone at once, whatever becomes of the rest.
    async run(contactId: string) {
      await writeEntry(contactId, true);
      await addHttpsCloudTask('blockExistingAlarms', describeContact(contactId));
    },
  },
  unblock: {
    progress: 'unblockingContact',
    failed: 'unableToUnblockContact',
    event: UserAnalyticsEvents.UNBLOCK_USER,
    // The entry goes last: as long as it stands, the user can try again.
    async run(contactId: string) {
      await addHttpsCloudTask('restoreBlockedAlarms', describeContact(contactId));
      await writeEntry(contactId, null);
    },
  },
} as const;

const run =
  (way: keyof typeof ways) =>
  (contactId: string, name: string): AsyncAction<Promise<void>> =>
  async () => {
    const { progress, failed, event, run: work } = ways[way];
    NavigationUtils.showProgress(ProgressStates.IN_PROGRESS, I18n.t(progress, { name }));
    void logEvent(event);
    try {
      await work(contactId);
      NavigationUtils.dismissProgress();
    } catch (error) {
      logError(error, `Unable to ${way} contact ${contactId}`);
      NavigationUtils.showProgress(ProgressStates.ERROR, I18n.t(failed, { error: getReason(error) }), true);
    }
  };

/** Nothing that this person plans reaches the user any more. */
export const blockContact = run('block');

/** The person's alarms ring again, too. */
export const unblockContact = run('unblock');
