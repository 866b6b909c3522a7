/** Every operation of the backend, by the name under which the app calls it. */
import { createUserWithoutMobileNumber } from './createUserWithoutMobileNumber.ts';
import { generateAuthenticationToken } from './generateAuthenticationToken.ts';
import type { Operation } from './operation.ts';
import { sendPushNotification } from './sendPushNotification.ts';

export const operations: Record<string, Operation> = {
  createUserWithoutMobileNumber,
  generateAuthenticationToken,
  sendPushNotification,
};
