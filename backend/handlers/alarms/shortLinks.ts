/** Short links: the app reads what they stand for, browsers are led to the page that is named for their system. */
import { randomBytes } from 'node:crypto';
import type { Database } from 'firebase-admin/database';
import { hasForm, isText, type Guard } from '../../../src/core/guards.ts';
import { linkPath } from '../../../src/model/paths.ts';
import type { DatabaseUpdate } from '../../../src/model/writes/databaseUpdate.ts';
import type { Services } from '../../services.ts';
import { failure, malformed, success, type Operation } from '../operation.ts';

/** The list is the backend's own: what phones write into "links" is never read. */
const shortLinkPath = (id: string): string => `shortLinks/${id}`;

const LONGEST_ADDRESS = 2000;
/** As much as messengers show of a text. */
const LONGEST_TEXT = 300;

const isWebAddress: Guard<string> = (value): value is string =>
  isText(value) && value.length <= LONGEST_ADDRESS && /^https?:$/.test(URL.parse(value)?.protocol ?? '');

const hasPage = hasForm({ fallbackUrl: isWebAddress });
const isRequest = hasForm({
  link: isWebAddress,
  domainUriPrefix: isWebAddress,
  android: hasPage,
  ios: hasPage,
  otherPlatform: hasPage,
  social: hasForm({ title: isText, descriptionText: isText, imageUrl: isText }),
});

const isShortLink = hasForm({
  shortLink: isText,
  link: isText,
  pages: hasForm({ android: isText, ios: isText, other: isText }),
  social: hasForm({ title: isText, description: isText, image: isText }),
});

export const createShortLink: Operation = {
  async run(data, _caller, { db, website }) {
    if (!isRequest(data)) return malformed();
    const { link, domainUriPrefix, android, ios, otherPlatform, social } = data;
    const pages = { android: android.fallbackUrl, ios: ios.fallbackUrl, other: otherPlatform.fallbackUrl };
    // Anybody can have an account, and people trust this domain.
    const isElsewhere = (address: string) => new URL(address).origin !== new URL(website ?? address).origin;
    if ([link, ...Object.values(pages)].some(isElsewhere))
      return failure('NOT_ALLOWED', 'Short links only lead to the website of the app.');
    const id = randomBytes(8).toString('hex'); // without signs that a messenger could take for the end of the link
    const shortLink = `${domainUriPrefix}/${id}`;
    const shown = {
      title: social.title.slice(0, LONGEST_TEXT),
      description: social.descriptionText.slice(0, LONGEST_TEXT),
      image: isWebAddress(social.imageUrl) ? social.imageUrl : '',
    };
    await db.ref(shortLinkPath(id)).set({ shortLink, link, pages, social: shown });
    return success({ shortLink });
  },
};

async function find(id: string, { db }: Pick<Services, 'db'>) {
  const found: unknown = /^\w+$/.test(id) ? (await db.ref(shortLinkPath(id)).get()).val() : null;
  return isShortLink(found) ? found : undefined;
}

const lastPart = (address: string): string => address.slice(address.lastIndexOf('/') + 1);

/**
 * For the link of an alarm that is gone, which phones have noted in "links". Its creator may have written down another's,
 * or what is none.
 */
export async function createLinkRemoval(db: Database, alarmId: string, shortLink: string): Promise<DatabaseUpdate> {
  const id = lastPart(shortLink);
  const found = await find(id, { db });
  const isOwn = found?.shortLink === shortLink && URL.parse(found.link)?.searchParams.get('alarmId') === alarmId;
  if (!isOwn) return {};
  const noted = await db.ref('links').orderByChild('dynamicLink').equalTo(shortLink).get();
  const paths = [...Object.keys(noted.val() ?? {}).map(linkPath), shortLinkPath(id)];
  return Object.fromEntries(paths.map((path) => [path, null]));
}

/** What a short link stands for; null if it is none. */
export const getFullLink: Operation = {
  async run({ shortLink }, _caller, services) {
    if (!isText(shortLink)) return malformed();
    const found = await find(lastPart(shortLink), services);
    return success({ link: found?.shortLink === shortLink ? found.link : null });
  },
};

const escapeHtml = (text: string): string => text.replace(/[&<>"]/g, (sign) => `&#${sign.charCodeAt(0)};`);

function systemOf(userAgent: string): 'android' | 'ios' | 'other' {
  if (/android/i.test(userAgent)) return 'android';
  return /iphone|ipad|ipod/i.test(userAgent) ? 'ios' : 'other';
}

/**
 * The page that a browser gets for the address of a short link. It leads on at once; messengers read from it how to show
 * the link. Nothing if there is no such link.
 */
export async function makeLinkPage(path: string, userAgent = '', services: Services): Promise<string | undefined> {
  const found = await find(lastPart(path), services);
  if (!found) return undefined;
  const { pages, social } = found;
  const target = escapeHtml(pages[systemOf(userAgent)]);
  const tags = Object.entries(social)
    .filter(([, text]) => text)
    .map(([name, text]) => `<meta property="og:${name}" content="${escapeHtml(text)}">`);
  return `<!doctype html>
<meta charset="utf-8">
<title>${escapeHtml(social.title)}</title>
${tags.join('\n')}
<meta http-equiv="refresh" content="0; url=${target}">
<a href="${target}">${target}</a>
`;
}
