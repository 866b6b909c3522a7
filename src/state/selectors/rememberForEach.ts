/**
 * Remembers for each record what was last derived from it, until the record or one of the other arguments is another.
 * One changed record among a thousand then costs one derivation.
 */
export function rememberForEach<Item extends object, Others extends unknown[], Value>(
  derive: (item: Item, ...others: Others) => Value,
): (item: Item, ...others: Others) => Value {
  const remembered = new WeakMap<Item, { others: Others; value: Value }>();
  return (item, ...others) => {
    const last = remembered.get(item);
    if (last?.others.length === others.length && others.every((other, place) => other === last.others[place])) {
      return last.value;
    }
    const value = derive(item, ...others);
    remembered.set(item, { others, value });
    return value;
  };
}
