import { session } from '../model/session';
import { getOwnTimezone } from '../model/time/ownTimezone';
import { modules } from '../platform/phone';

/** The phone is asked: the script may go on in the time zone in which it was started, or have asked a second ago. */
export const readPhoneTimezone = async (): Promise<string> =>
  getOwnTimezone(await modules.DeviceState.getTimezone(), new Date(session.now()));
