import { closeDialog, openDialogs, type Dialog } from './openDialogs';

/** Lies among the open dialogs while a ringing alarm is shown: what is below it waits, for nothing may hide the answers. */
const cover: Dialog = { buttons: [], isCancelable: false };

export const isAlarmShown = (): boolean => openDialogs.getItems().includes(cover);

let afterAlarms: (() => void)[] = [];

/** Settles once no ringing alarm is shown. */
export const waitForAlarms = (): Promise<void> =>
  new Promise((resolve) => (isAlarmShown() ? void afterAlarms.push(resolve) : resolve()));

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

export function closeOldNews(): void {
  openDialogs
    .getItems()
    .filter(({ isOver }) => isOver?.())
    .forEach((dialog) => closeDialog(dialog));
}

export function uncoverDialogs(): void {
  closeOldNews();
  openDialogs.remove(cover);
  afterAlarms.forEach((goOn) => goOn());
  afterAlarms = [];
}

/** Opens what nobody has asked for at that moment. */
export function addNews(dialog: Dialog): void {
  openDialogs.add(dialog, !isAlarmShown());
}
