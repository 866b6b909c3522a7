import type { SliceActionOf } from '../Action.ts';

type Type = SliceActionOf['type'];

type Handlers<State> = { [T in Type]: (state: State, action: SliceActionOf<T>) => State };

/**
 * The reducer of one slice. A handler returns a changed copy, or the very state it was given when nothing changes:
 * selectors and rows on the screen recognise by that what they need not work out again. `Needed`: the changes that would
 * be lost without a handler here.
 */
export function createReducer<State, Needed extends Type = never>(
  initial: State,
  handlers: Partial<Handlers<State>> & Pick<Handlers<State>, Needed>,
) {
  const known: Partial<Handlers<State>> = handlers;
  function handle<T extends Type>(state: State, action: SliceActionOf<T>): State {
    const handler = known[action.type];
    return handler ? handler(state, action) : state;
  }
  return (state: State = initial, action: SliceActionOf): State => handle(state, action);
}
