import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState, type ComponentRef } from 'react';
import type { LayoutChangeEvent, View } from 'react-native';
import { getKeyboardTop } from '../../platform/window/keyboard';
import { createList } from '../dialogs/createList';

type Foot = { getTop: () => number };

const feet = createList<Foot>();

/** For what people tap at the foot of a page, such as buttons and tabs: notices stand above it while it is in sight. */
export function usePageFoot() {
  const ref = useRef<ComponentRef<typeof View>>(null);
  const [layout, setLayout] = useState<object>();
  const isInSight = useIsFocused();
  useEffect(() => {
    if (!layout || !isInSight) {
      return undefined;
    }
    const foot = { getTop: () => ref.current?.getBoundingClientRect().top ?? Infinity };
    feet.add(foot);
    return () => void feet.remove(foot);
  }, [layout, isInSight]);
  return { ref, onLayout: ({ nativeEvent }: LayoutChangeEvent) => setLayout(nativeEvent.layout) };
}

/** Where in the window the foot of the page begins, or the keyboard. `Infinity` where there is none. */
export const useTopOfFoot = (): number => Math.min(getKeyboardTop(), ...feet.useItems().map(({ getTop }) => getTop()));
