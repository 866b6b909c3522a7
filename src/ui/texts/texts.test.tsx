import { render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { expect, test } from 'vitest';
import { escapeRegExp } from '../../core/Utils';
import { Theme } from '../theme';
import { findParts } from './findParts';
import { shortenTitle } from './HeaderTitle';
import { BigText, LabelText, MyText } from './MyText';
import { CONTACT_RULES, WEB_ADDRESS_RULE } from './ParsedText';

test.each([
  ['exactly as long as it fits', 18, 'exactly as long...'],
  ['just eighteen long', 18, 'just eighteen long'],
  ['Registration', 9, 'Regist...'],
  ['', 9, ''],
])('the title %j in %i characters is %j', (title, length, shown) => {
  expect(shortenTitle(title, length)).toBe(shown);
});

const change = { pattern: new RegExp(escapeRegExp('(change)')) };

test.each([
  ['See https://quorel.app/faq.', CONTACT_RULES, ['https://quorel.app/faq']],
  ['www.quorel.app, or write to anna.b@quorel.app', CONTACT_RULES, ['www.quorel.app', 'anna.b@quorel.app']],
  ['Call +49 170 1234567 or (030) 123-4567 at 7:45 on 22.12.', CONTACT_RULES, ['+49 170 1234567', '(030) 123-4567']],
  ['write to anna@www.quorel.app', [WEB_ADDRESS_RULE], ['www.quorel.app']],
  ['80% volume (change)', [change], ['(change)']],
  ['nothing here', CONTACT_RULES, []],
])('%j holds %#', (text, rules, found) => {
  const parts = findParts(text, rules);
  expect(parts.filter((part) => part.rule).map((part) => part.text)).toEqual(found);
  expect(parts.map((part) => part.text).join('')).toBe(text);
});

test('texts take the colours in force, and what the caller says wins', async () => {
  const texts = (
    <>
      <MyText>plain</MyText>
      <LabelText style={{ color: 'red', fontSize: 20 }}>label</LabelText>
      <BigText>big</BigText>
    </>
  );
  const lookOf = (text: string) => StyleSheet.flatten(screen.getByText(text).props.style);
  await render(<Theme colorScheme="autoLight">{texts}</Theme>);
  expect(lookOf('plain')).toMatchObject({ color: '#212121', fontSize: 16 });
  await screen.rerender(<Theme colorScheme="autoDark">{texts}</Theme>);
  expect(lookOf('plain')).toMatchObject({ color: '#f7f7f7' });
  expect(lookOf('label')).toMatchObject({ color: 'red', fontSize: 20 });
  expect(screen.getByText('big').props.maxFontSizeMultiplier).toBe(1.3);
});
