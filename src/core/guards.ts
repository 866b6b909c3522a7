// Checks for what comes from outside, to be put together: `hasForm<Item>({ id: isText, order: isOptional(isNumber) })`.

export type Guard<T> = (value: unknown) => value is T;
type OptionalGuard<T> = Guard<T> & { readonly mayBeAbsent: true };

export const isText: Guard<string> = (value) => typeof value === 'string';
export const isNumber: Guard<number> = (value) => typeof value === 'number';
export const isYesNo: Guard<boolean> = (value) => typeof value === 'boolean';
export const isAnything = (_value: unknown): _value is unknown => true;

export function isRecord(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null;
}

/** One of the values of a list or of a table of constants. */
export function isOneOf<const Value>(values: readonly Value[] | Readonly<Record<string, Value>>): Guard<Value> {
  const known = new Set<unknown>(Object.values(values));
  return (value): value is Value => known.has(value);
}

export function isNameIn<Table extends object>(table: Table): Guard<keyof Table> {
  return (value): value is keyof Table => typeof value === 'string' && Object.hasOwn(table, value);
}

export function isListOf<T>(guard: Guard<T>): Guard<T[]> {
  return (value): value is T[] => Array.isArray(value) && value.every((item) => guard(item));
}

export function isOptional<T>(guard: Guard<T>): OptionalGuard<T | undefined> {
  const isAbsentOr = (value: unknown): value is T | undefined => value === undefined || guard(value);
  return Object.assign(isAbsentOr, { mayBeAbsent: true } as const);
}

/** Absent or null: replies of the backend keep no difference. */
export function isNullable<T>(guard: Guard<T>): OptionalGuard<T | null | undefined> {
  return isOptional((value): value is T | null => value === null || guard(value));
}

/** A check for every field of `T`, none of them wider than the field's own type. */
type Form<T> = { [Name in keyof T]-?: undefined extends T[Name] ? OptionalGuard<T[Name]> : Guard<T[Name]> };

/** Further fields do no harm. */
export function hasForm<T extends object>(form: Form<T>): Guard<T> {
  const checks = Object.entries<Guard<unknown>>(form);
  return (value): value is T => isRecord(value) && checks.every(([name, guard]) => guard(value[name]));
}

/** Gives what can be used of a value, null when that is nothing. */
export type Reader<T> = (value: unknown) => T | null;

/** A field that is mended. What can't be read of an optional one is left out; any other always gives a value. */
type Mended<T> = { read(value: unknown): undefined extends T ? T | null : T };
type MendedForm<T> = { [Name in keyof T]-?: Form<T>[Name] | Mended<T[Name]> };
type FieldCheck = Guard<unknown> | { read(value: unknown): unknown };

export function orElse<T>(guard: Guard<T>, substitute: T): { read(value: unknown): T } {
  return { read: (value) => (guard(value) ? value : substitute) };
}

function createReader<T extends object>(checks: [string, FieldCheck][], needed: string[]): Reader<T> {
  const isWhole = (fields: object): fields is T => needed.every((name) => name in fields);
  return (value) => {
    if (!isRecord(value)) {
      return null;
    }
    const fields: Record<string, unknown> = {};
    for (const [name, check] of checks) {
      const given = value[name];
      if (typeof check !== 'function') {
        const mended = check.read(given);
        if (mended !== null && mended !== undefined) {
          fields[name] = mended;
        }
      } else if (given !== undefined && check(given)) {
        fields[name] = given;
      }
    }
    return isWhole(fields) ? fields : null;
  };
}

/** Leaves out what is malformed, and every field without a check. Null when the record can't be without one. */
export function readForm<T extends object>(form: MendedForm<T>): Reader<T> {
  const checks = Object.entries<FieldCheck>(form);
  const needed = checks.filter(([, check]) => typeof check === 'function' && !('mayBeAbsent' in check));
  return createReader(
    checks,
    needed.map(([name]) => name),
  );
}

/** The same for a record that may lack any of its fields. */
export function readParts<T extends object>(form: {
  [Name in keyof T]-?: Form<T>[Name] | { read: Reader<T[Name]> };
}): Reader<Partial<T>> {
  return createReader(Object.entries<FieldCheck>(form), []);
}

/**
 * A malformed entry does not cost the others. Names that every object has are no entries: whoever looks one up in an
 * empty record would find something.
 */
export function readEntries<T>(read: Reader<T>): Reader<Record<string, T>> {
  return (value) => {
    if (!isRecord(value)) {
      return null;
    }
    const entries = Object.entries(value).flatMap(([name, given]): [string, T][] => {
      const entry = name in Object.prototype ? null : read(given);
      return entry === null ? [] : [[name, entry]];
    });
    return Object.fromEntries(entries);
  };
}
