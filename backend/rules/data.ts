/** The data that a rule sees: a place in the tree, as it is or as it would be after a write. */
import { childOf, isBranch, newBranch, split, type Path, type Value } from '../database/tree.ts';

export interface Write {
  path: Path;
  value: Value;
}

/** Writes laid over a tree, so that they can be judged without changing or copying it. */
interface Overlay {
  value?: Value;
  children?: Map<string, Overlay>;
}

export function overlay(writes: Write[]): Overlay {
  const top: Overlay = {};
  for (const { path, value } of writes) {
    let at = top;
    for (const key of path) {
      at.children ??= new Map();
      let next = at.children.get(key);
      if (!next) at.children.set(key, (next = {}));
      at = next;
    }
    at.value = value;
  }
  return top;
}

export function text(value: unknown): string {
  if (typeof value !== 'string') throw new Error('text expected');
  return value;
}

/** `data`, `newData` and `root` of the rules. */
export class RuleData {
  readonly #base: Value;
  readonly #over: Overlay | undefined;
  readonly #parent: RuleData | null;

  constructor(base: Value, over?: Overlay, parent: RuleData | null = null) {
    this.#base = base;
    this.#over = over;
    this.#parent = parent;
  }

  at(key: string): RuleData {
    if (this.#over?.value !== undefined) return new RuleData(childOf(this.#over.value, key), undefined, this);
    return new RuleData(childOf(this.#base, key), this.#over?.children?.get(key), this);
  }

  val(): Value {
    if (!this.#over) return this.#base;
    if (this.#over.value !== undefined) return this.#over.value;
    const merged = Object.assign(newBranch(), isBranch(this.#base) ? this.#base : {});
    for (const key of this.#over.children?.keys() ?? []) {
      const value = this.at(key).val();
      if (value === null) delete merged[key];
      else merged[key] = value;
    }
    return Object.keys(merged).length > 0 ? merged : null;
  }

  exists(): boolean {
    const written = this.#over?.children;
    if (!written || this.#over?.value !== undefined) return this.val() !== null;
    for (const key of written.keys()) if (this.at(key).exists()) return true;
    if (isBranch(this.#base)) for (const key in this.#base) if (!written.has(key)) return true;
    return false;
  }

  child(path: unknown): RuleData {
    return split(text(path)).reduce((at: RuleData, key) => at.at(key), this);
  }

  parent(): RuleData {
    if (!this.#parent) throw new Error('the root has no parent');
    return this.#parent;
  }

  hasChildren(keys?: unknown): boolean {
    if (keys === undefined) return isBranch(this.val());
    return Array.isArray(keys) && keys.every((key) => this.child(key).exists());
  }
}

/** What rules may call on data, by name. */
export const dataCalls = new Map<string, (data: RuleData, argument: unknown) => unknown>([
  ['child', (data, path) => data.child(path)],
  ['parent', (data) => data.parent()],
  ['val', (data) => data.val()],
  ['exists', (data) => data.exists()],
  ['hasChild', (data, path) => data.child(path).exists()],
  ['hasChildren', (data, keys) => data.hasChildren(keys)],
  ['isString', (data) => typeof data.val() === 'string'],
  ['isNumber', (data) => typeof data.val() === 'number'],
  ['isBoolean', (data) => typeof data.val() === 'boolean'],
]);
