import { MSEC_IN_DAY } from '../../core/constants/alarm.ts';
import { session } from '../session.ts';

/** What this phone's clock shows at a time of the backend. So a stamp is compared with the phone's own rings. */
export const toPhoneTime = (sharedTime: number): number => sharedTime - session.clockDifference();

export const toSharedTime = (phoneTime: number): number => phoneTime + session.clockDifference();

/** What lies before it has passed for everybody, here and on phones whose clock is right. */
export const getPassedTime = (): number => Math.min(session.now(), session.sharedNow());

/**
 * Whether a ring was still to come at a time of the backend, here or on phones whose clock is right. One that is far behind
 * would have days ring anew that are over for everybody.
 */
export const wasAhead = (ring: number, sharedTime: number): boolean =>
  ring > Math.min(sharedTime, Math.max(toPhoneTime(sharedTime), sharedTime - MSEC_IN_DAY));
