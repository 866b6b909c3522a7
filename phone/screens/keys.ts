/** The phone's keys, those of the browser included. */
import { find } from './elements.ts';
import type { Navigation } from './navigation.ts';

export function bindKeys({ back, goHome, closeApp, pullShade, isBusy }: Navigation): void {
  find('#status').onclick = pullShade;
  find('#shade').onclick = ({ target, currentTarget }) => {
    if (target === currentTarget) pullShade();
  };
  find('#back').onclick = back;
  find('#homekey').onclick = goHome;
  find('#close').onclick = closeApp;
  // The field in the app keeps the focus.
  find('#keys').onmousedown = (event) => event.preventDefault();
  // A real phone has a back key of its own: one spare entry in the browser's history makes it this phone's.
  history.pushState('spare', '');
  addEventListener('popstate', () => {
    if (!isBusy()) return;
    history.pushState('spare', '');
    back();
  });
}
