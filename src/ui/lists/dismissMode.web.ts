/** A browser takes every scroll for a drag, also one that a search brings about. */
export const DISMISS_MODE = 'none';
