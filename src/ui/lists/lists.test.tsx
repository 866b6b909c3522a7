import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useEffect, type ReactElement } from 'react';
import { Text, TextInput } from 'react-native';
import { expect, test, vi } from 'vitest';
import { EventEmitter } from '../../core/EventEmitter';
import { ComponentListView } from './ComponentListView';
import { ComponentListWithSectionsView } from './ComponentListWithSectionsView';
import { SelectListContainer, type SelectListEvents } from './SelectListContainer';

type Item = { id: string; name: string };

const items: Item[] = ['a', 'b', 'c'].map((id) => ({ id, name: `Item ${id}` }));
const Row = ({ name }: { name: string }) => <Text>{name}</Text>;

test('what all rows share wins over the fields of a record', async () => {
  await render(<ComponentListView data={items} component={Row} otherProps={{ name: 'shared' }} />);
  expect(screen.getAllByText('shared')).toHaveLength(3);
});

test('a section without rows keeps its title', async () => {
  const sections = [
    { title: 'Upcoming', data: items.slice(0, 1) },
    { title: 'Later', data: [] },
  ];
  await render(<ComponentListWithSectionsView data={sections} component={Row} />);
  expect(screen.getAllByText(/./).map((text) => text.props.children)).toEqual(['Upcoming', 'Item a', 'Later']);
});

test.each([
  ['a list', (field: ReactElement) => <ComponentListView data={items} component={Row} header={field} footer={field} />],
  ['an empty list', (field: ReactElement) => <ComponentListView data={[]} component={Row} emptyView={field} />],
  [
    'a list with sections',
    (field: ReactElement) => <ComponentListWithSectionsView data={[]} component={Row} header={field} footer={field} />,
  ],
])('a field around the rows of %s keeps the keyboard when the list is drawn again', async (_, drawWith) => {
  const mounted = vi.fn();
  const Field = () => {
    useEffect(() => mounted(), []);
    return <TextInput />;
  };
  await render(drawWith(<Field />));
  const fields = mounted.mock.calls.length;
  await screen.rerender(drawWith(<Field />));
  expect(fields).toBeGreaterThan(0);
  expect(mounted).toHaveBeenCalledTimes(fields);
});

test.each([
  ['several, in the order of the taps', true, ['c', 'b', 'a', 'c'], ['b', 'a']],
  ['several, none touched', true, [], ['a', 'gone']],
  ['one: the last tapped', false, ['c', 'b'], ['b']],
  ['one: a second tap leaves it chosen', false, ['b', 'b'], ['b']],
])('choosing %s', async (_what, multiSelect, taps, chosen) => {
  const eventEmitter = new EventEmitter<SelectListEvents>();
  const onDone = vi.fn();
  const { unmount } = await render(
    <SelectListContainer
      items={items}
      selectedItems={taps.length ? [] : [items[0], { id: 'gone', name: '' }].filter((item) => item !== undefined)}
      itemComponent={Row}
      multiSelect={multiSelect}
      onDone={onDone}
      eventEmitter={eventEmitter}
    />,
  );
  for (const id of taps) {
    await fireEvent.press(screen.getByText(`Item ${id}`));
  }
  await act(async () => eventEmitter.emit('selectListDone'));
  expect(onDone.mock.calls).toEqual([[chosen.map((id) => expect.objectContaining({ id }))]]);

  await unmount();
  eventEmitter.emit('selectListDone');
  expect(onDone).toHaveBeenCalledOnce();
});
