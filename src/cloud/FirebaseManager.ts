import {
  off,
  onChildAdded,
  onChildChanged,
  onChildMoved,
  onChildRemoved,
  onValue,
  type DataSnapshot,
  type Query,
} from 'firebase/database';
import { debug } from '../core/debug';
import { logError } from '../core/LogUtils';

type Handler = (snapshot: DataSnapshot) => void;
type Listener = { reference: Query; event: EventName; handler: Handler };

const listenTo = {
  child_added: onChildAdded,
  child_changed: onChildChanged,
  child_removed: onChildRemoved,
  child_moved: onChildMoved,
  value: onValue,
};
type EventName = keyof typeof listenTo;

/**
 * Every live listener of the database, so that it can be found and removed again: by owner ("App", "Conversation"),
 * then by place and event. Two references to one place are the same, two queries of it are not.
 */
const owners = new Map<string, Map<string, Listener>>();

let afterRefusal = (_place: string): void => {};

/** Whoever is to hear of all changes learns here that the backend has refused a listener, which is gone for good. */
export function whenRefused(call: (place: string) => void): void {
  afterRefusal = call;
}

/** A query has the address of its place. */
const queries = new Map<string, Query[]>();

function nameListener(reference: Query, event: EventName): string {
  const address = reference.toString();
  const known = queries.get(address) ?? [];
  queries.set(address, known);
  const index = known.findIndex((query) => query.isEqual(reference));
  return `${address}-${index < 0 ? known.push(reference) - 1 : index}-${event}`;
}

/** What one listener cannot read is left out. The client would throw it once more, as a failure of the whole app. */
function reportFirstFailure(handler: Handler, reference: Query): Handler {
  let hasFailed = false;
  return (snapshot) => {
    try {
      handler(snapshot);
    } catch (error) {
      if (!hasFailed) {
        logError(error, `Unable to read what has changed at ${reference.toString()}`);
      }
      hasFailed = true;
    }
  };
}

function bind(owner: string, reference: Query, event: EventName, handler: Handler, onRefused?: () => void): void {
  const listeners = owners.get(owner) ?? new Map<string, Listener>();
  owners.set(owner, listeners);
  const name = nameListener(reference, event);
  const earlier = listeners.get(name);
  if (earlier) {
    release(earlier);
  }

  const listener: Listener = { reference, event, handler: reportFirstFailure(handler, reference) };
  listeners.set(name, listener);
  listenTo[event](reference, listener.handler, (error: Error) => {
    if (!onRefused) {
      logError(error, `Unable to bind firebase ${event} event at location ${reference.toString()}`);
    }
    if (listeners.get(name) === listener) {
      listeners.delete(name);
      afterRefusal(reference.toString());
      onRefused?.();
    }
  });
}

function release({ reference, event, handler }: Listener): void {
  off(reference, event, handler);
}

function unbind(owner: string, reference: Query, event: EventName): void {
  const listeners = owners.get(owner);
  if (!listeners) {
    debug.log(`No firebase event handlers have been defined for component ${owner}`);
    return;
  }
  const name = nameListener(reference, event);
  const listener = listeners.get(name);
  if (!listener) {
    debug.log(`No matching firebase event handlers found for ${owner}-${name}`);
    return;
  }
  listeners.delete(name);
  try {
    release(listener);
  } catch (error) {
    logError(error, `Error while unbinding firebase event handler ${owner}-${name}`);
  }
}

export function addFirebaseRefChildAdded(owner: string, reference: Query, handler: Handler): void {
  bind(owner, reference, 'child_added', handler);
}

export function addFirebaseRefValueChanged(
  owner: string,
  reference: Query,
  handler: Handler,
  onRefused?: () => void,
): void {
  bind(owner, reference, 'value', handler, onRefused);
}

export function unbindFirebaseEventHandlers(owner: string): void {
  const listeners = owners.get(owner);
  if (!listeners) {
    debug.log(`No firebase event handlers have been defined for component ${owner}`);
    return;
  }
  for (const [name, listener] of listeners) {
    listeners.delete(name);
    try {
      release(listener);
    } catch (error) {
      logError(error, 'Error while unbinding firebase event handlers');
    }
  }
}

export function addFirebaseRefChildRemoved(owner: string, reference: Query, handler: Handler): void {
  bind(owner, reference, 'child_removed', handler);
}

export function addFirebaseRefChildChanged(owner: string, reference: Query, handler: Handler): void {
  bind(owner, reference, 'child_changed', handler);
}

export function addFirebaseRefChildMoved(owner: string, reference: Query, handler: Handler): void {
  bind(owner, reference, 'child_moved', handler);
}

export function unbindFirebaseEventHandlerForChildAdded(owner: string, reference: Query): void {
  unbind(owner, reference, 'child_added');
}

export function unbindFirebaseEventHandlerForChildRemoved(owner: string, reference: Query): void {
  unbind(owner, reference, 'child_removed');
}

export function unbindFirebaseEventHandlerForValueChanged(owner: string, reference: Query): void {
  unbind(owner, reference, 'value');
}

/** Leaves out the value that is there already. */
export function addFirebaseRefValueChangedOnly(owner: string, reference: Query, handler: Handler): void {
  let isFirst = true;
  bind(owner, reference, 'value', (snapshot) => {
    if (isFirst) {
      isFirst = false;
      return;
    }
    handler(snapshot);
  });
}

export function addFirebaseRefChildAddedIfNotPresent(owner: string, reference: Query, handler: Handler): void {
  if (!owners.get(owner)?.has(nameListener(reference, 'child_added'))) {
    bind(owner, reference, 'child_added', handler);
  }
}
