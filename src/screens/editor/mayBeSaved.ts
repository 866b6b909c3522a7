import { logEvent } from '../../cloud/FirebaseProxy';
import { I18n } from '../../core/I18n';
import type { AlarmForm } from '../../model/editor/form';
import { findQuestion, type Question } from '../../model/editor/question';
import { findRefusals } from '../../model/editor/refusals';
import type { Alarm } from '../../model/records/alarm';
import { showAlert } from '../../ui/dialogs/alerts';

function ask({ message, asked, saved, parameters }: Question): Promise<boolean> {
  void logEvent(asked, parameters);
  return new Promise((resolve) => {
    const goOn = () => {
      void logEvent(saved, parameters);
      resolve(true);
    };
    const buttons = [
      { text: I18n.t('no'), onPress: () => resolve(false) },
      { text: I18n.t('yes'), onPress: goOn },
    ];
    showAlert(I18n.t('confirm'), message, buttons, false);
  });
}

/** Says why the alarm that the form makes can't be saved, or asks whether it really should. */
export async function mayBeSaved(form: AlarmForm, alarm: Alarm, stored?: Alarm): Promise<boolean> {
  const refusals = findRefusals(alarm, stored);
  if (refusals.length > 0) {
    showAlert(I18n.t('cantSaveAlarm'), refusals.map((key) => I18n.lookUp(key)).join('\n'));
    return false;
  }
  const question = findQuestion(form);
  return !question || ask(question);
}
