import { I18n } from '../../../core/I18n';
import { logError } from '../../../core/LogUtils';
import { showWhile } from '../../../sync/line/withProgress';
import { ErrorCodes, getErrorCode } from '../code/failures';

/**
 * Registers the number that the phone offers, and goes on with what comes of it. False when the backend wants a code as
 * well; the user has been told of any other failure.
 */
export async function takeOfferedNumber<Registered>(
  register: () => Promise<Registered>,
  goOn: (registered: Registered) => void,
): Promise<boolean> {
  const next = await showWhile(I18n.t('creatingUserProfile'), async (tell) => {
    try {
      const registered = await register();
      return () => goOn(registered);
    } catch (error) {
      if (getErrorCode(error) === ErrorCodes.NUMBER_NOT_PROVEN) {
        return undefined;
      }
      logError(error, 'Unable to register pre-verified user');
      tell(I18n.t('unableToRegisterPreVerifiedUser'));
      return () => {};
    }
  });
  next?.();
  return next !== undefined;
}
