/** The system's own questions: one at a time, over the app. */
import { find, make } from './elements.ts';

type Question = {
  title: string;
  text?: string;
  buttons: string[];
  /** Puts the question aside. */
  limit?: AbortSignal;
};

let last: Promise<unknown> = Promise.resolve();
let putAside: (() => void) | undefined;

/** Resolves with the label of the chosen button, or with null when the question was put aside. */
export function ask(question: Question): Promise<string | null> {
  const answer = last.then(() => show(question));
  last = answer;
  return answer;
}

/** What the back key does; false when there is no question. */
export function dismissQuestion(): boolean {
  const isShown = putAside !== undefined;
  putAside?.();
  return isShown;
}

function show({ title, text, buttons, limit }: Question): Promise<string | null> {
  if (limit?.aborted) return Promise.resolve(null); // it waited too long for its turn
  const { promise, resolve } = Promise.withResolvers<string | null>();
  const screen = find('#screen');
  const before = document.activeElement; // mostly the app's frame
  const choose = (label: string | null) => (): void => {
    veil.remove();
    screen.inert = false;
    putAside = undefined;
    if (before instanceof HTMLElement) before.focus();
    resolve(label);
  };
  const box = make(
    'section.question',
    { role: 'dialog', ariaLabel: title, tabIndex: -1 },
    make('h2', {}, title),
    text && make('p', {}, text),
    make('nav', {}, ...buttons.map((label) => make('button', { type: 'button', onclick: choose(label) }, label))),
  );
  const veil = make('div.veil', {}, box);
  veil.onkeydown = ({ key }) => {
    if (key === 'Escape') choose(null)();
  };
  limit?.addEventListener('abort', choose(null));
  putAside = choose(null);
  screen.inert = true;
  find('#device').append(veil);
  box.focus();
  return promise;
}
