/** What only the backend knows of a user. No rule opens this place. */
export const accountPath = (uid: string): string => `accounts/${uid}`;

/** Whose account a phone number is. `digits`: the number in international form, without "+". */
export const numberOwnerPath = (digits: string): string => `numberOwners/${digits}`;
