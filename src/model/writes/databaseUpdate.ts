import type { PendingAction } from '../records/pendingAction.ts';

/** One write of several places of the database, all or none: path to value. Null removes what is there. */
export type DatabaseUpdate = Record<string, unknown>;

/** All that one change of one alarm writes. */
export type AlarmUpdates = {
  own: DatabaseUpdate;
  /**
   * To be written after `own`, each by itself, also if another was refused: they need the alarm as it is then, or lie
   * in records of others, which may be gone.
   */
  others: DatabaseUpdate[];
};

/**
 * The entry of the queue that a change comes from. Its time and key stand in what is written, so that a change that is
 * sent twice is there once.
 */
export type Change = Pick<PendingAction, 'time' | 'key'>;
