import { hasForm, isText } from '../../core/guards';
import { I18n } from '../../core/I18n';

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
const hasError = hasForm({ error: isText });

export function getErrorCode(failure: unknown): string | undefined {
  return hasErrorCode(failure) ? failure.errorCode : undefined;
}

/** What the backend says about its refusal. Without a word from it, it could not be reached. */
export function getReason(failure: unknown): string {
  return hasError(failure) ? failure.error : I18n.t('deviceOffline');
}
