import { I18n } from '../../../core/I18n';
import type { AlarmForm } from '../../../model/editor/form';
import type { AsyncAction } from '../../../state/store';
import { showAlert } from '../../../ui/dialogs/alerts';

/** Somebody may have taken the user out since the form was opened: none of the group's members would hear of the alarm. */
export const mayAlertGroup =
  ({ backupGroup }: AlarmForm): AsyncAction<boolean> =>
  (_dispatch, getState) => {
    const isOut = getState().groups.groups.some(({ id, isRemovedGroup }) => id === backupGroup?.id && isRemovedGroup);
    if (isOut) {
      showAlert(I18n.t('cantSaveAlarm'), I18n.t('notInGroup'));
    }
    return !isOut;
  };
