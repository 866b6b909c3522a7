import { AlertDurations, AlertPositions } from '../../core/constants/options';
import { createList } from './createList';
import type { TransientAlertOptions } from './options';

export type Toast = { id: number; message: string; isAtTop: boolean };

export const toasts = createList<Toast>();

let lastId = 0;

/** Shows a short text that goes by itself, or when it is tapped. */
export function showTransientAlert({
  message,
  duration = AlertDurations.SHORT,
  position = AlertPositions.BOTTOM,
}: TransientAlertOptions): void {
  lastId += 1;
  const toast = { id: lastId, message, isAtTop: position !== AlertPositions.BOTTOM };
  toasts.add(toast);
  setTimeout(() => toasts.remove(toast), duration * 1000);
}
