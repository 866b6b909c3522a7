/** What only the backend knows of a user. No rule opens this place. */
export const accountPath = (uid: string): string => `accounts/${uid}`;
