/** What a look-up gives for an id that is not in the store. `if (alarm.id)` tells a record from none. */
export type NoRecord = { id?: undefined };

export const NO_RECORD: NoRecord = {};
