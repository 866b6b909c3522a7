/**
 * What the phone remembers while the backend gives its user a phone number. With the number comes a new id for this
 * phone, and maybe another account: both may count already although the answer was lost.
 */
import { hasForm, isText } from '../../core/guards';
import { logError } from '../../core/LogUtils';
import { newUuid } from '../../core/ciphers/uuid';
import { StorageManager } from '../../platform/storage/StorageManager';

export type PhoneNumber = { countryCode: string; mobileNumber: string; cca2: string };
export type NumberRequest = PhoneNumber & { phoneId: string };

const isRequest = hasForm({ countryCode: isText, mobileNumber: isText, cca2: isText, phoneId: isText });

/** The one whose answer has not come. */
export async function readNumberRequest(): Promise<NumberRequest | undefined> {
  const { numberRequest } = await StorageManager.retrieveData(['numberRequest']);
  try {
    const request: unknown = numberRequest && JSON.parse(numberRequest);
    return isRequest(request) ? request : undefined;
  } catch (error) {
    logError(error, 'Unable to read which number was asked for');
    return undefined;
  }
}

/** `phoneId`: of an earlier request that may still be carried out. */
export async function keepNumberRequest(
  { countryCode, mobileNumber, cca2 }: PhoneNumber,
  phoneId = newUuid(),
): Promise<NumberRequest> {
  const request = { countryCode, mobileNumber, cca2, phoneId };
  await StorageManager.storeData({ numberRequest: JSON.stringify(request) });
  return request;
}

export const forgetNumberRequest = (): Promise<void> => StorageManager.removeData(['numberRequest']);

let underWay: Promise<unknown> = Promise.resolve();

/** Has others wait for the answer who would ask in the old name meanwhile. */
export function awaitAnswer<Answer>(answer: Promise<Answer>): Promise<Answer> {
  underWay = answer;
  return answer;
}

export async function waitForNumberRequest(): Promise<void> {
  await underWay.catch(() => {});
}
