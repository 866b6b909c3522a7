import { logEvent } from '../../cloud/FirebaseProxy';
import { updateDatabase } from '../../cloud/database';
import { UserAnalyticsEvents } from '../../core/constants/analytics';
import { ANDROID_APP_LINK, IOS_APP_LINK } from '../../core/constants/options';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import type { RateTheAppInfo } from '../../model/records/user';
import { userInfoFieldPath } from '../../model/paths';
import { session } from '../../model/session';
import { requestReview } from '../../platform/storeReview';
import { openAddress } from '../navigation/links';

/** Opens the app's page on the phone's app store. */
export function updateApp(): Promise<void> {
  return openAddress(phone.os === 'ios' ? IOS_APP_LINK : ANDROID_APP_LINK);
}

async function saveRating(rating: Partial<RateTheAppInfo>): Promise<void> {
  const { uid } = GlobalConfig;
  if (!uid) {
    return;
  }
  try {
    await updateDatabase({ [userInfoFieldPath(uid, 'rateTheApp')]: rating });
  } catch (error) {
    logError(error, 'Unable to save when the app asked for a rating');
  }
}

/** Asks for a rating now and then. The first call only starts the clock. */
export async function showRateThisApp(rating?: Partial<RateTheAppInfo>): Promise<void> {
  const now = session.sharedNow();
  if (!rating?.lastAsked) {
    await saveRating({ lastAsked: now });
    return;
  }
  if (now - rating.lastAsked <= GlobalConfig.minIntervalBetweenConsecutiveRateTheAppRequests) {
    return;
  }
  try {
    await requestReview();
  } catch (error) {
    logError(error, 'Unable to ask for a rating');
  }
  void logEvent(UserAnalyticsEvents.SHOW_RATE_THE_APP);
  await saveRating({ ...rating, lastAsked: now });
}

export async function showRateThisAppOnStore(): Promise<void> {
  await updateApp();
  await saveRating({ lastAsked: session.sharedNow(), done: true });
}
