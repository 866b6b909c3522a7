import { FirebaseError } from 'firebase/app';
import { isUnanswered } from '../../cloud/unanswered';
import { hasForm, isText } from '../../core/guards';
import { I18n } from '../../core/I18n';
import { describeFailure } from '../../core/LogUtils';

/** Refusals of the backend that lead somewhere else than to a message. */
export const ErrorCodes = {
  /** A code was sent a moment ago and is still good. */
  CODE_UNDERWAY: '10',
  /** The backend does not know that this phone has the number that it offered. */
  NUMBER_NOT_PROVEN: '28',
} as const;

/** After these only a new code helps. */
export const CODES_OF_A_USELESS_CODE: readonly string[] = ['6', '17', '101'];

const hasErrorCode = hasForm({ errorCode: isText });

export function getErrorCode(failure: unknown): string | undefined {
  return hasErrorCode(failure) ? failure.errorCode : undefined;
}

/** A backend that broke down over a call did answer: the client names no cause, or that the answer made no sense. */
function hasBrokenDown(failure: unknown): boolean {
  const isInternal = failure instanceof FirebaseError && failure.code === 'functions/internal';
  return isInternal && (failure.cause === undefined || failure.cause instanceof SyntaxError);
}

/** What the user is told of a failed sign-up: the connection is to blame only if nobody answered. */
export function getReason(failure: unknown): string {
  return isUnanswered(failure) && !hasBrokenDown(failure) ? I18n.t('deviceOffline') : describeFailure(failure);
}
