import { createList } from './createList';
import type { ActionBarOptions } from './options';

/** The latest is shown. */
export const noticeBars = createList<ActionBarOptions>();

export function closeActionBars(): void {
  noticeBars.getItems().forEach(noticeBars.remove);
}

/** A notice at the edge of the window, with links to act on it. */
export function showActionBar(options: ActionBarOptions): void {
  closeActionBars();
  noticeBars.add(options);
}
