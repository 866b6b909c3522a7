import { pushTexts } from '../../i18n/en/push.ts';
import { getText } from '../I18n.ts';

/** What a push says in the receiver's language, or nothing when no push has that key. */
export function getPushText(
  locale: string,
  notificationKey: string,
  data: Readonly<Record<string, string>>,
): string | undefined {
  return Object.hasOwn(pushTexts, notificationKey) ? getText(locale, notificationKey, data) : undefined;
}
