import {
  hasForm,
  isAnything,
  isListOf,
  isNullable,
  isNumber,
  isOptional,
  isText,
  isYesNo,
  type Guard,
} from '../core/guards';
import type { CloudFunctionName } from '../model/calls';
import { isSetupAdvice } from '../model/checks/setupInstructions';

const hasRequestId = hasForm({ result: hasForm({ requestId: isNullable(isText) }) });
const hasExistingUserId = hasForm({ existingUserId: isNullable(isText) });
/** The number may have had an account, which then comes back with its alarms. */
const hasAccount = hasForm({
  result: hasForm({ uid: isText, existingUser: isNullable(isYesNo), alarms: isNullable(hasForm({})) }),
});

/** The answers that somebody reads. */
const replies = {
  createUserWithoutMobileNumber: hasForm({ result: hasForm({ uid: isText }) }),
  generateAuthenticationToken: hasForm({ result: hasForm({ authToken: isText, phoneSince: isNullable(isNumber) }) }),
  sendVerificationCode: hasForm({
    result: hasForm({
      preVerified: isNullable(isYesNo),
      requestId: isNullable(isText),
      uid: isNullable(isText),
      phoneId: isNullable(isText),
    }),
  }),
  sendCodeOnCall: hasRequestId,
  getBlacklistedCountryCodesForCodeOnCall: hasForm({ blacklistedCountryCodesForCodeOnCall: isText }),
  verifyCode: hasAccount,
  registerPreVerifiedUser: hasAccount,
  registerPreVerifiedExistingUser: hasExistingUserId,
  verifyCodeForExistingUser: hasExistingUserId,
  findDeletedAlarms: hasForm({ deletedAlarmIds: isNullable(isListOf(isText)) }),
  readSharedAlarm: hasForm({ result: hasForm({ alarm: isOptional(isAnything) }) }),
  getPreviousOccurrencesOfAlarmBetweenTime: hasForm({ alarmOccurrences: isNullable(isText) }),
  createShortLink: hasForm({ result: hasForm({ shortLink: isText }) }),
  getFullLink: hasForm({ result: hasForm({ link: isNullable(isText) }) }),
  isUserRunningMinimumVersion: hasForm({ result: hasForm({ userIsRunningMinimumVersion: isYesNo }) }),
  getWhatsNewBetweenReleases: hasForm({ whatsNewArrStr: isText, latestRelease: isNullable(isText) }),
  getAdditionalSetupInstructions: hasForm({ additionalSetupInstructions: isNullable(isSetupAdvice) }),
} satisfies { [Name in CloudFunctionName]?: Guard<object> };

/** Fields that `replies` does not name are for the caller to check. */
export type CloudReply<Name extends CloudFunctionName> = Record<string, unknown> &
  (Name extends keyof typeof replies ? ((typeof replies)[Name] extends Guard<infer Reply> ? Reply : never) : unknown);

export function isReplyOf<Name extends CloudFunctionName>(name: Name, reply: unknown): reply is CloudReply<Name> {
  const known: { [Other in CloudFunctionName]?: (value: unknown) => boolean } = replies;
  return typeof reply === 'object' && reply !== null && (known[name]?.(reply) ?? true);
}
