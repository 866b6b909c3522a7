/** Pushes and text messages that a phone has not dealt with yet. They survive a restart of the backend. */
import { randomUUID } from 'node:crypto';
import { clock } from '../clock.ts';
import { readJson, writeJson } from '../files.ts';

type Letter = { kind: 'push'; data: Record<string, string> } | { kind: 'sms'; from: string; text: string };
export type Mail = Letter & { id: string; sentAt: number };

export type Mailbox = {
  add(name: string, letter: Letter): Mail;
  remove(name: string, id: string): void;
  of(name: string): Mail[];
};

const KEPT_FOR = 28 * 24 * 3600_000;
const KEPT_AT_MOST = 100;

export function openMailbox(file: string): Mailbox {
  const waiting = new Map(
    Object.entries(readJson<Record<string, Mail[]>>(file, {}, 'Remove it: messages still on their way are lost.')),
  );
  const of = (name: string): Mail[] => (waiting.get(name) ?? []).filter((mail) => clock.now() - mail.sentAt < KEPT_FOR);
  const keep = (name: string, mails: Mail[]): void => {
    if (mails.length) waiting.set(name, mails.slice(-KEPT_AT_MOST));
    else waiting.delete(name);
    try {
      writeJson(file, Object.fromEntries(waiting));
    } catch (error) {
      console.error('The mail could not be written. It is lost if the backend ends now.', error);
    }
  };
  return {
    add(name, letter) {
      const mail = { ...letter, id: randomUUID(), sentAt: clock.now() };
      keep(name, [...of(name), mail]);
      return mail;
    },
    remove(name, id) {
      const mails = of(name);
      if (mails.some((mail) => mail.id === id))
        keep(
          name,
          mails.filter((mail) => mail.id !== id),
        );
    },
    of,
  };
}
