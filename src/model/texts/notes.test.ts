import { expect, test } from 'vitest';
import { getNotesAsText, getShownNotes, readNotes, type NoteLine, type NotePart } from './notes.ts';

/** "[bold]text(address)", lines apart. */
function show(notes: string): string[] {
  const showPart = ({ text, looks, address }: NotePart) =>
    `${looks.length > 0 ? `[${looks.join(' ')}]` : ''}${text}${address ? `(${address})` : ''}`;
  const showLine = ({ marker, depth, parts }: NoteLine) =>
    `${'  '.repeat(depth)}${marker && `${marker} `}${parts.map(showPart).join('')}`;
  return readNotes(notes).map(showLine);
}

test.each<[what: string, notes: string, lines: string[]]>([
  ['plain lines', 'Take two\n\nwith water', ['Take two', '', 'with water']],
  ['a number in a plain line', 'Call\n201-555-0101', ['Call', '201-555-0101(tel:2015550101)']],
  ['no links in HTML', '<p>201-555-0101</p>', ['201-555-0101']],
  ['signs that open no tag', 'a < b <3 <name> <ann@b.de>', ['a < b <3 <name> <ann@b.de(mailto:ann@b.de)>']],
  ['a first line outside its block', 'One<div>two <b>three</b></div>', ['One', 'two [bold]three']],
  ['an empty line', '<div>a<br></div>\n<div><br></div> <div>b</div>', ['a', '', 'b']],
  ['lists', '<ol><li>a<ul><li><p>b</p></li></ul></li><li><br></li></ol>c', ['  1. a', '    • b', '  2. ', 'c']],
  ['looks that cross', '<p><b>a<i>b</b>c</i>d</b></p>', ['[bold]a[bold italic]b[italic]cd']],
  [
    'signs written as entities',
    '<p>&lt;b&gt; &amp;amp; &#8364;&nbsp;&bogus; &#x110000;</p>',
    ['<b> &amp; €\u00a0&bogus; '],
  ],

  ['no script, style or comment', '<p>a<script>b()</script><style>c{}</style><!-- <b> -->d</p>', ['ad']],
  ['no script without an end', '<p>a</p><SCRIPT src=x>b()', ['a']],
  ['only the text of other elements', '<p><img src=x onerror=b()><svg onload=b()><h1 title=">">a</h1></p>', ['a']],
  ['an image in plain notes', ' a <img src="x" onerror="b()"> b', ['a b']],
  ['an address alone', '<p><a onclick="b()" data-href="tel:1" HREF=\'https://a.de\'>a</a></p>', ['a(https://a.de)']],
  [
    'no other kinds of address',
    '<p><a href="javascript:b()">a</a><a href=" java&#10;script:b()">b</a><a href="file:///etc">c</a></p>',
    ['abc'],
  ],
])('notes show %s', (_, notes, lines) => expect(show(notes)).toEqual(lines));

test('a page shows two empty lines in a row, and as many lines as it has time for', () => {
  const showLines = (lines: NoteLine[]) => lines.map(({ parts }) => parts.map(({ text }) => text).join(''));
  const notes = `a${'\n'.repeat(4)}b\n\u200b\n\u00a0\n\n\n\nc\nd`;
  expect(showLines(getShownNotes(notes))).toEqual(['a', '', '', 'b', '\u200b', '\u00a0', 'c', 'd']);
  expect(getShownNotes('a\n'.repeat(30_000), 300)).toHaveLength(300);
});

test('as text they keep lines and lists', () => {
  expect(getNotesAsText('<div>Take <b>two</b></div><ul><li>now</li></ul>')).toBe('Take two\n• now');
});

test('notes made to be slow are read at once', () => {
  const begin = process.threadCpuUsage().user; // microseconds, which other work on the machine does not lengthen
  for (const part of ['<a ', '<a "', '<!', '<script', '&#', '<a href=', '<p', '<b>', '1 ', '<!--']) {
    readNotes(part.repeat(30_000));
    readNotes(`<div>${part.repeat(30_000)}`);
  }
  readNotes(`<div><a${'('.repeat(100_000)}`);
  expect(process.threadCpuUsage().user - begin).toBeLessThan(2_000_000);
});
