import { addLinks } from '../../core/texts/textLinks.ts';

const HTML_BEGIN = /^<(?:div|p|ul|ol)>/;

const ELEMENTS =
  'a|abbr|address|article|aside|audio|b|big|blockquote|body|br|button|canvas|center|cite|code|dd|del|div|dl|dt|em|embed|figure|font|footer|form|h[1-6]|head|header|hr|html|i|iframe|img|input|ins|label|li|link|main|mark|meta|nav|object|ol|option|p|picture|pre|q|s|script|section|select|small|source|span|strike|strong|style|sub|sup|svg|table|tbody|td|template|textarea|tfoot|th|thead|title|tr|u|ul|video';
/** One that somebody typed. */
const PLAIN_BRACKET = new RegExp(`<(?!/?(?:${ELEMENTS})(?:[\\s/][^<>]*)?>)`, 'gi');

/** Notes as HTML. Those of older versions are plain text, in which an editor may have left its first line unwrapped. */
export function convertToHtmlIfInPlainText(notes: string): string {
  if (!notes || HTML_BEGIN.test(notes)) {
    return notes;
  }
  const lines = notes.replace(PLAIN_BRACKET, '&lt;').split('\n');
  return addLinks(lines.map((line) => `<div>${line || '<br>'}</div>`).join(''));
}

type MarkupToken = { text: string } | { tag: string; isEnd: boolean; address?: string | undefined };

const entities: Readonly<Record<string, string>> = { amp: '&', lt: '<', gt: '>', quot: '"', apos: "'", nbsp: '\u00a0' };

function decode(text: string): string {
  return text.replace(/&(?:#(\d{1,7})|#x([\da-f]{1,6})|([a-z]+));/gi, (entity, decimal, hex, name) => {
    if (name) {
      return Object.hasOwn(entities, name) ? (entities[name] ?? '') : entity;
    }
    const code = decimal ? Number(decimal) : Number.parseInt(hex, 16);
    return code <= 0x10_ffff ? String.fromCodePoint(code) : '';
  });
}

function findAddress(attributes: string): string | undefined {
  const [, ...values] = /\shref\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s"'>]+))/i.exec(attributes) ?? [];
  const address = decode(values.join('')).trim();
  return /^(?:https?|mailto|tel):/i.test(address) ? address : undefined;
}

/** Comments, script and style with all they hold, and tags, whose attributes may hold a ">". */
const MARKUP =
  /<!--[^]*?(?:-->|$)|<(script|style)\b[^]*?(?:<\/\1\s*>|$)|<[!?][^<>]*>|<(?<end>\/?)(?<tag>[a-z][^\s/<>]*)(?<attributes>(?:[\s/](?:"[^"]*"|'[^']*'|[^'"<>])*)?)>/gi;

/** Takes HTML apart. Of a tag only its name is left, and of a link an address that is safe to open. */
export function readMarkup(html: string): MarkupToken[] {
  const tokens: MarkupToken[] = [];
  let end = 0;
  for (const { 0: markup, index, groups = {} } of html.matchAll(MARKUP)) {
    tokens.push({ text: decode(html.slice(end, index)) });
    end = index + markup.length;
    if (groups.tag) {
      const tag = groups.tag.toLowerCase();
      tokens.push({ tag, isEnd: groups.end === '/', address: findAddress(groups.attributes ?? '') });
    }
  }
  return [...tokens, { text: decode(html.slice(end)) }];
}
