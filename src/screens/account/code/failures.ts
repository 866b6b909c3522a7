import { hasForm, isText } from '../../../core/guards';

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
