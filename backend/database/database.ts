/** The tree with its listeners: every read and write of the database passes here. It knows no network. */
import { clock } from '../clock.ts';
import { Journal } from './journal.ts';
import { fingerprint, pick, select, type Query } from './query.ts';
import type { Write } from '../rules/data.ts';
import type { Auth, Rules } from '../rules/rules.ts';
import { checkPath, getAt, normalise, setAt, split, type Path, type Value } from './tree.ts';

/** Who asks: a signed-in user, nobody (null), or the backend itself, which the rules do not bind. */
export type Who = Auth | null | 'backend';

export class Denied extends Error {}

/** The value from which a transaction started has changed since. */
export class Stale extends Error {}

export interface Listener {
  path: Path;
  query?: Query | undefined;
  who(): Who;
  /** `json`: what `place` holds now. `place` is the listener's own path or one below it. */
  changed(place: Path, json: string): void;
  /** May no longer listen, and hears nothing more. */
  revoked(): void;
}

/** A listener, with the keys that its query selected last. */
interface Listening {
  listener: Listener;
  keys: string[];
}

/** The listeners of one place. */
interface Spot {
  here: Map<Listener, Listening>;
  below: Map<string, Spot>;
}

const newSpot = (): Spot => ({ here: new Map(), below: new Map() });

export class Database {
  readonly #journal: Journal;
  readonly #rules: Rules;
  readonly #spots = newSpot();
  /** Hears of each place that was written. */
  onWritten: (path: Path) => void = () => {};

  constructor(folder: string, rules: Rules) {
    this.#journal = new Journal(folder);
    this.#rules = rules;
  }

  get root(): Value {
    return this.#journal.root;
  }

  close(): Promise<void> {
    return this.#journal.close();
  }

  mayRead(path: Path, who: Who, query?: Query): boolean {
    return who === 'backend' || this.#rules.canRead(this.root, path, who, clock.now(), query);
  }

  read(path: Path, who: Who, query?: Query): Value {
    if (!this.mayRead(checkPath(path), who, query)) throw new Denied();
    const value = getAt(this.root, path);
    return query ? pick(value, select(value, query)) : value;
  }

  /** Throws when such a write is malformed or refused. `hash`: fingerprint of the value a transaction started from. */
  judge(base: Path, values: Record<string, unknown>, who: Who, hash?: string): Write[] {
    if (who === null) throw new Denied(); // before any work is done for somebody who may write nothing anyway
    const now = clock.now();
    const writes = Object.entries(values).map(([key, sent]): Write => {
      const path = checkPath([...base, ...split(key)]);
      return { path, value: normalise(sent, getAt(this.root, path), now, path.length) };
    });
    if (doOverlap(writes)) throw new Denied('paths overlap');
    // The fingerprint comes before the rules, which may compare with what the transaction saw ("more than before").
    // Whoever may not read the place saw nothing, is not told whether a guess was right, and has nobody wait for a look.
    if (hash !== undefined) {
      const before = getAt(this.root, base);
      if ((before !== null || hash !== '') && !this.mayRead(base, who)) throw new Denied();
      if (fingerprint(before) !== hash) throw new Stale();
    }
    if (who !== 'backend' && !this.#rules.canWrite(this.root, writes, who, now)) throw new Denied();
    return writes;
  }

  /** All or nothing. The keys of `values` are paths below `base`. */
  write(base: Path, values: Record<string, unknown>, who: Who, hash?: string): void {
    const writes = this.judge(base, values, who, hash);
    this.#journal.append(writes, who === 'backend' || who === null ? undefined : who.uid);
    for (const { path, value } of writes) this.#journal.root = setAt(this.root, path, value);
    this.#notify(writes.map((write) => write.path));
    for (const { path } of writes) this.onWritten(path);
  }

  /** `known`: the fingerprint of what its client still holds from an earlier line. It hears only of another value. */
  listen(listener: Listener, known?: string): void {
    let spot = this.#spots;
    for (const key of listener.path) {
      let next = spot.below.get(key);
      if (!next) spot.below.set(key, (next = newSpot()));
      spot = next;
    }
    const value = getAt(this.root, listener.path);
    const keys = listener.query ? select(value, listener.query) : [];
    spot.here.set(listener, { listener, keys });
    const selected = listener.query ? pick(value, keys) : value;
    if (!known || fingerprint(selected) !== known) listener.changed(listener.path, JSON.stringify(selected));
  }

  unlisten(listener: Listener): void {
    const trail: { spot: Spot; key: string }[] = [];
    let spot = this.#spots;
    for (const key of listener.path) {
      trail.push({ spot, key });
      const next = spot.below.get(key);
      if (!next) return;
      spot = next;
    }
    spot.here.delete(listener);
    for (const parent of trail.reverse()) {
      if (spot.here.size > 0 || spot.below.size > 0) return;
      parent.spot.below.delete(parent.key);
      spot = parent.spot;
    }
  }

  #notify(written: Path[]): void {
    const texts = new Map<string, string>(); // each value is turned into text once, however many listen
    const textOf = (path: Path): string => {
      const name = path.join('/');
      let text = texts.get(name);
      if (text === undefined) texts.set(name, (text = JSON.stringify(getAt(this.root, path))));
      return text;
    };
    for (const [listening, paths] of this.#concerned(written)) {
      const { listener } = listening;
      if (!this.mayRead(listener.path, listener.who(), listener.query)) {
        this.unlisten(listener);
        listener.revoked();
      } else if (listener.query) this.#tellSelection(listening, listener.query, paths, textOf);
      else {
        const place = commonPath(paths);
        const to = place.length < listener.path.length ? listener.path : place;
        listener.changed(to, textOf(to));
      }
    }
  }

