import { useMemo, type ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { I18n } from '../../core/I18n';
import { getShownTasks } from '../../model/checklist/tasks';
import type { Checklist, ChecklistItem } from '../../model/records/checklist';
import { AboveKeyboard } from '../../ui/frames/AboveKeyboard';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { placeInTile } from './DeletableRow';
import { NewTaskBar } from './NewTaskBar';
import { TaskRow } from './TaskRow';

type HintKey = 'addTasksToChecklist' | 'addTasksToDefaultChecklist';

function Hint({ hint }: { hint: HintKey }) {
  const { darkTint } = useColorTheme();
  return (
    <View style={styles.hint}>
      <Icon name="to-do-list" width={240} height={180} />
      <MyText style={{ color: darkTint, textAlign: 'center' }}>{I18n.t(hint)}</MyText>
    </View>
  );
}

type TaskListProps = {
  checklist: Checklist;
  header?: ReactElement;
  footer?: ReactElement;
  /** Says what to do while the list has no tasks. */
  hint?: HintKey | undefined;
};

/** The tasks of a list, and the field for new ones. */
export function TaskList({ checklist, header, footer, hint }: TaskListProps) {
  const rows = useMemo(() => placeInTile(getShownTasks(checklist)), [checklist]);
  return (
    <AppCanvas>
      <AboveKeyboard>
        <ComponentListView
          data={rows}
          component={TaskRow}
          otherProps={{ checklistId: checklist.id }}
          keyExtractor={({ id }: ChecklistItem) => id}
          header={header}
          footer={footer}
          emptyView={hint && checklist.items.length === 0 ? <Hint hint={hint} /> : undefined}
          keyboardShouldPersistTaps="never"
          containerStyle={styles.list}
        />
        <NewTaskBar checklistId={checklist.id} />
      </AboveKeyboard>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  hint: { alignItems: 'center', gap: 20, padding: 20 },
});
