// Phones have fingers.
export const drawnByMouse = {};
