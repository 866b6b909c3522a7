import { useEffect, useEffectEvent, useRef, type ComponentType, type ReactElement } from 'react';
import { FlatList, View, type StyleProp, type ViewStyle } from 'react-native';
import { GlobalConfig } from '../../core/GlobalConfig';
import { phone } from '../../core/phone';
import { useColorTheme } from '../theme';
import { DISMISS_MODE } from './dismissMode';
import { PullToRefresh } from './PullToRefresh';
import { useSlidingListProps } from './SlidingRows';
import { drawRow, type OwnRow, type SharedRow } from './rowComponent';
import { HAIRLINE } from '../hairline';

/** Both lists keep rows around the visible part laid out, and add new ones in batches. */
export const renderWindow = {
  windowSize: GlobalConfig.listWindowSize,
  maxToRenderPerBatch: 3,
  updateCellsBatchingPeriod: GlobalConfig.listUpdateCellsBatchingPeriod,
  removeClippedSubviews: phone.os === 'android',
};

type Layout = { length: number; offset: number; index: number };

export type ListOptions<Item> = {
  renderSeparator?: boolean;
  separatorStyle?: StyleProp<ViewStyle>;
  header?: ReactElement;
  footer?: ReactElement;
  containerStyle?: StyleProp<ViewStyle>;
  keyExtractor?: (item: Item) => string;
  /** What the rows were found by: each new text starts at the top, and draws no more than fits on the screen. */
  searchText?: string;
  keyboardShouldPersistTaps?: 'handled' | 'always' | 'never';
  keyboardDismissMode?: 'on-drag' | 'none' | 'interactive';
};

type ListProps<Row extends object> = ListOptions<Row> & {
  data: readonly Row[];
  /** Stands in place of the rows when there are none. */
  emptyView?: ReactElement;
  onRefresh?: () => void;
  refreshing?: boolean;
  horizontal?: boolean;
  inverted?: boolean;
  numColumns?: number;
  initialNumToRender?: number;
  getItemLayout?: (data: ArrayLike<Row> | null | undefined, index: number) => Layout;
  /** Gets the list, so that its owner can scroll it, and null when it goes. */
  storeRef?: (list: FlatList<Row> | null) => void;
};

type SeparatorProps = { style?: StyleProp<ViewStyle> };

export function RowSeparator({ style }: SeparatorProps) {
  const { mediumTint } = useColorTheme();
  return <View style={[{ height: HAIRLINE, backgroundColor: mediumTint }, style]} />;
}

/** Draws one component for each record: a list, a strip or a grid. */
export function ComponentListView<Row extends object>(props: ListProps<Row> & OwnRow<Row>): ReactElement;
export function ComponentListView<Row extends object, Shared extends object>(
  props: ListProps<Row> & SharedRow<Row, Shared>,
): ReactElement;
export function ComponentListView(
  props: ListProps<object> & { component: ComponentType<object>; otherProps?: object },
): ReactElement {
  const { data, renderSeparator, separatorStyle, containerStyle, keyExtractor, searchText, storeRef } = props;
  const { onRefresh, refreshing = false, numColumns = 1 } = props;
  const list = useRef<FlatList<object>>(null);
  const retry = useRef<ReturnType<typeof setTimeout>>(undefined);
  const tellOwner = useEffectEvent((attached: FlatList<object> | null) => storeRef?.(attached));
  useEffect(() => {
    tellOwner(list.current);
    return () => {
      clearTimeout(retry.current);
      tellOwner(null);
    };
  }, [searchText]);

  // A row far away has no place yet: the way to the end gives it one.
  const scrollAgain = ({ index }: { index: number }) => {
    list.current?.scrollToEnd();
    retry.current = setTimeout(() => list.current?.scrollToIndex({ index, animated: true }), 100);
  };

  return (
    <PullToRefresh onRefresh={onRefresh} refreshing={refreshing}>
      <FlatList
        {...renderWindow}
        {...useSlidingListProps()}
        key={searchText}
        ref={list}
        data={data}
        renderItem={({ item }) => drawRow(item, props)}
        keyExtractor={(item, index) => keyExtractor?.(item) ?? String(index)}
        ItemSeparatorComponent={renderSeparator === true ? <RowSeparator style={separatorStyle} /> : undefined}
        ListHeaderComponent={props.header}
        ListFooterComponent={props.footer}
        ListEmptyComponent={props.emptyView}
        style={containerStyle}
        onRefresh={onRefresh}
        refreshing={refreshing}
        horizontal={props.horizontal}
        inverted={props.inverted}
        numColumns={numColumns}
        initialNumToRender={props.initialNumToRender}
        getItemLayout={props.getItemLayout}
        onScrollToIndexFailed={scrollAgain}
        keyboardShouldPersistTaps={props.keyboardShouldPersistTaps ?? 'handled'}
        keyboardDismissMode={props.keyboardDismissMode ?? DISMISS_MODE}
      />
    </PullToRefresh>
  );
}
