/** The database's tree as it is kept: no nulls, no empty branches, no lists. */
export type Leaf = string | number | boolean;
export interface Branch {
  [key: string]: Value;
}
export type Value = null | Leaf | Branch;
export type Path = string[];

/** What a client sent can never be stored. */
export class BadData extends Error {}

const DEEPEST = 32;
const LONGEST_KEY = 768;
// oxlint-disable-next-line no-control-regex -- control characters are exactly what is refused
const NOT_IN_KEYS = /[.#$/[\]\u0000-\u001f\u007f]/;

export const split = (path: string): Path => path.split('/').filter(Boolean);

export const isBranch = (value: unknown): value is Branch => typeof value === 'object' && value !== null;

/**
 * A branch inherits nothing, so that "constructor" and "__proto__" are keys like any other. Objects of a class take
 * a third of the time of those that are made without a prototype.
 */
class Bare {
  [key: string]: Value;
}
Reflect.deleteProperty(Bare.prototype, 'constructor');
Object.setPrototypeOf(Bare.prototype, null);

export const newBranch = (): Branch => new Bare();

function checkKey(key: string): void {
  const isValid = key !== '' && key.length <= LONGEST_KEY && !NOT_IN_KEYS.test(key);
  if (!isValid) throw new BadData(`invalid key "${key.slice(0, 40)}"`);
}

export function checkPath(path: Path): Path {
  if (path.length > DEEPEST) throw new BadData('path too deep');
  path.forEach(checkKey);
  return path;
}

export const childOf = (value: Value, key: string): Value => (isBranch(value) ? (value[key] ?? null) : null);

export function getAt(root: Value, path: Path): Value {
  let value = root;
  for (const key of path) {
    if (!isBranch(value)) return null;
    value = value[key] ?? null;
  }
  return value;
}

/** Turns what a client sent into what is kept. `old` is what the place holds now: increments start from it. */
export function normalise(sent: unknown, old: Value, now: number, depth = 0): Value {
  if (sent === null || sent === undefined) return null;
  if (typeof sent === 'string' || typeof sent === 'boolean') return sent;
  if (typeof sent === 'number') {
    if (!Number.isFinite(sent)) throw new BadData('number out of range');
    return sent;
  }
  if (typeof sent !== 'object') throw new BadData('unsupported value');
  if (depth > DEEPEST) throw new BadData('data too deep');
  if ('.sv' in sent) return serverValue(sent['.sv'], old, now);
  if ('.value' in sent) return normalise(sent['.value'], old, now, depth + 1);

  const kept = newBranch();
  let empty = true;
  for (const key of Object.keys(sent)) {
    if (key === '.priority') continue; // this app orders nothing by priority
    checkKey(key);
    const value = normalise(Reflect.get(sent, key), childOf(old, key), now, depth + 1);
    if (value === null) continue;
    kept[key] = value;
    empty = false;
  }
  return empty ? null : kept;
}

/** Values that only the server can work out: its time, or a number raised by some amount. */
function serverValue(asked: unknown, old: Value, now: number): Value {
  if (asked === 'timestamp') return now;
  if (isBranch(asked) && typeof asked.increment === 'number') {
    return normalise((typeof old === 'number' ? old : 0) + asked.increment, null, now);
  }
  throw new BadData('unknown server value');
}

/** Writes in place, since copying a wide branch costs milliseconds. Gives back the new root. */
export function setAt(root: Value, path: Path, value: Value): Value {
  const last = path.at(-1);
  if (last === undefined) return value;
  if (value === null && getAt(root, path) === null) return root;

  const top = isBranch(root) ? root : newBranch();
  const trail: { branch: Branch; key: string }[] = [];
  let branch = top;
  for (const key of path.slice(0, -1)) {
    trail.push({ branch, key });
    const next = branch[key] ?? null;
    branch = isBranch(next) ? next : (branch[key] = newBranch());
  }
  if (value !== null) {
    branch[last] = value;
    return top;
  }
  delete branch[last];
  for (const parent of trail.reverse()) {
    if (!isEmpty(branch)) break;
    delete parent.branch[parent.key];
    branch = parent.branch;
  }
  return isEmpty(top) ? null : top;
}

/** Of each branch one key that was in it. */
const witnesses = new WeakMap<Branch, string>();

/**
 * To find any key, the engine lists all, which takes milliseconds in a wide branch. One from the middle is still there
 * after most removals, whatever their order.
 */
function isEmpty(branch: Branch): boolean {
  const witness = witnesses.get(branch);
  if (witness !== undefined && branch[witness] !== undefined) return false;
  const keys = Object.keys(branch);
  const middle = keys[keys.length >> 1];
  if (middle !== undefined) witnesses.set(branch, middle);
  return middle === undefined;
}
