import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Phones draw the arrow back themselves. */
export const headerBack: NativeStackNavigationOptions = {};
