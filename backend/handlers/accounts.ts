/** What only the backend knows of a user. No rule opens this place. */
export const accountPath = (uid: string): string => `accounts/${uid}`;

/** Whose account a phone number is. `digits`: the number in international form, without "+". */
export const numberOwnerPath = (digits: string): string => `numberOwners/${digits}`;

/**
 * Who invited the number that will be this user's. Until it is proven there is no such user, but alarms and groups wait
 * under the id.
 */
export const invitersPath = (uid: string): string => `inviters/${uid}`;

/** Who made a group. Its members' copies may all be gone, but its id is never free again. */
export const groupCreatorPath = (groupId: string): string => `groupCreators/${groupId}`;
