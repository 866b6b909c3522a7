import { legacy_createStore as createStore, type Store as ReduxStore } from 'redux';
import { GlobalConfig } from '../core/GlobalConfig.ts';
import { logError } from '../core/LogUtils.ts';
import type { Action } from './Action.ts';
import { mirrorSettings } from './mirrorSettings.ts';
import { notifyInBursts } from './notifyInBursts.ts';
import { setStorageFull } from './actions/appState.ts';
import { createPersistor } from './persistor.ts';
import { initialState, rootReducer, type RootState } from './rootReducer.ts';
import { ONLY_HERE, removeStoredCopy, type StoredState, type StoreStorage } from './storedCopy.ts';

/** An operation on the store that may take its time: `dispatch` runs it at once and hands back what it returns. */
export type AsyncAction<Result = void> = (dispatch: Dispatch, getState: () => RootState) => Result;

export type Dispatch = {
  <Result>(operation: AsyncAction<Result>): Result;
  <Change extends Action>(action: Change): Change;
};

export type Store = Omit<ReduxStore<RootState, Action | RestoreAction>, 'dispatch'> & {
  dispatch: Dispatch;
  /** Calls at once after every single change. For what must be done before the app can be closed; screens `subscribe`. */
  subscribeToEach(listener: () => void): () => void;
};

/** The copy of the store on the phone. */
export type Persistor = {
  /** Settles when the stored state is in the store. Fails when storage does not answer, and may be asked again. */
  readonly restored: Promise<void>;
  /** Discards the stored copy, also one that is being read at this moment. */
  purge(): Promise<void>;
  /**
   * Settles when every change made so far is on the phone, or with false when that has no room. A background task waits for
   * it before it ends.
   */
  written(): Promise<boolean>;
};

type RestoreAction = { type: 'RESTORE_STORE'; stored: StoredState | null; early: Action[] };

/** Changes made before the stored state was there are made again on top of it: an answer given early is not lost. */
const restoreState = ({ stored, early }: RestoreAction): RootState =>
  early.reduce<RootState>(rootReducer, { ...initialState, ...stored });

const reduce = (state: RootState | undefined, action: Action | RestoreAction): RootState =>
  action.type === 'RESTORE_STORE' ? restoreState(action) : rootReducer(state, action);

/**
 * The one store of the app and the handle of its copy on the phone. Whoever needs the user's data at the start of the
 * app or of a background task waits for `persistor.restored`.
 */
export function configureStore({ storage }: { storage: StoreStorage }): { store: Store; persistor: Persistor } {
  const store = createStore(reduce);
  let early: Action[] | null = [];

  function dispatch<Result>(operation: AsyncAction<Result>): Result;
  function dispatch<Change extends Action>(action: Change): Change;
  function dispatch(action: Action | AsyncAction<unknown>): unknown {
    if (typeof action === 'function') {
      return action(dispatch, store.getState);
    }
    early?.push(action);
    return store.dispatch(action);
  }

  function restore(stored: StoredState | null): void {
    store.dispatch({ type: 'RESTORE_STORE', stored, early: early ?? [] });
    early = null;
    if (stored) {
      mirrorSettings(store.getState().userSettings);
    }
  }

  const noteRoom = (hasRoom: boolean): void => void store.dispatch(setStorageFull(!hasRoom));

  const version = createVersion(storage);
  const copy = createPersistor({ ...store, restore, noteRoom }, storage, version.store);
  const versionChecked = version.purgeIfChanged();
  const persistor: Persistor = {
    get restored() {
      return versionChecked.then(copy.restore);
    },
    purge: copy.purge,
    async written() {
      await persistor.restored.catch(() => undefined); // before, nothing can be written
      return copy.written();
    },
  };
  persistor.restored.catch((error: unknown) => logError(error, 'Reading the stored state failed'));
  const { subscribe: subscribeToEach } = store;
  return { store: { ...store, dispatch, subscribeToEach, subscribe: notifyInBursts(subscribeToEach) }, persistor };
}

declare module '../core/GlobalConfig.ts' {
  interface Handles {
    store: Store;
    persistor: Persistor;
  }
}

/**
 * What a release with another layout has written goes, but for what the backend cannot tell anew. What rings stays, too:
 * the backend has the alarms, and tells which of them are no more once the app is opened.
 */
function createVersion(storage: StoreStorage) {
  const { reducerVersion } = GlobalConfig;
  let isMissing = false;

  /** Before each write, until it has succeeded: what is stored without a version goes at the next start. */
  async function store(): Promise<void> {
    if (isMissing) {
      await storage.storeData({ reducerVersion });
      isMissing = false;
    }
  }

  async function purgeIfChanged(): Promise<void> {
    try {
      const stored = await storage.retrieveData(['reducerVersion']);
      if (stored.reducerVersion !== reducerVersion) {
        await removeStoredCopy(storage, ONLY_HERE);
        isMissing = true;
        await store();
      }
    } catch (error) {
      logError(error, 'Unable to check the version of the stored state');
    }
  }
  return { store, purgeIfChanged };
}
