import type { AlarmForm, EditedAlarm } from '../../../model/editor/form';
import { makeAlarm } from '../../../model/editor/makeAlarm';
import { getShownNextRing } from '../../../model/editor/nextRing';
import type { AsyncAction } from '../../../state/store';
import type { NavigationHandle } from '../../../ui/navigation/stack';
import { askForPreReminder } from '../../../widgets/duration/choosePreReminder';
import type { ChangeForm } from '../useAlarmForm';

/** Any duration is taken: the date may still change. */
export const chooseFormPreReminder =
  (form: AlarmForm, change: ChangeForm, navigation: NavigationHandle, edited?: EditedAlarm): AsyncAction =>
  (_dispatch, getState) => {
    const ring = getShownNextRing(makeAlarm(form, getState().userInfo, edited)) ?? form.date;
    askForPreReminder(navigation, ring, {
      initialDuration: form.preReminderDuration,
      isValidDuration: () => true,
      onSaveDuration: (preReminderDuration) => change(() => ({ preReminderDuration })),
    });
  };
