import lt from 'semver/functions/lt';
import valid from 'semver/functions/valid';
import { logEvent } from '../../cloud/FirebaseProxy';
import { addHttpsCloudTask } from '../../cloud/TaskManager';
import { UserAnalyticsEventParameters, UserAnalyticsEvents } from '../../core/constants/analytics';
import { GlobalConfig } from '../../core/GlobalConfig';
import { isListOf, isText } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { logError } from '../../core/LogUtils';
import { phone } from '../../core/phone';
import { StorageManager } from '../../platform/storage/StorageManager';
import { setLatestRelease } from '../../state/actions/appState';
import { toggleCategorizedAlarmView } from '../../state/actions/userSettings';
import type { AsyncAction } from '../../state/store';
import { waitForAlarms } from '../../ui/dialogs/alarmCover';
import { navigate, pop, push, type NavigationHandle } from '../../ui/navigation/stack';

const areNews = isListOf(isText);

/** Settles once the user has read them. */
const showWhatsNew =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { release: currentRelease, uid } = GlobalConfig;
    const reply = await addHttpsCloudTask('getWhatsNewBetweenReleases', { currentRelease, os: phone.os, uid });
    if (reply.latestRelease) {
      dispatch(setLatestRelease(reply.latestRelease));
    }
    const whatsNewArr: unknown = JSON.parse(reply.whatsNewArrStr);
    if (areNews(whatsNewArr) && whatsNewArr.length > 0) {
      await waitForAlarms(); // after an update at night the first start may be for one
      await new Promise<void>((onClose) => push(navigation, 'WhatsNewScreen', { whatsNewArr, onClose }));
    }
  };

/** Older releases had no summary. */
const FIRST_WITH_SUMMARY = '7.1.0';

function offerSummary(navigation: NavigationHandle): void {
  push(navigation, 'AlertWithImageTextAndButtonsScreen', {
    title: I18n.t('summaryView'),
    titleStyle: { textAlign: 'center' },
    message: I18n.t('summaryViewDescription'),
    textStyle: { margin: 20 },
    imageSource: 'categories',
    buttonLabelStyle: { fontSize: 18 },
    buttons: [
      {
        text: I18n.t('yes'),
        onPress(dispatch, overlay) {
          dispatch(toggleCategorizedAlarmView());
          pop(overlay);
        },
      },
      { text: I18n.t('no'), onPress: (_dispatch, overlay) => pop(overlay) },
    ],
  });
}

const migrate =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const { release: before } = await StorageManager.retrieveData(['release']);
    const { release } = GlobalConfig;
    if (before !== release) {
      await StorageManager.storeData({ release });
    }
    if (before && valid(before) && lt(before, FIRST_WITH_SUMMARY) && !getState().userSettings.categorizedAlarmView) {
      await waitForAlarms();
      offerSummary(navigation);
    }
  };

/** What the user is told at the first start after an update, one thing after another. */
export const introduceRelease =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { uid } = GlobalConfig;
    try {
      await dispatch(showWhatsNew(navigation));
    } catch (error) {
      logError(error, "Unable to find out what's new between releases");
      return; // the next start tries again
    }
    if (GlobalConfig.uid === uid) {
      await dispatch(migrate(navigation));
    }
  };

/** The backend no longer works with this release: there is no way around an update, nor back to an alarm that rings. */
export async function demandUpdate(navigation: NavigationHandle): Promise<void> {
  await waitForAlarms();
  navigate(navigation, 'UpdateNowScreen');
  void logEvent(UserAnalyticsEvents.UNSUPPORTED_APP_VERSION_DETECTED, {
    [UserAnalyticsEventParameters.APP_RELEASE]: GlobalConfig.release,
  });
}

export async function checkMinimumRelease(navigation: NavigationHandle): Promise<void> {
  const { result } = await addHttpsCloudTask('isUserRunningMinimumVersion', { version: GlobalConfig.release });
  if (!result.userIsRunningMinimumVersion) {
    await demandUpdate(navigation);
  }
}
