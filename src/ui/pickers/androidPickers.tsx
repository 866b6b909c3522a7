import { I18n } from '../../core/I18n';
import { openRadioList } from '../dialogs/choices';
import { openDialogs } from '../dialogs/openDialogs';
import { getHourItems, getIntervalHourItems, getIntervalMinuteItems } from './hoursAndMinutes';
import { MomentPicker } from './MomentPicker';
import { moveToAllowedDay } from './moments';

type Picked = (value: number) => void;

function openMomentDialog(kind: { hasDate?: true; hasTime?: true }, first: number, minimum: number, onPicked: Picked) {
  let moment = first;
  openDialogs.add({
    isCancelable: true,
    get content() {
      return (
        <MomentPicker
          {...kind}
          moment={moment}
          minimumDate={minimum}
          onChange={(changed) => {
            moment = changed;
          }}
        />
      );
    },
    buttons: [{ text: I18n.t('cancel') }, { text: I18n.t('ok'), onPress: () => onPicked(moment) }],
  });
}

/** Gives the chosen day at the time of day of `date`. */
export function showAndroidDatePicker(date: number, minimumDate: number, onPicked: Picked): void {
  openMomentDialog({ hasDate: true }, moveToAllowedDay(date, minimumDate), minimumDate, onPicked);
}

/** Gives the chosen hour and minute on the day of `time`. */
export function showAndroidTimePicker(time: number, onPicked: Picked): void {
  openMomentDialog({ hasTime: true }, time, time, onPicked);
}

export function showAndroidHourPicker(hours: number, onPicked: Picked): void {
  openRadioList({ items: getHourItems(), selectedItemValue: hours }, onPicked);
}

/** Asks for the hours, then for the minutes, and gives the whole in minutes. */
export function showAndroidHoursAndMinutesPicker(hours: number, minutes: number, onPicked: Picked): void {
  const askForMinutes = (chosenHours: number) =>
    openRadioList(
      {
        title: I18n.t('chooseMins'),
        items: getIntervalMinuteItems(chosenHours),
        selectedItemValue: minutes,
        neutralText: I18n.t('changeHours'),
        onNeutral: () => showAndroidHoursAndMinutesPicker(chosenHours, minutes, onPicked),
      },
      (chosenMinutes) => onPicked(chosenHours * 60 + chosenMinutes),
    );
  openRadioList(
    { title: I18n.t('chooseHours'), items: getIntervalHourItems(), selectedItemValue: hours },
    askForMinutes,
  );
}
