/** Every operation of the backend, by the name under which the app calls it. */
import { createUserWithoutMobileNumber } from './createUserWithoutMobileNumber.ts';
import { generateAuthenticationToken } from './generateAuthenticationToken.ts';
import type { Operation } from './operation.ts';
import { getWhatsNewBetweenReleases, isUserRunningMinimumVersion } from './releaseNews.ts';
import { sendPushNotification } from './sendPushNotification.ts';
import {
  getBlacklistedCountryCodesForCodeOnCall,
  sendCodeOnCall,
  sendVerificationCode,
} from './sendVerificationCode.ts';
import { updateConnections } from './updateConnections.ts';
import { registerPreVerifiedUser, verifyCode } from './verifyCode.ts';

export const operations: Record<string, Operation> = {
  createUserWithoutMobileNumber,
  generateAuthenticationToken,
  getBlacklistedCountryCodesForCodeOnCall,
  getWhatsNewBetweenReleases,
  isUserRunningMinimumVersion,
  registerPreVerifiedUser,
  sendCodeOnCall,
  sendPushNotification,
  sendVerificationCode,
  updateConnections,
  verifyCode,
};
