import { FirebaseError } from 'firebase/app';
import { I18n } from '../core/I18n';
import { describeFailure } from '../core/LogUtils';
import { isUnanswered } from './unanswered';

/** A failure whose message is meant for the user. */
export class Refusal extends Error {}

/** A backend that broke down over a call did answer: the client names no cause, or that the answer made no sense. */
function hasBrokenDown(failure: unknown): boolean {
  const isInternal = failure instanceof FirebaseError && failure.code === 'functions/internal';
  return isInternal && (failure.cause === undefined || failure.cause instanceof SyntaxError);
}

/**
 * What the user is told of a failed call: the line is to blame only if nobody answered. Replies of the backend are in
 * the user's language; what other failures say of themselves is for the log.
 */
export function getReason(failure: unknown): string {
  if (isUnanswered(failure) && !hasBrokenDown(failure)) {
    return I18n.t('deviceOffline');
  }
  const isForUser = failure instanceof Refusal || !(failure instanceof Error);
  return isForUser ? describeFailure(failure) : I18n.t('unexpectedFailure');
}
