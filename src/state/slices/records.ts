import { debug } from '../../core/debug.ts';

type WithId = { id: string };

/** The record with the changes, or the very same record when it holds them already. */
export function withChanges<Item extends object>(record: Item, changes: Partial<Item>): Item {
  for (const field in changes) {
    if (changes[field] !== record[field]) {
      return { ...record, ...changes };
    }
  }
  return record;
}

const takeNew = <Item>(_old: Item, given: Item): Item => given;

/** Puts each given record in the place of the one with its id, or at the end. */
export function upsertAll<Item extends WithId>(
  records: Item[],
  given: Item[],
  combine: (old: Item, given: Item) => Item = takeNew,
): Item[] {
  const result = [...records];
  const places = new Map(records.map(({ id }, place) => [id, place]));
  for (const record of given) {
    const place = places.get(record.id) ?? result.length;
    const old = result[place];
    result[place] = old ? combine(old, record) : record;
    places.set(record.id, place);
  }
  return result.some((record, place) => record !== records[place]) ? result : records;
}

export function upsert<Item extends WithId>(records: Item[], record: Item): Item[] {
  return upsertAll(records, [record]);
}

/** Changes the records with these ids, each to what `change` makes of it. */
export function changeAll<Item extends WithId>(
  records: Item[],
  ids: readonly string[],
  change: (record: Item) => Item,
): Item[] {
  const wanted = new Set(ids);
  const result = records.map((record) => (wanted.has(record.id) ? change(record) : record));
  return result.some((record, place) => record !== records[place]) ? result : records;
}

/** Puts the record in the place of the one with its id. Where there is none, `trace` is noted and nothing changes. */
export function replace<Item extends WithId>(records: Item[], record: Item, trace: string): Item[] {
  if (!records.some(({ id }) => id === record.id)) {
    debug.log(trace);
  }
  return changeAll(records, [record.id], () => record);
}

export function removeAll<Item extends WithId>(records: Item[], ids: readonly string[], trace?: string): Item[] {
  const unwanted = new Set(ids);
  const result = records.filter(({ id }) => !unwanted.has(id));
  if (result.length < records.length) {
    return result;
  }
  if (trace) {
    debug.log(trace);
  }
  return records;
}

/** The map without the key. */
export function without<Value>(map: Record<string, Value>, key: string): Record<string, Value> {
  if (!(key in map)) {
    return map;
  }
  const { [key]: _removed, ...rest } = map;
  return rest;
}
