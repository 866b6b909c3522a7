import type { ShareService } from '../../src/platform/services.ts';
import { ask } from '../screens/dialogs.ts';
import type { Links } from './links.ts';
import type { Messages } from '../messages/messages.ts';

const COPY = 'Copy';

/** The share sheet offers the other phones. */
export function makeShare(messages: Messages, links: Links, friends: Record<string, string>): ShareService {
  return {
    async share({ title, message }) {
      const answer = await ask({
        title: title ?? 'Share',
        text: message,
        buttons: ['Cancel', COPY, ...Object.keys(friends)],
      });
      const number = friends[answer ?? ''];
      if (number) messages.send(number, message);
      else if (answer === COPY) await navigator.clipboard.writeText(message);
      return number !== undefined || answer === COPY;
    },
    async openAddress(address) {
      const { protocol, pathname } = new URL(address);
      if (protocol === 'http:' || protocol === 'https:' || protocol === 'mailto:') links.open(address);
      else if (protocol === 'sms:') {
        const [number = '', text = ''] = pathname.split('&body=');
        messages.write(number, decodeURIComponent(text));
      } else if (protocol === 'tel:') await ask({ title: pathname, text: 'Nobody answers.', buttons: ['Hang up'] });
      else throw new Error(`The phone cannot open ${address}. It opens http, https, mailto, sms and tel.`);
    },
    getInitialLink: async () => links.takeInitial(),
  };
}
