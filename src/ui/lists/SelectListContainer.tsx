import { useEffect, useEffectEvent, useState, type ComponentType } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ScreenEvents } from '../../core/constants/options';
import type { EventEmitter } from '../../core/EventEmitter';
import { CommonStyles } from '../CommonStyles';
import { Touchable } from '../controls/Touchable';
import { Icon } from '../icons/Icon';
import { useColorTheme } from '../theme';
import { ComponentListView } from './ComponentListView';

/** The screen that holds a list tells it through an emitter of its own that the user is done. */
export type SelectListEvents = { [ScreenEvents.SELECT_LIST_DONE]: [] };

type WithId = { id: string };

type SelectListProps<Item extends WithId> = {
  items: readonly Item[];
  /** Chosen at first. Later changes do not count. */
  selectedItems: readonly Item[];
  itemComponent: ComponentType<Item>;
  /** Several may be chosen, in the order in which they were tapped. */
  multiSelect?: boolean;
  onSelectItem?: (item: Item) => void;
  onDone: (selection: Item[]) => void;
  eventEmitter: EventEmitter<SelectListEvents>;
  containerStyle?: StyleProp<ViewStyle>;
};

type SelectListItemProps<Item extends WithId> = {
  item: Item;
  selected: boolean;
  itemComponent: ComponentType<Item>;
  isRadio: boolean;
  onSelectItem: (item: Item, selected: boolean) => void;
};

/** What is chosen after a tap on an item. */
export function changeSelection<Item extends WithId>(
  selection: readonly Item[],
  item: Item,
  selected: boolean,
  multiSelect: boolean,
): Item[] {
  if (!multiSelect) {
    return [item];
  }
  return selected ? [...selection, item] : selection.filter(({ id }) => id !== item.id);
}

function SelectListItem<Item extends WithId>({
  item,
  selected,
  itemComponent: ItemComponent,
  isRadio,
  onSelectItem,
}: SelectListItemProps<Item>) {
  const { listItemSelectedColor, darkTint } = useColorTheme();
  return (
    <Touchable
      role={isRadio ? 'radio' : 'checkbox'}
      aria-checked={selected}
      onPress={() => onSelectItem(item, !selected)}
      style={[CommonStyles.listItemContainer, selected && { backgroundColor: listItemSelectedColor }]}
    >
      <View style={styles.item}>
        <ItemComponent {...item} />
      </View>
      {selected && <Icon name="ic_done" size={15} color={darkTint} style={styles.check} />}
    </Touchable>
  );
}

/** A list to choose one or several records from. */
export function SelectListContainer<Item extends WithId>({
  items,
  selectedItems,
  itemComponent,
  multiSelect = true,
  onSelectItem,
  onDone,
  eventEmitter,
  containerStyle,
}: SelectListProps<Item>) {
  const [selection, setSelection] = useState<readonly Item[]>(selectedItems);
  const finish = useEffectEvent(() => onDone([...selection]));

  useEffect(() => {
    const listener = eventEmitter.addListener(ScreenEvents.SELECT_LIST_DONE, finish);
    return () => listener.remove();
  }, [eventEmitter]);

  const select = (item: Item, selected: boolean) => {
    setSelection(changeSelection(selection, item, selected, multiSelect));
    onSelectItem?.(item);
  };

  return (
    <View style={[styles.list, containerStyle]}>
      <ComponentListView
        component={SelectListItem<Item>}
        data={items.map((item) => ({ item, selected: selection.some(({ id }) => id === item.id) }))}
        otherProps={{ itemComponent, isRadio: !multiSelect, onSelectItem: select }}
        renderSeparator
        separatorStyle={styles.separator}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  item: { flex: 1 },
  check: { marginHorizontal: 10 },
  separator: { marginLeft: 10 },
});
