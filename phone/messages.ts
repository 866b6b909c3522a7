/** Text messages: they come from the backend and go to the other phones. */
import { make } from './elements.ts';
import type { Line } from './line.ts';
import type { Memory } from './memory.ts';
import type { Panels } from './panels.ts';

export type Message = { number: string; text: string; at: number; isMine: boolean };

type Surroundings = {
  memory: Memory;
  now(): number;
  line: Line;
  panels: Panels;
  nameOf(number: string): string;
  openLink(address: string): void;
};

const LINK = /((?:https?|quorel):\/\/\S+)/;

export type Messages = ReturnType<typeof openMessages>;

export function openMessages({ memory, now, line, panels, nameOf, openLink }: Surroundings) {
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

  const conversation = (number: string): Node[] => {
    const lines = messages.filter((message) => message.number === number);
    const field = make('input', { placeholder: 'Message', ariaLabel: 'Message', required: true });
    const form = make('form.write', {}, field, make('button', {}, 'Send'));
    form.onsubmit = (event) => {
      event.preventDefault();
      send(number, field.value);
    };
    return [
      ...lines.map((message) => make(`p.${message.isMine ? 'mine' : 'theirs'}`, {}, ...linked(message.text))),
      form,
    ];
  };
  const openConversation = (number: string): void => panels.open(nameOf(number), () => conversation(number));

  const overview = (): Node[] => {
    const numbers = [...new Set(messages.toReversed().map(({ number }) => number))];
    const rows = numbers.map((number) => {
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
  };
}
