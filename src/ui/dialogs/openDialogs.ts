import type { ReactNode } from 'react';
import { createList } from './createList';

export type DialogButton = { text: string; isDestructive?: boolean; onPress?: () => void };

/** A dialog above every screen. A handler runs once the dialog has closed. */
export type Dialog = {
  title?: string;
  message?: string;
  /** What stands between message and buttons. Read anew when the dialog comes back from beneath others. */
  readonly content?: ReactNode;
  /** The content has a field that takes the keyboard. */
  hasField?: boolean;
  buttons: DialogButton[];
  /** Stands apart, at the start of the row. */
  neutralButton?: DialogButton;
  /** The back key and a tap outside close it. */
  isCancelable: boolean;
  /** However it was closed. */
  onClosed?: (() => void) | undefined;
  /** Asked after it has waited for a ringing alarm: it may have lost its meaning. */
  isOver?: () => boolean;
};

/** The open dialogs, the one on top last. */
export const openDialogs = createList<Dialog>();

/** Lies among them while a ringing alarm is shown: what is below it waits, for nothing may hide the answers. */
const cover: Dialog = { buttons: [], isCancelable: false };

/** The dialog to be seen, and whether others wait for a ringing alarm. */
export function useTopDialog(): { dialog: Dialog | undefined; isCovered: boolean } {
  const open = openDialogs.useItems();
  const top = open.at(-1);
  return { dialog: top === cover ? undefined : top, isCovered: open.includes(cover) };
}

/** An alarm rings. What the user was asked about the one before has no meaning any more. */
export function coverDialogs(): void {
  const open = openDialogs.getItems();
  if (openDialogs.remove(cover)) {
    open
      .slice(open.indexOf(cover) + 1)
      .filter(({ isCancelable }) => isCancelable)
      .forEach((dialog) => closeDialog(dialog));
  }
  openDialogs.add(cover);
}

export function uncoverDialogs(): void {
  openDialogs
    .getItems()
    .filter(({ isOver }) => isOver?.())
    .forEach((dialog) => closeDialog(dialog));
  openDialogs.remove(cover);
}

/** Opens what nobody has asked for at that moment. */
export function addNews(dialog: Dialog): void {
  openDialogs.add(dialog, !openDialogs.getItems().includes(cover));
}

/** Closes the dialog, then does what was chosen. A second tap on a closing dialog does nothing. */
export function closeDialog(dialog: Dialog, onPress?: () => void): void {
  if (openDialogs.remove(dialog)) {
    dialog.onClosed?.();
    onPress?.();
  }
}
