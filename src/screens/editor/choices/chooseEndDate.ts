import { I18n } from '../../../core/I18n';
import { getEndDate, getEndDateChoices, getEndDateOfChoice } from '../../../model/editor/dateChoices';
import type { AlarmForm } from '../../../model/editor/form';
import { ContextMenu } from '../../../ui/ContextMenu';
import type { NavigationHandle } from '../../../ui/navigation/stack';
import { showDatePicker } from '../../../ui/pickers/showPickers';
import type { ChangeForm } from '../useAlarmForm';

/** The menu of usual ends; its last entry asks for a day. */
export function chooseEndDate(form: AlarmForm, change: ChangeForm, navigation: NavigationHandle): void {
  const { date, repeatType } = form;
  const pickDay = () =>
    showDatePicker(navigation, form.endDate || date, date, (day) => change(() => ({ endDate: getEndDate(day) })));
  ContextMenu.show(
    getEndDateChoices(repeatType).map((choice) => ({
      text: I18n.t(choice),
      onPress: () => (choice === 'chooseDate' ? pickDay() : change(() => ({ endDate: getEndDateOfChoice(choice) }))),
    })),
    I18n.t('chooseAlarmEndDate'),
  );
}
