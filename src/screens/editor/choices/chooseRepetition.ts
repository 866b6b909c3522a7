import { RepeatAllDays, RepeatTypes } from '../../../core/constants/alarm';
import { I18n } from '../../../core/I18n';
import type { TextKey } from '../../../i18n/en';
import { changeRepetition } from '../../../model/editor/changeDate';
import type { AlarmForm } from '../../../model/editor/form';
import type { StoredRepeatType } from '../../../model/records/alarm';
import { readDayList } from '../../../model/repeat/repeatStrings';
import { ContextMenu } from '../../../ui/ContextMenu';
import { push, type NavigationHandle } from '../../../ui/navigation/stack';
import { getWindowToEdit } from './repetitions';
import type { ChangeForm } from '../useAlarmForm';

/** The menu of repetitions. Some entries ask for more on a page of their own. */
export function chooseRepetition(form: AlarmForm, change: ChangeForm, navigation: NavigationHandle): void {
  const { repeatType, repeat, date } = form;
  const keep = (type: StoredRepeatType, details: string) =>
    change((latest) => changeRepetition(latest, { repeatType: type, repeat: details }));

  const entries: [text: TextKey, onPress: () => void][] = [
    [
      'everyNHours',
      () =>
        push(navigation, 'SelectHoursAndMinutesRepetitionScreen', {
          selectedRepetition: getWindowToEdit(form),
          onSaveAlarmRepetition: keep,
        }),
    ],
    ['everyDay', () => keep(RepeatTypes.DAYS_OF_WEEK, RepeatAllDays.join(','))],
    [
      'daysOfWeek',
      () =>
        push(navigation, 'SelectAlarmRepetitionScreen', {
          selectedRepetitions: repeatType === RepeatTypes.DAYS_OF_WEEK ? readDayList(repeat) : [],
          onSaveAlarmRepetition: keep,
        }),
    ],
    ['monthly', () => keep(RepeatTypes.MONTHLY, '')],
    ['yearly', () => keep(RepeatTypes.YEARLY, '')],
    [
      'moreOptions',
      () => push(navigation, 'CustomRepetitionScreen', { repeatType, repeat, date, onRepeatChange: keep }),
    ],
  ];
  if (repeatType) {
    entries.unshift(['noRepeat', () => keep('', '')]);
  }
  ContextMenu.show(entries.map(([text, onPress]) => ({ text: I18n.lookUp(text), onPress })));
}
