/** Keeps the room of what is not to be seen yet. */
export const unseen = { opacity: 0, pointerEvents: 'none' } as const;
