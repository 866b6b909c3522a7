import { useSyncExternalStore } from 'react';
import { AccessibilityInfo } from 'react-native';

let isStill = false;
const listeners = new Set<() => void>();

function learn(isReduced: boolean): void {
  isStill = isReduced;
  listeners.forEach((listener) => listener());
}
void AccessibilityInfo.isReduceMotionEnabled().then(learn);
AccessibilityInfo.addEventListener('reduceMotionChanged', learn);

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** Whether the user wants everything to stand still. Then things may fade, but not move. */
export const useIsStill = (): boolean => useSyncExternalStore(subscribe, () => isStill);
