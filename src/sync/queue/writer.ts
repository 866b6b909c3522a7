import type { News, PendingActionName, PendingActionOf } from '../../model/records/pendingAction';
import type { AsyncAction } from '../../state/store';

/**
 * Settles when the backend has answered. Gives what others are to hear of the change, once it is written: that is sent
 * by itself, and the change never again.
 */
export type Writer<Name extends PendingActionName> = (
  entry: PendingActionOf<Name>,
) => AsyncAction<Promise<News | void>>;

/** How each kind of change is written. One whose answer was lost is written again: twice must do no harm. */
export type Writers<Names extends PendingActionName> = { [Name in Names]: Writer<Name> };
