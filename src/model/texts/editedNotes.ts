import { addLinks } from '../../core/texts/textLinks.ts';
import { readNotes, type NoteLine, type NoteLook, type NotePart } from './notes.ts';

// Notes on their way into their editor and back: both times only what the notes view shows gets through.

const tags: Record<NoteLook, string> = { bold: 'strong', italic: 'em', underlined: 'u' };

const escape = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;').replaceAll('"', '&quot;');

/** Links that follow from their text are made anew when the notes are saved: they always lead where the text says. */
const isLinkByItself = (html: string): boolean => /^<a [^>]*>[^<]*<\/a>$/.test(addLinks(html));

function writePart({ text, looks, address }: NotePart): string {
  const html = escape(text);
  const linked = address && !isLinkByItself(html) ? `<a href="${escape(address)}">${html}</a>` : html;
  return looks.reduce((inner, look) => `<${tags[look]}>${inner}</${tags[look]}>`, linked);
}

function writeLines(lines: NoteLine[]): string {
  let html = '';
  const lists: string[] = [];
  const closeList = () => {
    html += `</li></${lists.pop()}>`;
  };
  const openList = (list: string) => {
    lists.push(list);
    html += `<${list}><li>`;
  };
  for (const { marker, depth, parts } of lines) {
    const list = marker === '•' || marker === '' ? 'ul' : 'ol';
    while (lists.length > depth) {
      closeList();
    }
    if (lists.length < depth) {
      while (lists.length < depth) {
        openList(list);
      }
    } else if (marker && (lists.at(-1) !== list || marker === '1.')) {
      closeList();
      openList(list);
    } else if (marker) {
      html += '</li><li>';
    }
    html += `<p>${parts.map(writePart).join('') || '<br>'}</p>`;
  }
  while (lists.length > 0) {
    closeList();
  }
  return html;
}

/** The stored notes for the editor, to which an empty paragraph is a line already. */
export const getNotesToEdit = (notes: string): string => writeLines(readNotes(notes)).replaceAll('<br>', '');

const hasWords = ({ parts }: NoteLine): boolean => parts.some(({ text }) => text.trim() !== '');

/** The notes to store, of the HTML that the editor gives. What follows the last word is left out. */
export function readEditedNotes(html: string): string {
  const lines = readNotes(html.replaceAll('<p></p>', '<p><br></p>'));
  return addLinks(writeLines(lines.slice(0, lines.findLastIndex(hasWords) + 1)));
}
