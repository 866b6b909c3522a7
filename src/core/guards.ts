// Small checks for what comes from outside, to be put together: `hasForm({ id: isText, members: isListOf(isText) })`.

export type Guard<T> = (value: unknown) => value is T;
type Guarded<G> = G extends Guard<infer T> ? T : never;

export const isText: Guard<string> = (value) => typeof value === 'string';
export const isNumber: Guard<number> = (value) => typeof value === 'number';
export const isYesNo: Guard<boolean> = (value) => typeof value === 'boolean';
export const isRecord: Guard<object> = (value) => typeof value === 'object' && value !== null;

/** One of the values of a table of constants. */
export function isOneOf<Value>(table: Readonly<Record<string, Value>>): Guard<Value> {
  const known: unknown[] = Object.values(table);
  return (value): value is Value => known.includes(value);
}

/** Null counts as absent: the backend keeps no difference. */
export function isOptional<T>(guard: Guard<T>): Guard<T | null | undefined> {
  return (value): value is T | null | undefined => value === undefined || value === null || guard(value);
}

export function isListOf<T>(guard: Guard<T>): Guard<T[]> {
  return (value): value is T[] => Array.isArray(value) && value.every((item) => guard(item));
}

/** Further fields do no harm. */
export function hasForm<Form extends Record<string, Guard<unknown>>>(
  form: Form,
): Guard<{ [Name in keyof Form]: Guarded<Form[Name]> }> {
  return (value): value is { [Name in keyof Form]: Guarded<Form[Name]> } =>
    isRecord(value) && Object.entries(form).every(([name, guard]) => guard(Reflect.get(value, name)));
}
