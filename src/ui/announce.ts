import { AccessibilityInfo } from 'react-native';

/** Reads out what has just appeared, for whoever cannot see it. */
export const announce = (text: string): void => AccessibilityInfo.announceForAccessibility(text);