  /** The listeners at, above and below the written places, each with the places that concern it. */
  #concerned(written: Path[]): Map<Listening, Path[]> {
    const concerned = new Map<Listening, Path[]>();
    const mark = (spot: Spot, path: Path): void => {
      for (const listening of spot.here.values()) {
        const paths = concerned.get(listening);
        if (paths) paths.push(path);
        else concerned.set(listening, [path]);
      }
    };
    const markBelow = (spot: Spot, path: Path): void => {
      mark(spot, path);
      for (const next of spot.below.values()) markBelow(next, path);
    };
    for (const path of written) {
      let spot: Spot | undefined = this.#spots;
      for (const key of path) {
        mark(spot, path);
        spot = spot.below.get(key);
        if (!spot) break;
      }
      if (spot) markBelow(spot, path);
    }
    return concerned;
  }

  #tellSelection(listening: Listening, query: Query, paths: Path[], textOf: (path: Path) => string): void {
    const { listener, keys: before } = listening;
    const value = getAt(this.root, listener.path);
    const keys = select(value, query);
    listening.keys = keys;
    const depth = listener.path.length;
    const isSame = keys.length === before.length && keys.every((key, index) => key === before[index]);
    const changed = new Set(paths.map((path) => path[depth]));
    const hits = keys.filter((key) => changed.has(key));
    if (!isSame || changed.has(undefined) || hits.length > 1) {
      listener.changed(listener.path, JSON.stringify(pick(value, keys)));
    } else if (hits.length === 1) {
      const place = [...listener.path, ...hits];
      listener.changed(place, textOf(place));
    }
  }
}

/** Whether one place lies in another: the rules would judge one value and the database keep the other. */
function doOverlap(writes: Write[]): boolean {
  if (writes.length < 2) return false;
  const places = new Set(writes.map((write) => write.path.join('/')));
  const isInside = ({ path }: Write): boolean => path.some((_, end) => places.has(path.slice(0, end).join('/')));
  return places.size < writes.length || writes.some(isInside);
}

/**
 * The lowest place that holds all the others. One write must reach a listener as one change, or it would see half of
 * it; and the official client miscounts its limited queries when it is sent several children at once.
 */
function commonPath(paths: Path[]): Path {
  const [first = [], ...others] = paths;
  let depth = first.length;
  for (const path of others) {
    let same = 0;
    while (same < depth && path[same] === first[same]) same++;
    depth = same;
  }
  return first.slice(0, depth);
}
