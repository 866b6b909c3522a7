/** A line that the phone shows for a moment, over whatever is there. */
import type { ToastService } from '../../src/platform/services.ts';
import { find, make } from './elements.ts';

const SHOWN_FOR = 3500;

export function makeToast(): ToastService {
  let last: HTMLElement | undefined;
  return {
    async show(text) {
      last?.remove();
      const toast = make('p.toast', { role: 'status' }, text);
      last = toast;
      find('#device').append(toast);
      setTimeout(() => toast.remove(), SHOWN_FOR);
    },
  };
}
