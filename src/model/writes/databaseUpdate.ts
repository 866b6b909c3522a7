/** One write of several places of the database, all or none: path to value. Null removes what is there. */
export type DatabaseUpdate = Record<string, unknown>;
