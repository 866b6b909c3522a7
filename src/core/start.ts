import { silenceConsole } from './debug.ts';
import { installStringFormat } from './texts/format.ts';
import { phone } from './phone.ts';
import { installErrorHandlers, type ErrorHooks } from './uncaughtErrors.ts';

/**
 * The entry calls this after it has filled `phone` and before it loads the app itself, so that an error in any
 * module of the app is recorded and shown.
 */
export function startCore(hooks: ErrorHooks): ReturnType<typeof installErrorHandlers> {
  if (phone.production) {
    silenceConsole();
  }
  installStringFormat();
  return installErrorHandlers(hooks);
}
