import { fireEvent, render, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { expect, test, vi } from 'vitest';
import { escapeRegExp } from '../../core/Utils';
import { share } from '../../platform/share';
import { Theme } from '../theme';
import { shortenTitle } from './HeaderTitle';
import { BigText, LabelText, MyText } from './MyText';
import { CONTACT_RULES, ParsedText } from './ParsedText';

test.each([
  ['exactly as long as it fits', 18, 'exactly as long...'],
  ['just eighteen long', 18, 'just eighteen long'],
  ['Registration', 9, 'Regist...'],
  ['', 9, ''],
])('the title %j in %i characters is %j', (title, length, shown) => {
  expect(shortenTitle(title, length)).toBe(shown);
});

test('a tap on a part does what its rule says, and opens a link', async () => {
  const openAddress = vi.spyOn(share, 'openAddress').mockResolvedValue();
  const onChange = vi.fn();
  const rules = [...CONTACT_RULES, { pattern: new RegExp(escapeRegExp('(change)')), onPress: onChange }];
  await render(<ParsedText rules={rules}>80% volume (change), or call +49 (0)30 1234567</ParsedText>);
  await fireEvent.press(screen.getByText('(change)'));
  await fireEvent.press(screen.getByText('+49 (0)30 1234567'));
  expect(onChange).toHaveBeenCalledExactlyOnceWith('(change)');
  expect(openAddress).toHaveBeenCalledExactlyOnceWith('tel:+49301234567');
  openAddress.mockRestore();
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
