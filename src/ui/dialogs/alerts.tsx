import { I18n } from '../../core/I18n';
import { phone } from '../../core/phone';
import { addNews } from './alarmCover';
import { closeDialog, openDialogs, type Dialog, type DialogButton } from './openDialogs';
import type { AlertButton, PromptButton, PromptOptions } from './options';
import { PromptField } from './PromptField';

type PlacedButtons = Pick<Dialog, 'buttons' | 'neutralButton'>;

/**
 * Android shows the first three buttons: the last of them is the positive one, the one before it the negative one, the
 * first of three the neutral one. iPhones show all in their order.
 */
export function placeButtons(buttons: DialogButton[]): PlacedButtons {
  if (phone.os === 'ios') {
    return { buttons };
  }
  const shown = buttons.slice(0, 3);
  return { neutralButton: shown.at(-3), buttons: shown.slice(-2) };
}

function toDialogButton({ text, onPress, style }: AlertButton): DialogButton {
  return { text, onPress, isDestructive: style === 'destructive' };
}

function makeAlert(title?: string, message?: string, buttons?: AlertButton[], cancelable = true): Dialog {
  const shown = buttons ?? [{ text: I18n.t('ok') }];
  return {
    title,
    message,
    ...placeButtons(shown.map(toDialogButton)),
    isCancelable: cancelable && phone.os === 'android',
  };
}

/** An alert with up to three buttons; without a list of its own it has "OK". */
export function showAlert(...content: Parameters<typeof makeAlert>): void {
  openDialogs.add(makeAlert(...content));
}

type News = { title: string; message?: string; buttons: AlertButton[] } & Pick<
  Dialog,
  'content' | 'onClosed' | 'isOver'
>;

/** The same for what nobody has asked for: it never hides a ringing alarm. */
export function showNews({ title, message, buttons, ...rest }: News): void {
  addNews({ ...makeAlert(title, message, buttons), ...rest });
}

/** Asks for a line of text. The positive button gets what was typed. */
export function showPrompt(
  title: string | undefined,
  message: string | undefined,
  buttons: PromptButton[],
  options: PromptOptions,
): void {
  const isIos = phone.os === 'ios';
  let typed = (isIos && options.defaultValue) || '';
  const placed = placeButtons(
    buttons.map(({ text, style, onPress }) => ({
      text,
      isDestructive: style === 'destructive',
      onPress: () => onPress?.(typed),
    })),
  );
  const submit = () => closeDialog(dialog, placed.buttons.at(-1)?.onPress);
  const dialog: Dialog = {
    title,
    message,
    ...placed,
    isCancelable: !isIos,
    hasField: true,
    get content() {
      return (
        <PromptField
          options={options}
          initialText={typed}
          label={message || title}
          onChange={(text) => {
            typed = text;
          }}
          onSubmit={submit}
        />
      );
    },
  };
  openDialogs.add(dialog);
}
