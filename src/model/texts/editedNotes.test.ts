import { expect, test } from 'vitest';
import { getNotesToEdit, readEditedNotes } from './editedNotes.ts';
import { readNotes } from './notes.ts';

const LINK = '<a href="http://www.a.de" target="_blank" rel="noopener noreferrer">www.a.de</a>';

test.each<[what: string, notes: string, shown: string]>([
  ['plain lines', 'a\n\n<b', '<p>a</p><p></p><p>&lt;b</p>'],
  ['looks', '<div><b>a</b> <i><u>b</u></i></div>', '<p><strong>a</strong> <u><em>b</em></u></p>'],
  ['no scripts', '<p onclick="x()">a<script>x()</script><img src=x onerror=x()></p>', '<p>a</p>'],
  ['no links to scripts', '<p><a href="javascript:x()">a</a></p>', '<p>a</p>'],
  ['links that only their text makes', `<p>${LINK}</p>`, '<p>www.a.de</p>'],
  ['links with words', '<p><a href="https://a.de/?b&amp;c">a</a></p>', '<p><a href="https://a.de/?b&amp;c">a</a></p>'],
  [
    'lists in lists',
    '<ul><li>a<ol><li>b</li><li>c</li></ol></li><li>d</li></ul><ol><li>e</li></ol>',
    '<ul><li><p>a</p><ol><li><p>b</p></li><li><p>c</p></li></ol></li><li><p>d</p></li></ul><ol><li><p>e</p></li></ol>',
  ],
])('the editor gets %s, which are saved as they look', (_, notes, shown) => {
  expect(getNotesToEdit(notes)).toBe(shown);
  const saved = readEditedNotes(shown);
  expect(saved).toMatch(/^<(p|ul)>/);
  expect(readNotes(saved)).toEqual(readNotes(notes));
  expect(readEditedNotes(getNotesToEdit(saved))).toBe(saved);
});

test.each<[html: string, saved: string]>([
  ['<p></p>', ''],
  ['<ul><li><p> </p></li></ul><p></p>', ''],
  ['<p>www.a.de</p>', `<p>${LINK}</p>`],
  ['<p>030-123-4567</p>', '<p><a href="tel:0301234567" rel="noopener noreferrer">030-123-4567</a></p>'],
  ['<p>a</p><p></p><p>b</p><ul><li><p></p></li></ul><p></p>', '<p>a</p><p><br></p><p>b</p>'],
])('%s is saved as "%s"', (html, saved) => {
  expect(readEditedNotes(html)).toBe(saved);
});
