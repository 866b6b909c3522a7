import { Denied, type Database, type Who } from '../database/database.ts';
import { BadData, split, type Path } from '../database/tree.ts';

/** Places that one client may leave something for. */
const MOST_PLACES = 100;

/** What a client wants written once it is gone. Requests add up; the later wins, child by child. */
export class Farewell {
  readonly #database: Database;
  readonly #requests = new Map<number, { who: Who; values: Map<string, unknown> }>();

  constructor(database: Database) {
    this.#database = database;
  }

  add(request: number, base: Path, values: Record<string, unknown>, who: Who): void {
    const left = [...this.#requests.values()].reduce((sum, { values: { size } }) => sum + size, 0);
    if (left + Object.keys(values).length > MOST_PLACES) throw new BadData('too much is left for the end');
    this.#database.judge(base, values, who); // refused now rather than in silence later
    const places = new Map(Object.entries(values).map(([key, value]) => [[...base, ...split(key)].join('/'), value]));
    for (const place of places.keys()) this.forget(place);
    this.#requests.set(request, { who, values: places });
  }

  forget(place: string): void {
    for (const [request, { values }] of this.#requests) {
      for (const key of values.keys()) {
        if (place === '' || key === place || key.startsWith(`${place}/`)) values.delete(key);
      }
      if (values.size === 0) this.#requests.delete(request);
    }
  }

  write(): void {
    for (const { who, values } of this.#requests.values()) {
      try {
        this.#database.write([], Object.fromEntries(values), who);
      } catch (error) {
        if (!(error instanceof Denied)) console.error('What a phone left for its end was not written.', error);
      }
    }
    this.#requests.clear();
  }
}
