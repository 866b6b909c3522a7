/** Pushes and text messages on their way from the backend to the app and its user. */
import type { PushData } from '../../src/platform/events.ts';
import type { NotificationButton } from '../../src/platform/services.ts';
import type { App } from '../app/app.ts';
import type { Line, Mail } from '../wire.ts';
import type { Messages } from './messages.ts';
import type { Notice } from '../screens/shade.ts';

type Surroundings = {
  app: App;
  line: Line;
  notify(notice: Omit<Notice, 'at'>): void;
  messages: Messages;
  isOffline(): boolean;
  /** The user sees the app. */
  isInFront(): boolean;
  /** The app may be started for it, if it doesn't run. */
  mayStart(): boolean;
  buttonsOf(data: PushData): NotificationButton[];
  /** The app waits for the text message with its code. */
  isListeningForSms(): boolean;
  nameOf(number: string): string;
};

/** The answers that a push offers, as JSON text. */
export function readActions({ actionKeys }: PushData): NotificationButton[] {
  try {
    const answers: unknown = JSON.parse(String(actionKeys));
    return Array.isArray(answers) ? answers.map(String).map((key) => ({ identifier: key, title: key })) : [];
  } catch {
    return [];
  }
}

export function makeMail(parts: Surroundings) {
  const { app, line, notify, messages, isOffline, isInFront, mayStart, buttonsOf, isListeningForSms, nameOf } = parts;
  /** The backend sends again what it has not heard of, also while it is being dealt with. */
  const atWork = new Set<string>();

  /** Settles when the app has dealt with it. */
  const push = async (data: PushData): Promise<void> => {
    if (isInFront() && app.emit('remoteNotificationReceived', { ...data, foreground: true }, false)) return;
    if (data.message) {
      // What others have said about the same alarm stays: one of them may have declined.
      const id = ['push', data.type, data.alarmId, data.participantName].join(' ');
      notify({
        id,
        title: 'Quorel',
        text: data.message,
        buttons: buttonsOf(data),
        target: { to: 'push', data },
      });
    }
    if (mayStart()) await app.task('RemoteNotificationHandler', { notification: data });
  };

  const sms = (from: string, text: string): void => {
    notify({ id: `sms ${from}`, title: nameOf(from), text, target: { to: 'messages', number: from } });
    messages.receive(from, text);
    if (isListeningForSms()) app.emit('smsReceived', text);
  };

  return {
    push,
    sms,
    async receive(mail: Mail): Promise<void> {
      if (atWork.has(mail.id) || (mail.kind === 'push' && isOffline())) return;
      atWork.add(mail.id);
      try {
        if (mail.kind === 'push') await push({ type: '', message: '', ...mail.data });
        else sms(mail.from, mail.text);
      } finally {
        line.tell({ received: mail.id });
        atWork.delete(mail.id);
      }
    },
  };
}
