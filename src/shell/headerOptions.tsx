import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Phones draw the header bar, with its arrow back, themselves. */
export const headerOptions: NativeStackNavigationOptions = {};
