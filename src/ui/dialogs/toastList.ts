import { AlertDurations, AlertPositions } from '../../core/constants/options';
import { createList } from './createList';
import type { TransientAlertOptions } from './options';

export type Toast = {
  message: string;
  /** Milliseconds. */
  duration: number;
  isAtTop: boolean;
};

export const toasts = createList<Toast>();

/** Shows a short text that goes by itself, or when it is tapped. Gives what ends it at once. */
export function showTransientAlert({
  message,
  duration = AlertDurations.SHORT,
  position = AlertPositions.BOTTOM,
}: TransientAlertOptions): () => void {
  const toast = { message, duration: duration * 1000, isAtTop: position !== AlertPositions.BOTTOM };
  toasts.add(toast);
  const end = () => void toasts.remove(toast);
  setTimeout(end, toast.duration);
  return end;
}
