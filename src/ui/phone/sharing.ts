import { logEvent } from '../../cloud/FirebaseProxy';
import { getColorTheme } from '../../core/colorThemes';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { APP_NAME, DOWNLOAD_LINK } from '../../core/constants/options';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { modules } from '../../platform/phone';
import { share } from '../../platform/share';
import { openAddress } from '../navigation/links';

async function openShareSheet(message: string): Promise<void> {
  try {
    await share.share({ title: APP_NAME, message, tint: getColorTheme().primary });
  } catch (error) {
    logError(error, 'Unable to open the share sheet');
  }
}

/** Ends when the sheet has closed, whatever the user did with it. */
export async function showShareSheet(message: string): Promise<void> {
  await openShareSheet(message);
  void logEvent(UserAnalyticsEvents.SHARE_WITH_FRIENDS);
}

const inviteByName = (contactName: string): string =>
  I18n.t('inviteContactMessage', { contactName, downloadLink: DOWNLOAD_LINK });

/** A text message that the user only has to send. */
export function inviteByTextMessage(contactName: string, number: string): void {
  const text = inviteByName(contactName);
  if (phone.os === 'ios') {
    void openAddress(`sms:${number}&body=${encodeURIComponent(text)}`);
  } else {
    modules.DeviceState.sendSms(number, text);
  }
  void logEvent(UserAnalyticsEvents.TAP_INVITE);
}

export function showContactInviteShareSheet(contactName: string): void {
  void openShareSheet(inviteByName(contactName));
  void logEvent(UserAnalyticsEvents.RESEND_QUOREL_INVITE);
}
