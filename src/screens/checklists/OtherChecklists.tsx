import { useNavigation } from '@react-navigation/native';
import { Keyboard, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import { countTasks, getChecklistName } from '../../model/checklist/tasks';
import type { Checklist } from '../../model/records/checklist';
import type { Dispatch } from '../../state/store';
import { removeChecklist } from '../../sync/checklists/changes';
import { SeparatorWithTitle } from '../../ui/controls/lines';
import { usePressedTile } from '../../ui/controls/pressedTile';
import { Touchable } from '../../ui/controls/Touchable';
import { push } from '../../ui/navigation/stack';
import { MediumText, SecondaryText } from '../../ui/texts/MyText';
import { DeletableRow, placeInTile, type PlaceInTile } from './DeletableRow';

function ChecklistRow({ isFirst, isLast, ...checklist }: Checklist & PlaceInTile) {
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const open = () => {
    Keyboard.dismiss();
    push(navigation, 'ChecklistScreen', { checklistId: checklist.id, isNew: false });
  };
  return (
    <DeletableRow
      isFirst={isFirst}
      isLast={isLast}
      question={I18n.t('confirmDeleteChecklist')}
      onDelete={() => dispatch(removeChecklist(checklist.id))}
    >
      <Touchable onPress={open} pressedColor={usePressedTile()} style={styles.row}>
        <MediumText numberOfLines={1}>{getChecklistName(checklist)}</MediumText>
        <SecondaryText>{countTasks(checklist)}</SecondaryText>
      </Touchable>
    </DeletableRow>
  );
}

/** Each opens on a page of its own. */
export function OtherChecklists({ checklists }: { checklists: readonly Checklist[] }) {
  return (
    <>
      <SeparatorWithTitle title={I18n.t('otherChecklists')} />
      {placeInTile(checklists).map((checklist) => (
        <ChecklistRow key={checklist.id} {...checklist} />
      ))}
    </>
  );
}

const styles = StyleSheet.create({ row: { minHeight: 49, justifyContent: 'center', padding: 10, paddingLeft: 15 } });
