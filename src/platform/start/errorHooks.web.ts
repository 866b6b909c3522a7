import type { ErrorHooks } from '../../core/uncaughtErrors';
import { modules } from '../phone';

/** Not `window.alert`: it would hold up the whole page, and with it the phone that has to ring. */
const showAlert: ErrorHooks['showAlert'] = (title, message, { text, onPress }) => {
  const dialog = document.createElement('dialog');
  const heading = document.createElement('h2');
  const description = document.createElement('p');
  const button = document.createElement('button');
  dialog.style.cssText =
    'max-width: 18em; border: 0; border-radius: 12px; font: 16px sans-serif; white-space: pre-line';
  heading.textContent = title;
  description.textContent = message.trim();
  button.textContent = text;
  button.addEventListener('click', onPress);
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  dialog.append(heading, description, button);
  document.body.append(dialog);
  dialog.showModal();
};

export const errorHooks: ErrorHooks = {
  onScriptError(handle) {
    // Browsers also report small troubles of their own here, without an error.
    window.addEventListener('error', ({ error }) => error instanceof Error && handle(error, true));
    window.addEventListener('unhandledrejection', ({ reason }) => reason instanceof Error && handle(reason, false));
  },
  onNativeError() {},
  showAlert,
  endApp: () => modules.DeviceState.endApp(),
};
