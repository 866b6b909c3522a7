import { render, screen } from '@testing-library/react-native';
import { expect, test } from 'vitest';
import { AvatarWithInitials } from './AvatarWithInitials';

test.each([
  ['Anna Bell', 'AB'],
  ['Jo', 'J'],
  ['Александр Петров', 'АП'],
  ['山田太郎', '山'],
  ['佐藤 花子', '佐花'],
  ['김민준'.normalize('NFD'), '김'],
  ['Папа (работа)', 'ПР'],
  ['👩🏽 Mum 🎸', 'M'],
  ['🇩🇪', '🇩🇪'],
])('the disc of "%s" has room for %s', async (name, letters) => {
  await render(<AvatarWithInitials name={name} size={36} />);
  expect(screen.getByText(letters, { includeHiddenElements: true })).toBeTruthy();
});
