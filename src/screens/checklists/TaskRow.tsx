import { useNavigation } from '@react-navigation/native';
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { I18n } from '../../core/I18n';
import type { ChecklistItem } from '../../model/records/checklist';
import type { Dispatch } from '../../state/store';
import { checkTask, removeTask, renameTask } from '../../sync/checklists/changes';
import { CheckMark } from '../../ui/controls/CheckMark';
import { Touchable } from '../../ui/controls/Touchable';
import { push } from '../../ui/navigation/stack';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { DeletableRow, type PlaceInTile } from './DeletableRow';

/** The store tells of a change a little later: until then the mark follows the finger. */
function useMark(checked: boolean) {
  const [mark, setMark] = useState({ checked, shown: checked });
  if (mark.checked !== checked) {
    setMark({ checked, shown: checked });
  }
  return [mark.shown, (shown: boolean) => setMark({ checked, shown })] as const;
}

type TaskRowProps = ChecklistItem & PlaceInTile & { checklistId: string };

export const TaskRow = memo(function TaskRow({ checklistId, isFirst, isLast, ...task }: TaskRowProps) {
  const { id, name, checked } = task;
  const { textColor, darkTint } = useColorTheme();
  const navigation = useNavigation();
  const dispatch = useDispatch<Dispatch>();
  const [isChecked, setIsChecked] = useMark(checked);

  const tick = () => {
    setIsChecked(!isChecked);
    dispatch(checkTask(checklistId, id, !isChecked));
  };
  const rename = () =>
    push(navigation, 'EditTaskScreen', {
      task,
      onSaveTask: (taskId, text) => dispatch(renameTask(checklistId, taskId, text)),
    });
  return (
    <DeletableRow
      isFirst={isFirst}
      isLast={isLast}
      question={I18n.t('confirmDeleteTask', { taskName: name })}
      onDelete={() => dispatch(removeTask(checklistId, id))}
      staysOpen
    >
      <View style={styles.row}>
        <Touchable role="checkbox" aria-label={name} aria-checked={isChecked} onPress={tick} style={styles.box}>
          <CheckMark isChecked={isChecked} />
        </Touchable>
        <Touchable onPress={rename} style={styles.name}>
          <MyText style={{ color: isChecked ? darkTint : textColor }}>{name}</MyText>
        </Touchable>
      </View>
    </DeletableRow>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', minHeight: 49 },
  box: { width: 50, alignItems: 'center', justifyContent: 'center' },
  name: { flex: 1, justifyContent: 'center', paddingVertical: 10, paddingRight: 15 },
});
