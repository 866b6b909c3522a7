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
  /** The back key closes it, and a tap outside if it has no field. */
  isCancelable: boolean;
  /** However it was closed. */
  onClosed?: (() => void) | undefined;
  /** It has lost its meaning. Asked after it has waited for a ringing alarm, and by `closeOldNews`. */
  isOver?: () => boolean;
};

/** The open dialogs, the one on top last. */
export const openDialogs = createList<Dialog>();

/** Closes the dialog, then does what was chosen. A second tap on a closing dialog does nothing. */
export function closeDialog(dialog: Dialog, onPress?: () => void): void {
  if (openDialogs.remove(dialog)) {
    dialog.onClosed?.();
    onPress?.();
  }
}
