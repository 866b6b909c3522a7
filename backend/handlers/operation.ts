/** The form of the backend's operations and of their answers. */
import { EARLIER_PHONE, INVALID_CREDENTIAL } from '../../src/core/constants/account.ts';
import { getText, loadTranslation } from '../../src/core/I18n.ts';
import type { TextKey } from '../../src/i18n/en.ts';
import type { TextValues } from '../../src/i18n/TextTable.ts';
import { isKey } from '../../src/model/paths.ts';
import type { Services } from '../services.ts';

export type Parameters = Readonly<Record<string, unknown>>;

/** Who really asks. What the parameters say of the sender is only a claim. */
export interface Caller {
  uid: string;
  /** The device that the request's credential names. */
  deviceUid: string;
  /** What the sign-in says: since when the account is on the phone that asks. Nothing for a browser beside it. */
  phoneSince?: unknown;
  /** Where on the network the request comes from; null on the backend's own computer. */
  address: string | null;
  /** The language of the app that asks. */
  locale: string;
}

export type AnyCaller = Omit<Caller, 'uid'> & { uid: string | null };

/** `openToAll`: may come before anybody has signed in. */
export type Operation =
  | { openToAll: true; run(data: Parameters, caller: AnyCaller, services: Services): Promise<Reply> }
  | { openToAll?: false; run(data: Parameters, caller: Caller, services: Services): Promise<Reply> };

export type Reply =
  | { status: 'success'; result?: Record<string, unknown> | boolean; [field: string]: unknown }
  | { status: 'failure'; errorCode: string; error: string; values?: TextValues };

/** The app tells some failures apart by their code. */
const FailureCodes = {
  UNKNOWN_OPERATION: '1',
  INVALID_CREDENTIAL,
  NOT_SIGNED_IN: '3',
  OTHER_USER: '4',
  UNEXPECTED: '5',
  /** The app goes on to the screen that takes the code. */
  CODE_UNDERWAY: '10',
  WRONG_CODE: '16',
  /** The app offers to send a new code. */
  CODE_GONE: '17',
  INVALID_UID: '20',
  DEVICE_CHANGED: '21',
  UNKNOWN_BUILD: '22',
  NOT_DELIVERED: '23',
  INVALID_NUMBER: '24',
  INVALID_PHONE_ID: '25',
  TOO_MANY_CODES: '26',
  CODE_NOT_SENT: '27',
  NUMBER_NOT_PROVEN: '28',
  UNSUPPORTED_VERSION: '29',
  MALFORMED: '30',
  NOT_ALLOWED: '31',
  TOO_MANY_CONTACTS: '32',
  TOO_MANY_GROUPS: '33',
  TOO_MANY_MAILS: '34',
  ACCOUNT_DELETED: '35',
  /** The backend knows only of a phone that had the account before this one. */
  EARLIER_PHONE,
  TOO_MANY_LINKS: '37',
} as const;

/** `beside`: for what the app reads beside the result. */
export function success(result?: Record<string, unknown> | boolean, beside: Record<string, unknown> = {}): Reply {
  return { ...beside, status: 'success', ...(result !== undefined && { result }) };
}

/** The key of a text that is shown to the user, mostly as part of a longer one; or words that no user gets to see. */
export type Reason = TextKey | `${string} ${string}`;

export function failure(code: keyof typeof FailureCodes, error: Reason, values?: TextValues): Reply {
  return { status: 'failure', errorCode: FailureCodes[code], error, values };
}

/** The language in which an app asks, with its texts. */
export async function localeOf({ locale }: Parameters): Promise<string> {
  const known = typeof locale === 'string' ? locale : 'en';
  await loadTranslation(known);
  return known;
}

/** A reply as it goes to an app. */
export function putIntoWords(reply: Reply, locale: string): Reply {
  if (reply.status === 'success') return reply;
  const { values, ...refusal } = reply;
  return { ...refusal, error: getText(locale, refusal.error, values) };
}

/** A list of ids, which came as JSON; null when it is none. What can be no id is left out. */
export function idsIn(text: unknown): string[] | null {
  try {
    const list: unknown = JSON.parse(String(text));
    return Array.isArray(list) ? [...new Set(list.filter(isKey))] : null;
  } catch {
    return null;
  }
}

export const malformed = () => failure('MALFORMED', 'requestNotValid');
export const takesNoPart = () => failure('NOT_ALLOWED', 'notInAlarm');

/** An id that came with a request; empty when it could lead to another place of the database. */
export function idOf(value: unknown): string {
  return isKey(value) ? value : '';
}
