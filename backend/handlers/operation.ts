/** The form of the backend's operations and of their answers. */
import { isKey } from '../../src/model/paths.ts';
import type { Services } from '../services.ts';

export type Parameters = Readonly<Record<string, unknown>>;

/** Who really asks. What the parameters say of the sender is only a claim. */
export interface Caller {
  uid: string;
  /** The device that the request's credential names. */
  deviceUid: string;
}

/** `openToAll`: may come before anybody has signed in. */
export type Operation =
  | { openToAll: true; run(data: Parameters, caller: { deviceUid: string }, services: Services): Promise<Reply> }
  | { openToAll?: false; run(data: Parameters, caller: Caller, services: Services): Promise<Reply> };

export type Reply =
  | { status: 'success'; result?: Record<string, unknown> }
  | { status: 'failure'; errorCode: string; error: string };

/** The app tells some failures apart by their code. */
export const FailureCodes = {
  UNKNOWN_OPERATION: '1',
  INVALID_CREDENTIAL: '2',
  NOT_SIGNED_IN: '3',
  OTHER_USER: '4',
  UNEXPECTED: '5',
  INVALID_UID: '20',
  DEVICE_CHANGED: '21',
  UNKNOWN_BUILD: '22',
  NOT_DELIVERED: '23',
} as const;

export function success(result?: Record<string, unknown>): Reply {
  return result ? { status: 'success', result } : { status: 'success' };
}

/** `error` is shown to the user, mostly as part of a longer text. */
export function failure(code: keyof typeof FailureCodes, error: string): Reply {
  return { status: 'failure', errorCode: FailureCodes[code], error };
}

/** An id that came with a request; empty when it could lead to another place of the database. */
export function idOf(value: unknown): string {
  return isKey(value) ? value : '';
}
