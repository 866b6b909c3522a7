import { debug } from './debug.ts';
import { logError } from './LogUtils.ts';

/** How the phone tells of errors that nobody caught, and how it ends the app. */
export type ErrorHooks = {
  onScriptError(handle: (error: Error, isFatal: boolean) => void): void;
  onNativeError(handle: (description: string) => void): void;
  /** The phone's own dialog: the app's may be what broke. */
  showAlert(title: string, message: string, button: { text: string; onPress: () => void }): void;
  endApp(): void;
};

function describe(error: Error): string {
  const lines = [
    '',
    `Error: Fatal: ${error.name} ${error.message}`,
    'We have reported this to our team ! Please close the app and start again!',
    '',
  ];
  return lines.join(`\n${' '.repeat(8)}`);
}

/** Gives what to call with an error after which the app can't go on. */
export function installErrorHandlers(hooks: ErrorHooks): (error: Error) => void {
  const endWith = (error: Error): void => {
    logError(error);
    hooks.showAlert('Unexpected error occurred', describe(error), { text: 'Close', onPress: hooks.endApp });
  };
  hooks.onScriptError((error, isFatal) => (isFatal ? endWith(error) : debug.error(error)));
  hooks.onNativeError((description) => logError(description));
  return endWith;
}
