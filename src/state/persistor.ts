import { logError } from '../core/LogUtils.ts';
import { writeChanges } from './storedChanges.ts';
import { readStoredCopy, removeStoredCopy, type Entries, type StoredState, type StoreStorage } from './storedCopy.ts';

type Store = {
  getState(): StoredState;
  subscribe(listener: () => void): () => void;
  /** Brings the stored state into the store; null when there is none. */
  restore(stored: StoredState | null): void;
  /** Called when a change finds no room, and when there is room again. */
  noteRoom(hasRoom: boolean): void;
};

/** Keeps a copy of the store on the phone. Reads, writes and purges happen one after another. */
export function createPersistor(store: Store, storage: StoreStorage, prepareWrite: () => Promise<void>) {
  let held: Entries | null = null;
  let saved: StoredState | null = null;
  let isPurged = false;
  let isSaveDue = false;
  let isFollowed = false;
  let hasRoom = true;
  let lastStep: Promise<unknown> = Promise.resolve();

  function inTurn<Result>(step: () => Promise<Result>): Promise<Result> {
    const result = lastStep.then(step);
    lastStep = result.catch(() => undefined);
    return result;
  }

  /** Nothing is written before this has succeeded: it would take the place of what is stored. */
  async function readOnce(): Promise<Entries> {
    if (!held) {
      const copy = await readStoredCopy(storage);
      held = copy.held;
      store.restore(isPurged ? null : copy.state);
    }
    return held;
  }

  async function save(): Promise<void> {
    isSaveDue = false;
    try {
      const entries = await readOnce();
      const state = store.getState();
      const before = saved;
      saved = null; // until the write has succeeded
      await prepareWrite().catch(() => undefined); // the write itself tells why
      await writeChanges(storage, entries, before, state);
      saved = state;
      noteRoom(true);
    } catch (error) {
      const failure = held ? "Persisting the store's state failed" : 'Reading the stored state failed';
      if (hasRoom) {
        logError(new Error(failure, { cause: error }), String(error)); // once, until there is room again
      }
      noteRoom(!held);
    }
  }

  function noteRoom(isThere: boolean): void {
    if (hasRoom !== isThere) {
      hasRoom = isThere;
      store.noteRoom(isThere);
    }
  }

  function requestSave(): void {
    if (!isSaveDue) {
      isSaveDue = true;
      void inTurn(save);
    }
  }

  return {
    /** Reads the stored copy into the store, unless that is done. From then on every change is written at once. */
    async restore(): Promise<void> {
      if (!isFollowed) {
        isFollowed = true;
        store.subscribe(requestSave);
      }
      await inTurn(readOnce);
    },

    async purge(): Promise<void> {
      isPurged = true;
      isSaveDue = false; // the save that waits comes too early for what changes from now on
      await inTurn(async () => {
        await removeStoredCopy(storage);
        held?.clear();
        saved = null;
      });
    },

    written: (): Promise<boolean> => inTurn(async () => saved !== null),
  };
}
