/** Pushes and text messages on their way from the backend to the app and its user. */
import { I18n } from '../src/core/I18n.ts';
import type { PushData } from '../src/platform/events.ts';
import type { App } from './app.ts';
import type { Line, Mail } from './wire.ts';
import type { Messages } from './messages.ts';
import type { Notice } from './shade.ts';

type Surroundings = {
  app: App;
  line: Line;
  notify(notice: Omit<Notice, 'at'>): void;
  messages: Messages;
  isOffline(): boolean;
  /** The user sees the app. */
  isInFront(): boolean;
  /** The app waits for the text message with its code. */
  isListeningForSms(): boolean;
  nameOf(number: string): string;
};

/** The labels of the answers that a push offers, as JSON text. */
function readActions(keys: unknown): string[] {
  try {
    const answers: unknown = JSON.parse(String(keys));
    return Array.isArray(answers) ? answers.map((key) => I18n.lookUp(String(key))) : [];
  } catch {
    return [];
  }
}

export function makeMail(parts: Surroundings) {
  const { app, line, notify, messages, isOffline, isInFront, isListeningForSms, nameOf } = parts;
  /** The backend sends again what it has not heard of, also while it is being dealt with. */
  const atWork = new Set<string>();

  /** Settles when the app has dealt with it. */
  const push = async (data: PushData): Promise<void> => {
    if (isInFront() && app.emit('remoteNotificationReceived', { ...data, foreground: true }, false)) return;
    if (data.message) {
      const id = `push ${data.type} ${String(data.alarmId ?? '')}`;
      notify({
        id,
        title: 'Quorel',
        text: data.message,
        actions: readActions(data.actionKeys),
        target: { to: 'push', data },
      });
    }
    await app.task('RemoteNotificationHandler', { notification: data });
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
