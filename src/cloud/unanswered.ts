import { FirebaseError } from 'firebase/app';

/**
 * A call that did not come through, or that the backend broke off: nobody has thought about it, or the answer was lost.
 * "unknown" is a gateway's answer in place of the backend's, "resource-exhausted" that of one that is overrun.
 */
const LOST_CALLS = [
  'functions/internal',
  'functions/unknown',
  'functions/resource-exhausted',
  'functions/unavailable',
  'functions/deadline-exceeded',
  'functions/cancelled',
  'auth/network-request-failed',
];

const hasCode = (failure: Error): failure is Error & { code: unknown } => 'code' in failure;

/** Whether the failure says nothing of what was asked: the backend was not reached, and may be asked again. */
export function isUnanswered(failure: unknown): boolean {
  if (failure instanceof FirebaseError) {
    return LOST_CALLS.includes(failure.code);
  }
  // Of the database. The second: it takes no more for now.
  return failure instanceof Error && hasCode(failure) && ['DISCONNECT', 'UNAVAILABLE'].includes(String(failure.code));
}
