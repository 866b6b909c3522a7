import { useEffect, useMemo, useRef, type ReactElement } from 'react';
import { StyleSheet, View, type FlatList } from 'react-native';
import { I18n } from '../../core/I18n';
import { getShownTasks } from '../../model/checklist/tasks';
import type { Checklist, ChecklistItem } from '../../model/records/checklist';
import { AboveKeyboard } from '../../ui/frames/AboveKeyboard';
import { AppCanvas } from '../../ui/frames/AppCanvas';
import { Icon } from '../../ui/icons/Icon';
import { ComponentListView } from '../../ui/lists/ComponentListView';
import { MyText } from '../../ui/texts/MyText';
import { useColorTheme } from '../../ui/theme';
import { placeInTile, type PlaceInTile } from './DeletableRow';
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

type Row = ChecklistItem & PlaceInTile;

/** Whoever adds a task sees it, wherever the list stood and the task has its place. */
function useAdded(rows: readonly Row[]) {
  const list = useRef<FlatList<Row>>(null);
  const added = useRef<string>(undefined);
  useEffect(() => {
    const index = rows.findIndex(({ id }) => id === added.current);
    if (index >= 0) {
      added.current = undefined;
      list.current?.scrollToIndex({ index, viewPosition: 0.5 });
    }
  }, [rows]);
  return {
    storeRef: (attached: FlatList<Row> | null) => void (list.current = attached),
    onAdded: (taskId: string) => void (added.current = taskId),
  };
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
  const { storeRef, onAdded } = useAdded(rows);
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
          storeRef={storeRef}
        />
        <NewTaskBar checklistId={checklist.id} onAdded={onAdded} />
      </AboveKeyboard>
    </AppCanvas>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  hint: { alignItems: 'center', gap: 20, padding: 20 },
});
