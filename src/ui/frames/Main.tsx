import type { ReactNode } from 'react';
import { View } from 'react-native';

/** What a page is about. Screen readers jump to it, past its header and tabs. */
export const Main = ({ children }: { children: ReactNode }) => (
  <View role="main" style={{ flex: 1 }}>
    {children}
  </View>
);
