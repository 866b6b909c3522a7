import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ViewStyle } from 'react-native';
import { BackButton } from './BackButton';

type HeaderParts = Record<'headerTitleContainerStyle' | 'headerRightContainerStyle', ViewStyle>;

export const headerOptions: NativeStackNavigationOptions & HeaderParts = {
  /** The stack's own arrow is a link to an address that leads nowhere, and too small to hit well. */
  headerLeft: ({ canGoBack }) => (canGoBack ? <BackButton /> : null),
  /** A long title makes room for the buttons beside it. The stack would draw one over the other. */
  headerTitleContainerStyle: { flexShrink: 1 },
  headerRightContainerStyle: { flexBasis: 'auto' },
};
