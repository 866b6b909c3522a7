import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTileStyle } from '../alarmRows/useTileStyle';

/** The fields that answer one question: what and when, how it rings, who. */
export function Card({ children }: { children: ReactNode }) {
  const style = useTileStyle({ flex: undefined, flexDirection: 'column', paddingVertical: 5, paddingHorizontal: 10 });
  return <View style={style}>{children}</View>;
}
