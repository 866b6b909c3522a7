import type { ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { I18n } from '../../core/I18n';
import { findByName } from '../../core/Utils';
import { CommonStyles } from '../../ui/CommonStyles';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { MyText } from '../../ui/texts/MyText';
import { ChoiceRow, type Choice } from './ChoiceRow';

type ChoiceListProps = {
  /** All that can be chosen. */
  choices: readonly Omit<Choice, 'selected'>[];
  selectedIds: readonly string[];
  onSelect: (id: string, select: boolean) => void;
  searchText: string;
  /** The word for what is listed. */
  type: 'contacts' | 'groups';
  /** In place of the rows when there is nothing to search through. */
  emptyView?: ReactElement;
};

/** Of all choices those whose name holds the text. */
function find({ choices, selectedIds, searchText }: ChoiceListProps): Choice[] {
  const selected = new Set(selectedIds);
  return findByName(choices, searchText).map((choice) => ({ ...choice, selected: selected.has(choice.id) }));
}

export function Message({ text }: { text: string }) {
  return <MyText style={styles.message}>{text}</MyText>;
}

export function ChoiceList(props: ChoiceListProps) {
  const { onSelect, searchText, type, emptyView } = props;
  const nothingFound = <Message text={I18n.t('noSearchResultsFound', { type })} />;
  return (
    <ComponentListView
      key={type}
      searchText={searchText}
      data={find(props)}
      component={ChoiceRow}
      otherProps={{ onSelect }}
      keyExtractor={({ id }) => id}
      renderSeparator
      separatorStyle={styles.separator}
      emptyView={searchText ? nothingFound : (emptyView ?? nothingFound)}
      containerStyle={CommonStyles.sceneContainer}
    />
  );
}

const styles = StyleSheet.create({
  separator: { marginLeft: 48 },
  message: { textAlign: 'center', margin: 20 },
});
