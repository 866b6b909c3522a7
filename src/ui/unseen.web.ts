/** Out of reach for the Tab key, too. */
export const unseen = { visibility: 'hidden' } as const;
