import { logEvent } from '../../cloud/FirebaseProxy';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { APP_NAME, DOWNLOAD_LINK } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { share } from '../../platform/share';

async function openShareSheet(message: string): Promise<void> {
  try {
    await share.share({ title: APP_NAME, message });
  } catch (error) {
    logError(error, 'Unable to open the share sheet');
  }
}

/** Ends when the sheet has closed, whatever the user did with it. */
export async function showShareSheet(message: string): Promise<void> {
  await openShareSheet(message);
  void logEvent(UserAnalyticsEvents.SHARE_WITH_FRIENDS);
}

export function showContactInviteShareSheet(contactName: string): void {
  void openShareSheet(I18n.t('inviteContactMessage', { contactName, downloadLink: DOWNLOAD_LINK }));
  void logEvent(UserAnalyticsEvents.RESEND_QUOREL_INVITE);
}
