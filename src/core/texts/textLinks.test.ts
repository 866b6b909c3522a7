import { expect, test } from 'vitest';
import { addLinks, findParts, linkRules } from './textLinks.ts';

const { web, mail, telephone } = linkRules;

test.each([
  ['See https://quorel.app/faq.', 'https://quorel.app/faq'],
  ['www.quorel.app, or write to anna.b@www.quorel.app', 'http://www.quorel.app', 'mailto:anna.b@www.quorel.app'],
  ['https://quorel.app/5551234567?to=anna@quorel.app', 'https://quorel.app/5551234567?to=anna@quorel.app'],
  ['5551234567@quorel.app', 'mailto:5551234567@quorel.app'],
  ['Call +49 171 1234567 or (030) 123-4567 at 7:45 on 22.12.', 'tel:+491711234567', 'tel:0301234567'],
  ['+49 (0)30 123.4567', 'tel:+49301234567'],
  ['5551234567, 5557654321\n5550001111', 'tel:5551234567', 'tel:5557654321', 'tel:5550001111'],
  ['1. 0171 1234567\n2) 0171 7654321', 'tel:01711234567', 'tel:01717654321'],
  ['22.12.2026 10:30, 2026-12-22, 12 22 2026 10:30'],
  ['longer than any number: 1234 5678 9012 3456, +1234567890123456'],
  ['030 / 1234567, 0171 \u2013 1234567, 0171  1234567, 030 1234567 - 12, 030 1234567/68'],
  ['0171\u202f1234567, ( 030 ) 123\u20114567', 'tel:01711234567', 'tel:0301234567'],
  ['a555123456, 5551234567b, 030/1234567, #5551234567, 555s123s4567'],
])('%j links to %s %s', (text, ...addresses) => {
  const parts = findParts(text, [web, mail, telephone]);
  expect(parts.flatMap((part) => part.rule?.getAddress(part.text) ?? [])).toEqual(addresses);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

const link = (address: string, text: string, target = '') =>
  `<a href="${address}"${target} rel="noopener noreferrer">${text}</a>`;

test.each([
  ['<p>+49 171 1234567</p>', `<p>${link('tel:+491711234567', '+49 171 1234567')}</p>`],
  ['&lt;www.x.org&gt;', `&lt;${link('http://www.x.org', 'www.x.org', ' target="_blank"')}&gt;`],
  [
    '<b>anna@x.org</b><br>5551234567',
    `<b>${link('mailto:anna@x.org', 'anna@x.org')}</b><br>${link('tel:5551234567', '5551234567')}`,
  ],
  ['555&nbsp;123&nbsp;4567', link('tel:5551234567', '555\u00a0123\u00a04567')],
  ['+49 <b>171 1234567</b>', '+49 <b>171 1234567</b>'],
  [
    '<a href="https://x.org/5551234567">call <i>5551234567</i></a>',
    '<a href="https://x.org/5551234567">call <i>5551234567</i></a>',
  ],
  ['<img src="https://x.org/5551234567.png">', '<img src="https://x.org/5551234567.png">'],
])('links in %s', (html, expected) => {
  expect(addLinks(html)).toBe(expected);
  expect(addLinks(expected)).toBe(expected);
});
