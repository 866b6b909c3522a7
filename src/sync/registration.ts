import { addHttpsCloudTask } from '../cloud/TaskManager';
import { ProgressStates } from '../core/constants/options';
import { I18n } from '../core/I18n';
import { logError } from '../core/LogUtils';
import { phone } from '../core/phone';
import type { AsyncAction } from '../state/store';
import { NavigationUtils } from '../ui/NavigationUtils';
import { openAccount } from './account';

/** Makes an account without a phone number. Fails, after telling the user, when the backend could not. */
export const continueWithoutRegistration = (): AsyncAction<Promise<void>> => async (dispatch) => {
  NavigationUtils.showProgress(ProgressStates.IN_PROGRESS, I18n.t('creatingUserProfile'));
  try {
    const { result } = await addHttpsCloudTask('createUserWithoutMobileNumber', { os: phone.os });
    await dispatch(openAccount({ uid: result.uid }));
  } catch (error) {
    logError(error, 'Unable to create user without mobile number');
    NavigationUtils.showProgress(ProgressStates.ERROR, I18n.t('unabeToCreateUserProfile'), true);
    throw error;
  }
  NavigationUtils.dismissProgress();
};
