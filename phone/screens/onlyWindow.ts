import { make } from './elements.ts';

/**
 * The newest window is the phone: two would ring twice and write the same storage. A page that holds a lock is also
 * one that browsers do not put to sleep so soon.
 */
export function takeOver(owner: string, end: () => void): void {
  const untilTaken = (): Promise<never> => new Promise(() => {});
  navigator.locks.request('phone', { steal: true }, untilTaken).catch(() => {
    end();
    const useHere = make('button.elsewhere', { type: 'button', onclick: () => location.reload() });
    useHere.append(make('b', {}, `${owner}'s phone is open in another window.`), 'Use it here');
    document.body.replaceChildren(useHere);
  });
}
