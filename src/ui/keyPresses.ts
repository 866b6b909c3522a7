// Phones press by touch or by their screen reader.
export const pressedByEnter = {};
export const pressedBySpace = {};
export const steppedByArrows = (_step: (by: 1 | -1) => void) => ({});
