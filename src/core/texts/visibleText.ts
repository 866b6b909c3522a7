/**
 * Whether anybody could read it. Blanks, control characters, joiners, fillers and the empty pattern of Braille take up
 * characters and show nothing.
 */
export const hasVisibleText = (text: string): boolean =>
  /[^\s\p{Cc}\p{Cf}\p{Cs}\p{Default_Ignorable_Code_Point}\u2800]/u.test(text);
