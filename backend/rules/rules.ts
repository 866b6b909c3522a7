/** The security rules of the database: reads their file and decides who may read and write what. */
import type { Query } from '../database/query.ts';
import { isBranch, type Path, type Value } from '../database/tree.ts';
import { overlay, RuleData, text, type Write } from './data.ts';
import { compile, type Expression, type Scope } from './expression.ts';

/** A signed-in user. */
export interface Auth {
  uid: string;
  token: Record<string, unknown>;
}

/** A place in the rules file. `any` stands for each key that has no place of its own. */
interface Place {
  read?: Expression;
  write?: Expression;
  validate?: Expression;
  children: Map<string, Place>;
  any?: { name: string; place: Place };
}

/** What a rule is asked about while the way to the written or read place is walked. */
interface Step {
  place: Place;
  scope: Scope;
  data: RuleData;
  newData: RuleData;
}

const withoutComments = (source: string): string =>
  source.replace(/"(?:[^"\\]|\\.)*"|\/\/[^\n]*|\/\*[\s\S]*?\*\//g, (found) => (found.startsWith('"') ? found : ''));

function compileRule(rule: unknown, variables: string[]): Expression {
  return typeof rule === 'boolean' ? () => rule : compile(text(rule), variables);
}

function readPlace(json: unknown, variables: string[]): Place {
  if (!isBranch(json)) throw new Error('the rules file has a value where a place is expected');
  const place: Place = { children: new Map() };
  for (const [key, value] of Object.entries(json)) {
    if (key === '.read') place.read = compileRule(value, variables);
    else if (key === '.write') place.write = compileRule(value, variables);
    else if (key === '.validate') place.validate = compileRule(value, variables);
    else if (key === '.indexOn') continue; // only the real service keeps indexes
    else if (key.startsWith('.')) throw new Error(`unknown rule "${key}"`);
    else if (key.startsWith('$')) place.any = { name: key, place: readPlace(value, [...variables, key]) };
    else place.children.set(key, readPlace(value, variables));
  }
  return place;
}

function holds(rule: Expression | undefined, scope: Scope): boolean {
  if (!rule) return false;
  try {
    return rule(scope) === true;
  } catch {
    return false; // a rule that cannot be worked out refuses, as the real service has it
  }
}

/** The place below, with the key's variable set in the scope. */
function enter(place: Place, key: string, scope: Scope): Place | undefined {
  const exact = place.children.get(key);
  if (exact) return exact;
  if (place.any) scope[place.any.name] = key;
  return place.any?.place;
}

export class Rules {
  readonly #top: Place;

  constructor(source: string) {
    const file: unknown = JSON.parse(withoutComments(source));
    this.#top = readPlace(isBranch(file) ? file.rules : null, []);
  }

  canRead(root: Value, path: Path, auth: Auth | null, now: number, query: Query = {}): boolean {
    let data = new RuleData(root);
    const scope: Scope = { auth, now, root: data, query: queryFields(query) };
    let place = this.#top;
    for (let depth = 0; ; depth++) {
      scope.data = data;
      if (holds(place.read, scope)) return true;
      const key = path[depth];
      const next = key === undefined ? undefined : enter(place, key, scope);
      if (key === undefined || !next) return false;
      place = next;
      data = data.at(key);
    }
  }

  /** All writes or none: each needs its own permission, judged on the state after the whole. */
  canWrite(root: Value, writes: Write[], auth: Auth | null, now: number): boolean {
    const data = new RuleData(root);
    const newData = new RuleData(root, overlay(writes));
    return writes.every((write) => this.#allows(write, { auth, now, root: data }, data, newData));
  }

  #allows({ path, value }: Write, scope: Scope, before: RuleData, after: RuleData): boolean {
    let step: Step = { place: this.#top, scope, data: before, newData: after };
    let allowed = false;
    for (let depth = 0; ; depth++) {
      const { place, data, newData } = step;
      scope.data = data;
      scope.newData = newData;
      allowed ||= holds(place.write, scope);
      if (place.validate && newData.exists() && !holds(place.validate, scope)) return false;
      const key = path[depth];
      if (key === undefined) return allowed && (value === null || areChildrenValid(step));
      const next = enter(place, key, scope);
      if (!next) return allowed;
      step = { place: next, scope, data: data.at(key), newData: newData.at(key) };
    }
  }
}

function areChildrenValid({ place, scope, data, newData }: Step): boolean {
  if (place.children.size === 0 && !place.any) return true;
  const value = newData.val();
  if (!isBranch(value)) return true;
  return Object.keys(value).every((key) => {
    const inner = { ...scope };
    const next = enter(place, key, inner);
    if (!next) return true;
    const child: Step = { place: next, scope: inner, data: data.at(key), newData: newData.at(key) };
    inner.data = child.data;
    inner.newData = child.newData;
    return (!next.validate || holds(next.validate, inner)) && areChildrenValid(child);
  });
}

/** `query` of the rules, so that a rule can ask for a limit. */
function queryFields(query: Query): Scope {
  return {
    orderByKey: query.i === '.key',
    orderByValue: query.i === '.value',
    orderByPriority: !query.i,
    orderByChild: query.i && !query.i.startsWith('.') ? query.i : null,
    startAt: query.sp ?? null,
    endAt: query.ep ?? null,
    equalTo: query.sp !== undefined && query.sp === query.ep ? query.sp : null,
    limitToFirst: query.vf === 'l' ? (query.l ?? null) : null,
    limitToLast: query.vf === 'r' ? (query.l ?? null) : null,
  };
}
