export type TextRule = {
  pattern: RegExp;
  /** What a tap on the part does, if anything. */
  onPress?: (part: string) => void;
};

export type TextPart = { text: string; rule?: TextRule };

export const WEB_ADDRESS = /(?:https?:\/\/|www\.)[^\s<>"]+[^\s<>".,;:!?)\]']/gi;
export const EMAIL_ADDRESS = /[\w.+-]+@[\w-]+(?:\.[\w-]+)+/g;
export const PHONE_NUMBER = /(?<![\w/])\+?(?:\(\d{1,4}\)|\d)(?:[\s().-]{0,2}\d){6,14}(?!\w)/g;

function splitPart(text: string, rule: TextRule): TextPart[] {
  const pattern = new RegExp(rule.pattern.source, [...new Set(`g${rule.pattern.flags}`)].join(''));
  const parts: TextPart[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(pattern)) {
    parts.push({ text: text.slice(end, index) }, { text: found, rule });
    end = index + found.length;
  }
  parts.push({ text: text.slice(end) });
  return parts.filter((part) => part.text !== '');
}

/** Cuts a text into plain parts and those that rules pick out. What an earlier rule took, a later one leaves alone. */
export function findParts(text: string, rules: readonly TextRule[]): TextPart[] {
  return rules.reduce<TextPart[]>(
    (parts, rule) => parts.flatMap((part) => (part.rule ? [part] : splitPart(part.text, rule))),
    [{ text }],
  );
}
