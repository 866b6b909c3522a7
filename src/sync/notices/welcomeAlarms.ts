import { get } from 'firebase/database';
import { databaseRef } from '../../cloud/database';
import { GlobalConfig } from '../../core/GlobalConfig';
import { logError } from '../../core/LogUtils';
import { waitForTime } from '../../core/Utils';
import { getWelcomeAlarms, type WelcomeAlarm } from '../../model/alarm/welcomeAlarms';
import { userFieldPath } from '../../model/paths';
import { StorageManager } from '../../platform/storage/StorageManager';
import type { AsyncAction } from '../../state/store';
import { waitForAlarms } from '../../ui/dialogs/alarmCover';
import { showWelcomeAlarms } from '../../ui/navigation/openers';
import type { NavigationHandle } from '../../ui/navigation/stack';
import { getUserId } from '../line/currentUser';
import { markWelcomeAlarmsAsShown } from '../user/userRecord';

/** The start of the app waits no longer to hear whether the user is new. */
const PATIENCE = 5000;

async function isToBeWelcomed(uid: string): Promise<boolean> {
  try {
    const answer = await Promise.race([
      get(databaseRef(userFieldPath(uid, 'shownWelcomeAlarms'))),
      waitForTime(PATIENCE),
    ]);
    return answer?.val() === false;
  } catch (error) {
    logError(error, 'Unable to find out whether the user has seen the suggested alarms');
    return false; // the next start asks again
  }
}

/** Offers a new user some alarms to begin with. Settles once that has been dealt with. */
export const showWelcomeAlarmsIfNeeded =
  (navigation: NavigationHandle): AsyncAction<Promise<void>> =>
  async () => {
    const uid = getUserId();
    if (!(await isToBeWelcomed(uid))) {
      return;
    }
    await waitForAlarms();
    if (GlobalConfig.uid === uid) {
      await new Promise<void>((onClose) => showWelcomeAlarms(navigation, onClose));
    }
  };

/** Once they are there they count as offered, whatever the user chooses. */
export const loadWelcomeAlarms = (): AsyncAction<Promise<WelcomeAlarm[]>> => async (dispatch, getState) => {
  const { welcomeAlarms } = await StorageManager.retrieveData(['welcomeAlarms']);
  const { name, formattedMobileNumberWithCC } = getState().userInfo;
  const suggestions = getWelcomeAlarms(welcomeAlarms, name, formattedMobileNumberWithCC);
  dispatch(markWelcomeAlarmsAsShown());
  return suggestions;
};
