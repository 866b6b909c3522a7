/** How much the database may hold: no more than can be read at the next start, and no user takes the room of all. */
import { getHeapStatistics } from 'node:v8';
import type { Write } from '../rules/data.ts';

/** Refused for now: there is room again once something has been removed. */
export class Full extends Error {}

/** Weights are in letters. An entry takes as much memory as so many, beside its own. */
const ENTRY = 60;
/** The engine reads no text of more than 536 million letters, and takes many times their memory for it. */
const LARGEST = Math.min(400_000_000, getHeapStatistics().heap_size_limit / 11);
/** For the backend itself, or nobody could sign in to remove anything. */
const RESERVE = LARGEST / 10;
const NEW_SNAPSHOT_AFTER = 16 * 1024 * 1024;
const DAY = 24 * 3600_000;

export function weigh(json: string): number {
  let weight = json.length;
  for (let at = json.indexOf('":'); at >= 0; at = json.indexOf('":', at + 2)) weight += ENTRY;
  return weight;
}

/** What each user may add in a day. */
export class DailyShares {
  readonly #most: number;
  readonly #taken = new Map<string, number>();
  #day = 0;

  constructor(most: number) {
    this.#most = most;
  }

  take(uid: string, weight: number): void {
    const day = Math.floor(Date.now() / DAY);
    if (day !== this.#day) this.#taken.clear();
    this.#day = day;
    const taken = (this.#taken.get(uid) ?? 0) + weight;
    if (taken > this.#most) throw new Full(`The user ${uid} has written too much today, and is refused more.`);
    this.#taken.set(uid, taken);
  }
}

export class Room {
  /** Of the last snapshot, and of all that was written since it was begun: the tree weighs no more than both. */
  #kept = 0;
  #since = 0;
  readonly #shares = new DailyShares(LARGEST / 4);

  /** Only a new snapshot shows how much of what was written is still there. */
  get isSnapshotDue(): boolean {
    const isNarrow = this.#kept + this.#since > 0.8 * LARGEST && this.#since > 0.05 * LARGEST;
    return isNarrow || this.#since > Math.max(NEW_SNAPSHOT_AFTER, this.#kept);
  }

  /**
   * `json`: of the writes. `uid`: whose they are, if not the backend's own. Removals need no room. Gives the weight, to be
   * added once it is written.
   */
  take(json: string, writes: Write[], uid?: string): number {
    const weight = weigh(json) + writes.length * ENTRY;
    if (writes.some(({ value }) => value !== null)) {
      const most = uid === undefined ? LARGEST + RESERVE : LARGEST;
      if (this.#kept + this.#since + weight > most)
        throw new Full('Nothing new is kept until something is removed: more could not be read at the next start.');
      if (uid !== undefined) this.#shares.take(uid, weight);
    }
    return weight;
  }

  /** The journal has so much more. */
  add(weight: number): void {
    this.#since += weight;
  }

  /** A snapshot is begun. What is returned takes its weight. */
  renew(): (weight: number) => void {
    const earlier = this.#since;
    return (weight) => {
      this.#kept = weight;
      this.#since -= earlier;
    };
  }
}
