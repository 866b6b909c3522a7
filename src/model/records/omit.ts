/** A copy without some of the fields. */
export function omit<Fields extends object, Name extends keyof Fields>(
  record: Fields,
  names: readonly Name[],
): Omit<Fields, Name> {
  const copy = { ...record };
  for (const name of names) {
    Reflect.deleteProperty(copy, name);
  }
  return copy;
}
