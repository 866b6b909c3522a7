import { debug } from './debug.ts';
import { phone } from './phone.ts';

/**
 * Reports a failure to the crash recorder. `context` is a short English text that says what failed, for whoever reads
 * the code or a developer's console. It is never recorded, and neither is `extra`: both may hold people's data.
 */
export function logError(error: unknown, context?: string, _extra?: unknown): void {
  debug.error(context ?? 'Error', error);
  try {
    phone.crashRecorder.recordError(toError(error));
  } catch {
    // Whoever reports a failure has enough to do with that one.
  }
}

export const logWarning = logError;

/** Adds a line to the log that travels with the next report. */
export function logMessage(text: string): void {
  try {
    phone.crashRecorder.log(text);
  } catch {
    // As above.
  }
}

function toError(reported: unknown): Error {
  const thrown: unknown = Array.isArray(reported) ? reported[0] : reported; // a phone's storage lists its failures
  return thrown instanceof Error ? thrown : new Error(describeFailure(thrown));
}

/** What a failure says of itself: the backend's replies hold their message in `error`, other failures in `message`. */
export function describeFailure(failure: unknown): string {
  if (typeof failure === 'object' && failure !== null) {
    if ('error' in failure && typeof failure.error === 'string') {
      return failure.error;
    }
    if ('message' in failure && typeof failure.message === 'string') {
      return failure.message;
    }
    return 'Unknown error';
  }
  return String(failure);
}
