// Phones press by touch or by their screen reader.
export const pressedByEnter = {};
export const pressedBySpace = {};
