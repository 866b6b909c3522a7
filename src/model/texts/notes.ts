import { hasVisibleText } from '../../core/texts/visibleText.ts';
import { convertToHtmlIfInPlainText, readMarkup } from './noteMarkup.ts';

/*
 * Other people's phones wrote the notes, so their HTML is never shown as such. It is read into lines of plain parts, and
 * what this file does not name is left out.
 */

const looks = { b: 'bold', strong: 'bold', i: 'italic', em: 'italic', u: 'underlined' } as const;
const isLook = (tag: string): tag is keyof typeof looks => Object.hasOwn(looks, tag);

export type NoteLook = (typeof looks)[keyof typeof looks];
const LOOKS = ['bold', 'italic', 'underlined'] as const;

/** `address`: opens when the part is tapped. */
export type NotePart = { text: string; looks: NoteLook[]; address?: string | undefined };

/** `marker`: "1." or "•" before an item of a list. `depth`: how many lists the line stands in. */
export type NoteLine = { marker: string; depth: number; parts: NotePart[] };

type List = { isNumbered: boolean; count: number };

/** Collects parts into lines. A block begins and ends a line, but two blocks have none between them. */
function createLines() {
  const lines: NoteLine[] = [];
  const lists: List[] = [];
  let marker = '';
  let parts: NotePart[] = [];
  const endLine = () => {
    lines.push({ marker, depth: lists.length, parts });
    marker = '';
    parts = [];
  };
  const endBlock = () => {
    if (parts.length > 0) {
      endLine();
    }
  };
  return {
    lines,
    endLine,
    endBlock,
    /** Of spaces that meet only the first is left, and none where a line begins. */
    add(part: NotePart) {
      const isAfterSpace = parts.at(-1)?.text.endsWith(' ') ?? true;
      const text = isAfterSpace ? part.text.replace(/^ /, '') : part.text;
      if (text) {
        parts.push({ ...part, text });
      }
    },
    beginList(isNumbered: boolean) {
      endBlock();
      lists.push({ isNumbered, count: 0 });
    },
    endList() {
      endBlock();
      lists.pop();
    },
    beginItem() {
      endBlock();
      const list = lists.at(-1);
      marker = list?.isNumbered ? `${++list.count}.` : '•';
    },
    endItem() {
      if (marker) {
        endLine();
      } else {
        endBlock();
      }
    },
  };
}

export function readNotes(notes: string): NoteLine[] {
  const collected = createLines();
  const open: Record<NoteLook, number> = { bold: 0, italic: 0, underlined: 0 };
  let address: string | undefined;

  const readTag = (tag: string, isEnd: boolean, target: string | undefined) => {
    switch (tag) {
      case 'a':
        address = isEnd ? undefined : target;
        break;
      case 'br':
        collected.endLine();
        break;
      case 'div':
      case 'p':
        collected.endBlock();
        break;
      case 'li':
        (isEnd ? collected.endItem : collected.beginItem)();
        break;
      case 'ul':
      case 'ol':
        if (isEnd) {
          collected.endList();
        } else {
          collected.beginList(tag === 'ol');
        }
        break;
    }
  };

  for (const token of readMarkup(convertToHtmlIfInPlainText(notes))) {
    if ('text' in token) {
      collected.add({
        text: token.text.replace(/[ \t\r\n]+/g, ' '),
        looks: LOOKS.filter((look) => open[look] > 0),
        address,
      });
    } else if (isLook(token.tag)) {
      const look = looks[token.tag];
      open[look] = Math.max(0, open[look] + (token.isEnd ? -1 : 1));
    } else {
      readTag(token.tag, token.isEnd, token.address);
    }
  }
  collected.endBlock();
  return collected.lines;
}

const MOST_EMPTY_LINES = 2;

/** The lines that a page shows: however many empty ones somebody put in, the rest of the page stays in reach. */
export function getShownNotes(notes: string, mostLines = Infinity): NoteLine[] {
  let empty = 0;
  const shown = readNotes(notes).filter(({ marker, parts }) => {
    const isEmpty = !marker && !parts.some(({ text }) => hasVisibleText(text));
    empty = isEmpty ? empty + 1 : 0;
    return empty <= MOST_EMPTY_LINES;
  });
  return shown.slice(0, mostLines);
}

/** The notes without any form, for other apps. */
export function getNotesAsText(notes: string): string {
  const describe = ({ marker, parts }: NoteLine) => [marker, parts.map(({ text }) => text).join('')];
  return readNotes(notes)
    .map((line) => describe(line).filter(Boolean).join(' ').trimEnd())
    .join('\n');
}
