/** Text messages: they come from the backend and go to the other phones. */
import { ask } from '../screens/dialogs.ts';
import { make } from '../screens/elements.ts';
import type { Line } from '../wire.ts';
import type { Memory } from '../memory.ts';
import type { Panels } from '../screens/panels.ts';

type Message = { number: string; text: string; at: number; isMine: boolean };

type Surroundings = {
  memory: Memory;
  now(): number;
  line: Line;
  panels: Panels;
  /** Names and numbers of the other phones. */
  friends: Record<string, string>;
  nameOf(number: string): string;
  /** Its latest messages are on the screen. */
  seen(number: string): void;
  openLink(address: string): void;
};

const LINK = /((?:https?|quorel):\/\/\S+)/;

export type Messages = ReturnType<typeof openMessages>;

export function openMessages({ memory, now, line, panels, friends, nameOf, seen, openLink }: Surroundings) {
  let messages = memory.read<Message[]>('messages', []);
  const add = (message: Omit<Message, 'at'>): void => {
    messages = [...messages, { ...message, at: now() }];
    memory.write('messages', messages);
    panels.redraw();
  };

  const send = (number: string, text: string): void => {
    if (!line.tell({ smsTo: number, text }))
      throw new Error('The message was not sent: the backend cannot be reached.');
    add({ number, text, isMine: true });
  };

  const linked = (text: string): (Node | string)[] =>
    text.split(LINK).map((part) => {
      if (!LINK.test(part)) return part;
      return make('button.link', { type: 'button', onclick: () => openLink(part) }, part);
    });

  const writeForm = (number: string, text: string): HTMLElement => {
    const field = make('input', { placeholder: 'Message', ariaLabel: 'Message', required: true, value: text });
    const form = make('form.write', {}, field, make('button', {}, 'Send'));
    form.onsubmit = (event) => {
      event.preventDefault();
      try {
        send(number, field.value);
        field.value = '';
      } catch {
        void ask({ title: 'Message not sent', text: 'The backend cannot be reached.', buttons: ['OK'] });
      }
    };
    return form;
  };
  const openConversation = (number: string, text = ''): void => {
    const form = writeForm(number, text); // the same one, so that a message that comes in does not take what is being written
    panels.open(nameOf(number), () => {
      seen(number);
      const lines = messages.filter((message) => message.number === number);
      const texts = lines.map(({ isMine, text }) => make(`p.${isMine ? 'mine' : 'theirs'}`, {}, ...linked(text)));
      return [form, make('div', {}, ...texts)];
    });
  };

  const overview = (): Node[] => {
    const numbers = new Set([...messages.toReversed().map(({ number }) => number), ...Object.values(friends)]);
    const rows = [...numbers].map((number) => {
      const latest = messages.findLast((message) => message.number === number);
      return make(
        'button.row',
        { type: 'button', onclick: () => openConversation(number) },
        make('b', {}, nameOf(number)),
        latest?.text,
      );
    });
    return rows.length ? rows : [make('p.empty', {}, 'No messages yet.')];
  };

  return {
    all: (): readonly Message[] => messages,
    receive: (number: string, text: string): void => add({ number, text, isMine: false }),
    send,
    open: (number?: string): void => (number ? openConversation(number) : panels.open('Messages', overview)),
    /** The user sends it, or doesn't. */
    write: openConversation,
  };
}
