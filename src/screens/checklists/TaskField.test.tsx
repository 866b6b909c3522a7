import { fireEvent, render, screen } from '@testing-library/react-native';
import { expect, test } from 'vitest';
import { limits } from '../../core/limits';
import { TaskField } from './TaskField';

const full = 'x'.repeat(limits.maxTaskLength);

test.each([
  ['a line break at the end submits', 'Milk', 'Milk\n', 'submit Milk'],
  ['in place of a selection, too', 'Milk and eggs', 'Milk\n', 'submit Milk'],
  ['elsewhere it stays', 'Milkeggs', 'Milk\neggs', 'Milk\neggs'],
  ['deleting what stood behind it submits nothing', 'Milk\ne', 'Milk\n', 'Milk\n'],
  ['a line pasted whole is not lost', '', 'Milk\n', 'submit Milk'],
  ['no text is longer than the backend takes', full, `${full}y`, full],
  ['a full one is submitted, too', full, `${full}\n`, `submit ${full}`],
])('%s', async (_, before, typed, expected) => {
  let result = '';
  const keep = (text: string) => (result = text);
  await render(<TaskField text={before} onChange={keep} onSubmit={(text) => keep(`submit ${text}`)} />);
  await fireEvent.changeText(screen.getByLabelText('Type to add task'), typed);
  expect(result).toBe(expected);
});
