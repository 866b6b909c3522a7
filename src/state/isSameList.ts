/** A list worked out anew that holds the same as before stays the same list, so that no screen draws it again. */
export function isSameList(a: unknown, b: unknown): boolean {
  return (
    Array.isArray(a) && Array.isArray(b) && a.length === b.length && a.every((member, place) => member === b[place])
  );
}
