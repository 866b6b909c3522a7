/** Web addresses, mail addresses and telephone numbers in texts, and the links that are made of them. */

type TextPart<Rule> = { text: string; rule?: Rule };

/** Cuts a text into plain parts and those that rules pick out. Where two rules meet, the part that begins first wins. */
export function findParts<Rule extends { pattern: RegExp }>(text: string, rules: readonly Rule[]): TextPart<Rule>[] {
  const found = rules.flatMap((rule) =>
    Array.from(text.matchAll(new RegExp(rule.pattern, `${rule.pattern.flags.replace('g', '')}g`)), (match) => ({
      text: match[0],
      start: match.index,
      rule,
    })),
  );
  const parts: TextPart<Rule>[] = [];
  let end = 0;
  for (const { start, ...part } of found.sort((a, b) => a.start - b.start)) {
    if (start >= end) {
      parts.push({ text: text.slice(end, start) }, part);
      end = start + part.text.length;
    }
  }
  return [...parts, { text: text.slice(end) }].filter((part) => part.text !== '');
}

export type LinkRule = { pattern: RegExp; getAddress: (text: string) => string };

const webLink: LinkRule = {
  // Notes are HTML, where brackets and quotation marks around an address are written as "&lt;" and the like.
  pattern: /\b(?:https?:\/\/|www\.)(?:(?!&(?:lt|gt|quot|#39);)[^\s<>"])+(?<![.,;:!?)\]'])/i,
  getAddress: (text) => (/^http/i.test(text) ? text : `http://${text}`),
};

const mailLink: LinkRule = {
  pattern: /(?<![\w.+-])[\w.+-]+@[\w-]+(?:\.[\w-]+)+/,
  getAddress: (text) => `mailto:${text}`,
};

const BLANK = /[ \t\u00a0\u2009\u202f]/.source;
const GAP = /[ \u00a0\u2009\u202f.\u2010\u2011-]/.source;
/** Other ways to write on: "030 / 1234567", "0171 – 1234567". */
const WIDE_GAP = `(?:${BLANK}{0,3}[/\\u2010-\\u2015-]${BLANK}{0,3}|${BLANK}{1,3}|\\.)`;
const DIGITS = /(?:\( ?\d{1,4} ?\)|\d)/.source;
const DATE = /(?:\d{1,2}[.-]\d{1,2}[.-]\d{4}|\d{4}-\d{2}-\d{2})(?!\d)/.source;

/** Seven to fifteen digits with nothing before or behind that may belong to them: half a number calls a stranger. */
const telephoneLink: LinkRule = {
  pattern: new RegExp(
    `(?<![\\w/:#&+]|\\d${WIDE_GAP})(?!${DATE})\\+?${DIGITS}(?:${GAP}?${DIGITS}){6,14}(?!\\w|:\\d|${WIDE_GAP}\\d)`,
  ),
  // The zero of "+49 (0)30" is only dialled inside the country.
  getAddress: (text) => `tel:${text.replace(/^(\+.*)\(0\)/, '$1').replace(/[^\d+]/g, '')}`,
};

export const linkRules = { web: webLink, mail: mailLink, telephone: telephoneLink };

/** Links as they are, all other tags, and numbers with some digits in bold, say, which no link can hold whole. */
const leftAlone = {
  pattern:
    /<a\b(?:(?!<a\b)[^])*?<\/a>|\+?\d[\d ().-]{0,20}(?:<\/?(?:b|strong|i|em|u|span)\b[^>]*>[\d ().-]{0,20})+\d|<[^<>]*>/i,
  getAddress: undefined,
};

/** Makes addresses and numbers in an HTML text links. A text can be converted again. */
export function addLinks(html: string): string {
  const parts = findParts(html.replaceAll('&nbsp;', '\u00a0'), [leftAlone, webLink, mailLink, telephoneLink]);
  return parts
    .map(({ text, rule }) => {
      const target = rule === webLink ? ' target="_blank"' : '';
      return rule?.getAddress
        ? `<a href="${rule.getAddress(text)}"${target} rel="noopener noreferrer">${text}</a>`
        : text;
    })
    .join('');
}
