/** Whoever drags a list wants to see it whole. */
export const DISMISS_MODE = 'on-drag';
