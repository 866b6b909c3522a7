import { addHttpsCloudTask } from '../../cloud/TaskManager';
import type { TICKET_TYPES } from '../../core/constants/account';
import { GlobalConfig } from '../../core/GlobalConfig';
import { inLanguage } from '../../core/I18n';
import { phone } from '../../core/phone';
import { omit } from '../../model/records/omit';
import type { ValueOf } from '../../model/records/valueOf';
import { getDateTimeAsString } from '../../model/time/texts';
import { device } from '../../platform/device';
import type { RootState } from '../../state/rootReducer';
import type { AsyncAction } from '../../state/store';
import { getUserId } from '../line/currentUser';

/** How the app stands at this moment, for whoever reads the ticket. */
function describeApp({ appState, userSettings, userInfo }: RootState): string {
  const { authenticatedWithFirebase: isAuthenticated } = appState;
  return JSON.stringify({
    ...omit(appState, ['latestRelease', 'authenticatedWithFirebase']),
    ...userSettings,
    isAuthenticated,
    userSince: inLanguage('en', () => getDateTimeAsString(userInfo.joinDate)),
    alarmsCount: userInfo.alarmsCount.ownAlarms,
    isUserRegistered: Boolean(userInfo.mobileNumber),
  });
}

/**
 * Writes to the makers of the app. Rejects with the backend's reply if it refuses the ticket, and with the client's
 * error if it could not be asked. `extras`: JSON of the caller's own.
 */
export const createSupportTicket =
  (type: ValueOf<typeof TICKET_TYPES>, emailId: string, text: string, extras = ''): AsyncAction<Promise<void>> =>
  async (_dispatch, getState) => {
    const state = getState();
    await addHttpsCloudTask('sendFeedbackEmail', {
      uid: getUserId(),
      username: GlobalConfig.username ?? '',
      deviceUid: GlobalConfig.deviceUid,
      os: phone.os,
      osVersion: String(device.getSystemVersion()),
      device: `${state.userInfo.deviceManufacturer}-${device.getModel()}`,
      feedback: text,
      release: GlobalConfig.release,
      emailId,
      type,
      appState: describeApp(state),
      extras,
    });
  };
