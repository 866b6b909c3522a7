import { PixelRatio } from 'react-native';

/** The thinnest line that the display draws. */
export const HAIRLINE = 1 / PixelRatio.get();
