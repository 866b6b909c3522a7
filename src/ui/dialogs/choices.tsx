import { I18n } from '../../core/I18n';
import type { PickerItem, PickerOptions, PickerValue } from '../pickers/options';
import { ChoiceList } from './ChoiceList';
import { closeDialog, openDialogs, type Dialog, type DialogButton } from './openDialogs';

/** A list of actions; a tap closes it and runs `onChoose`. `red`: the index of the one that warns, -1 for none. */
export function openActionList(
  title: string | undefined,
  labels: string[],
  onChoose: (index: number) => void,
  red: number,
): void {
  const dialog: Dialog = {
    title,
    buttons: [],
    isCancelable: true,
    content: <ChoiceList labels={labels} red={red} onChoose={(index) => closeDialog(dialog, () => onChoose(index))} />,
  };
  openDialogs.add(dialog);
}

function makeButton(text: string | undefined, onPress: (() => void) | undefined): DialogButton[] {
  return text ? [{ text, onPress }] : [];
}

/** A list with one entry marked. Without a positive button a tap on an entry closes it at once. */
export function openRadioList<Value extends PickerValue>(
  options: PickerOptions<Value>,
  onPicked: (value: Value) => void,
): void {
  const { title, items, selectedItemValue, positiveText } = options;
  let chosen: PickerItem<Value> | undefined = items.find((item) => item.value === selectedItemValue);

  const finish = () => (chosen ? onPicked(chosen.value) : options.onPositive?.());
  const choose = (index: number) => {
    chosen = items[index];
    if (!positiveText) {
      closeDialog(dialog, finish);
    }
  };

  const dialog: Dialog = {
    title,
    isCancelable: true,
    get content() {
      const index = items.findIndex((item) => item === chosen);
      return <ChoiceList labels={items.map((item) => item.label)} chosen={index} onChoose={choose} />;
    },
    neutralButton: makeButton(options.neutralText, options.onNeutral)[0],
    buttons: [
      { text: options.negativeText ?? I18n.t('cancel'), onPress: options.onNegative },
      ...makeButton(positiveText, finish),
    ],
  };
  openDialogs.add(dialog);
}
