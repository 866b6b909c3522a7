export const USER_VERIFICATION_PURPOSES = {
  USER_REGISTRATION: 'userRegistration',
  UPDATE_PHONE_NUMBER: 'updatePhoneNumber',
} as const;

/** Calling codes of countries where verification codes come by a call. */
export const COUNTRY_CODES_VERIFIED_BY_CALL: readonly string[] = ['62', '880', '7'];

/** Error texts that backend functions answer with. */
export const Errors = {
  DEVICE_CHANGED: 'Device Changed',
  INVALID_UID: 'Invalid UID',
  ACCOUNT_DELETED: 'Account Deleted',
  UNSUPPORTED_VERSION: 'Unsupported Version',
  INVITED_CONTACT_DOES_NOT_EXIST: "Invited contact doesn't exist",
} as const;

export const TICKET_TYPES = {
  GENERAL_FEEDBACK: 'General feedback',
  PROBLEM_REPORT: 'Problem report',
  ACCOUNT_DELETION: 'Account deletion',
} as const;

/** Code of the refusal by a backend that knows only of an earlier phone: it has gone back to an older copy of its data. */
export const EARLIER_PHONE = '36';

/** Code of the refusal of a call whose credential is wrong, or has another time than the backend. */
export const INVALID_CREDENTIAL = '2';
