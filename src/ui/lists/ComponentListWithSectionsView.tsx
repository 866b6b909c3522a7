import { useEffect, useRef, type ComponentType, type ReactElement, type RefObject } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { MediumText } from '../texts/MyText';
import { useColorTheme } from '../theme';
import { DISMISS_MODE } from './dismissMode';
import { renderWindow, RowSeparator, type ListOptions } from './ComponentListView';
import { useSlidingListProps, useSlidingRows } from './SlidingRows';
import { drawRow, type OwnRow, type SharedRow } from './rowComponent';

export type Section<Row extends object> = { title: string; data: readonly Row[] };

type SectionsProps<Row extends object> = ListOptions<Row | string> & {
  data: readonly Section<Row>[];
  /** Fill of every section's title. */
  sectionBackgroundColor?: string;
};

/** Titles and rows in one list, as they stand below each other. */
function flattenSections<Row extends object>(sections: readonly Section<Row>[]): (Row | string)[] {
  return sections.flatMap(({ title, data }) => [title, ...data]);
}

function SectionTitle({ title, backgroundColor }: { title: string; backgroundColor: string }) {
  const { darkTint } = useColorTheme();
  return (
    <View style={[styles.title, { backgroundColor }]}>
      <MediumText role="heading" style={[styles.titleText, { color: darkTint }]}>
        {title}
      </MediumText>
    </View>
  );
}

/** A list whose rows slide shows once how long it is. */
function useScrollHint(): RefObject<FlatList<object | string> | null> {
  const list = useRef<FlatList<object | string>>(null);
  const slides = useSlidingRows() !== undefined;
  useEffect(() => {
    if (slides) {
      const timer = setTimeout(() => list.current?.flashScrollIndicators(), 1000);
      return () => clearTimeout(timer);
    }
  }, [slides]);
  return list;
}

/** Records under the titles of their sections. Lines stand between the rows of one section only. */
export function ComponentListWithSectionsView<Row extends object>(
  props: SectionsProps<Row> & OwnRow<Row>,
): ReactElement;
export function ComponentListWithSectionsView<Row extends object, Shared extends object>(
  props: SectionsProps<Row> & SharedRow<Row, Shared>,
): ReactElement;
export function ComponentListWithSectionsView(
  props: SectionsProps<object> & { component: ComponentType<object>; otherProps?: object },
): ReactElement {
  const { data, sectionBackgroundColor = 'transparent', renderSeparator, separatorStyle, keyExtractor } = props;
  const list = useScrollHint();
  const items = flattenSections(data);
  const drawItem = (item: object | string, index: number) => {
    if (typeof item === 'string') {
      return <SectionTitle title={item} backgroundColor={sectionBackgroundColor} />;
    }
    const hasRowAbove = typeof items[index - 1] === 'object';
    return (
      <>
        {renderSeparator === true && hasRowAbove && <RowSeparator style={separatorStyle} />}
        {drawRow(item, props)}
      </>
    );
  };
  return (
    <FlatList
      ref={list}
      {...renderWindow}
      {...useSlidingListProps()}
      key={props.searchText}
      data={items}
      renderItem={({ item, index }) => drawItem(item, index)}
      keyExtractor={(item, index) => keyExtractor?.(item) ?? String(index)}
      ListHeaderComponent={props.header}
      ListFooterComponent={props.footer}
      style={props.containerStyle}
      keyboardShouldPersistTaps={props.keyboardShouldPersistTaps ?? 'handled'}
      keyboardDismissMode={props.keyboardDismissMode ?? DISMISS_MODE}
    />
  );
}

const styles = StyleSheet.create({
  title: { alignItems: 'center', paddingTop: 10, paddingBottom: 5 },
  titleText: { fontWeight: '600' },
});
