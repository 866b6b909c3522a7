/** The system's own questions: one at a time, over everything. */
import { find, make } from './elements.ts';

export type Question = {
  title: string;
  text?: string;
  buttons: string[];
  content?: Node;
  /** Puts the question aside. */
  limit?: AbortSignal;
};

let last: Promise<unknown> = Promise.resolve();

/** Resolves with the label of the chosen button, or with null when the question was put aside. */
export function ask(question: Question): Promise<string | null> {
  const answer = last.then(() => show(question));
  last = answer;
  return answer;
}

function show({ title, text, buttons, content, limit }: Question): Promise<string | null> {
  return new Promise((resolve) => {
    const choose = (label: string | null) => () => {
      dialog.remove();
      resolve(label);
    };
    const dialog = make(
      'dialog.question',
      {},
      make('h2', {}, title),
      text && make('p', {}, text),
      content,
      make('nav', {}, ...buttons.map((label) => make('button', { type: 'button', onclick: choose(label) }, label))),
    );
    dialog.addEventListener('cancel', choose(null));
    limit?.addEventListener('abort', choose(null));
    dialog.addEventListener('click', (event) => {
      if (event.target === dialog) choose(null)();
    });
    find('#phone').append(dialog);
    dialog.showModal();
  });
}
