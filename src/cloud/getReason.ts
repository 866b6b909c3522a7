import { FirebaseError } from 'firebase/app';
import { I18n } from '../core/I18n';
import { describeFailure } from '../core/LogUtils';
import { isUnanswered } from './unanswered';

/** A backend that broke down over a call did answer: the client names no cause, or that the answer made no sense. */
function hasBrokenDown(failure: unknown): boolean {
  const isInternal = failure instanceof FirebaseError && failure.code === 'functions/internal';
  return isInternal && (failure.cause === undefined || failure.cause instanceof SyntaxError);
}

/** What the user is told of a failed call: the connection is to blame only if nobody answered. */
export function getReason(failure: unknown): string {
  return isUnanswered(failure) && !hasBrokenDown(failure) ? I18n.t('deviceOffline') : describeFailure(failure);
}
