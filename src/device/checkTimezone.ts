import { logEvent } from '../cloud/FirebaseProxy';
import { MSEC_IN_MINUTE } from '../core/constants/alarm';
import { UserAnalyticsEvents } from '../core/constants/analytics';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { session } from '../model/session';
import { getOffset } from '../model/time/zones';
import { showNews } from '../ui/dialogs/alerts';
import { restartApp } from '../ui/navigation/links';
import { readPhoneTimezone } from './phoneTimezone';

/** The script may go on in the time zone in which it was started. Only a new start helps. */
export async function checkTimezone(): Promise<void> {
  try {
    const timezone = await readPhoneTimezone();
    const now = session.now();
    if (getOffset(now, timezone) === -new Date(now).getTimezoneOffset() * MSEC_IN_MINUTE) {
      return;
    }
    void logEvent(UserAnalyticsEvents.DETECTED_TIMEZONE_MISMATCH);
    showNews({
      title: I18n.t('deviceRestartRequired'),
      message: I18n.t('timezoneMismatchDetected'),
      buttons: [{ text: I18n.t('later') }, { text: I18n.t('restartApp'), onPress: () => void restartApp() }],
    });
  } catch (error) {
    logError(error, 'Unable to check timezone mismatch');
  }
}
