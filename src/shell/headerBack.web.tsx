import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { BackButton } from './BackButton';

/** The stack's own arrow is a link to an address that leads nowhere, and too small to hit well. */
export const headerBack: NativeStackNavigationOptions = {
  headerLeft: ({ canGoBack }) => (canGoBack ? <BackButton /> : null),
};
