// Phones press by touch or by their screen reader.
export const pressedByEnter = {};
export const pressedByKeys = {};
export const holdPresses = () => () => {};
export const pressedByMenuKey = (_onLongPress: unknown) => ({});
export const steppedByArrows = (_step: (by: 1 | -1) => void) => ({});
export const pressedByDelete = (_onDelete: () => void) => ({});
