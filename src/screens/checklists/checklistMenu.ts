import { I18n } from '../../core/I18n';
import type { Checklist } from '../../model/records/checklist';
import type { AsyncAction } from '../../state/store';
import {
  removeChecklist,
  removeCompletedTasks,
  resetCompletedTasks,
  showCompletedTasks,
} from '../../sync/checklists/changes';
import { ContextMenu } from '../../ui/ContextMenu';
import { askFirst } from './askFirst';

/** The default list stays, and its tasks are not ticked off again and again. */
export const showChecklistMenu =
  ({ id, showCompletedItems }: Checklist, isDefault: boolean): AsyncAction =>
  (dispatch) => {
    const entry = (
      text: 'deleteCompletedTasks' | 'resetCompletedTasks' | 'deleteChecklist',
      question: 'confirmDeleteCompletedTasks' | 'confirmResetCompletedTasks' | 'confirmDeleteChecklist',
      action: AsyncAction,
    ) => ({ text: I18n.t(text), onPress: () => askFirst(I18n.t(question), () => dispatch(action)) });
    ContextMenu.show([
      {
        text: I18n.t(showCompletedItems ? 'hideCompletedTasks' : 'showCompletedTasks'),
        onPress: () => dispatch(showCompletedTasks(id, !showCompletedItems)),
      },
      entry('deleteCompletedTasks', 'confirmDeleteCompletedTasks', removeCompletedTasks(id)),
      ...(isDefault
        ? []
        : [
            entry('resetCompletedTasks', 'confirmResetCompletedTasks', resetCompletedTasks(id)),
            entry('deleteChecklist', 'confirmDeleteChecklist', removeChecklist(id)),
          ]),
    ]);
  };
