/** Reads one rule, such as `auth != null && auth.uid === $uid`, and turns it into a function. */
import { isBranch } from '../database/tree.ts';
import { dataCalls, RuleData, text } from './data.ts';

/** The names that a rule knows, with their values. */
export type Scope = Record<string, unknown>;
export type Expression = (scope: Scope) => unknown;

const NUMBER = String.raw`\d+(?:\.\d+)?`;
const QUOTED = String.raw`'(?:[^'\\]|\\.)*'|"(?:[^"\\]|\\.)*"`;
const NAME = String.raw`[A-Za-z_$][\w$]*`;
const SIGN = String.raw`===|!==|==|!=|<=|>=|&&|\|\||[-+*/%<>!?:.,()[\]]`;
const WORD = new RegExp(String.raw`\s*(?:(${NUMBER})|(${QUOTED})|(${NAME})|(${SIGN}))`, 'y');

const same = (a: unknown, b: unknown): boolean => (a ?? null) === (b ?? null);

function number(value: unknown): number {
  if (typeof value !== 'number') throw new Error('number expected');
  return value;
}

/** Below 0 when `a` comes first. Only two numbers or two texts have an order. */
function order(a: unknown, b: unknown): number {
  if (typeof a === 'number') return a - number(b);
  const first = text(a);
  const second = text(b);
  return first === second ? 0 : first < second ? -1 : 1;
}

const add = (a: unknown, b: unknown): unknown =>
  typeof a === 'string' || typeof b === 'string' ? `${String(a)}${String(b)}` : number(a) + number(b);

/** Signs between two values, the loosest first. */
const SIGNS: Record<string, (a: unknown, b: unknown) => unknown>[] = [
  { '==': same, '===': same, '!=': (a, b) => !same(a, b), '!==': (a, b) => !same(a, b) },
  {
    '<': (a, b) => order(a, b) < 0,
    '<=': (a, b) => order(a, b) <= 0,
    '>': (a, b) => order(a, b) > 0,
    '>=': (a, b) => order(a, b) >= 0,
  },
  { '+': add, '-': (a, b) => number(a) - number(b) },
  {
    '*': (a, b) => number(a) * number(b),
    '/': (a, b) => number(a) / number(b),
    '%': (a, b) => number(a) % number(b),
  },
];

const textCalls = new Map<string, (value: string, first: unknown, second: unknown) => unknown>([
  ['contains', (value, part) => value.includes(text(part))],
  ['beginsWith', (value, part) => value.startsWith(text(part))],
  ['endsWith', (value, part) => value.endsWith(text(part))],
  ['replace', (value, part, by) => value.replaceAll(text(part), text(by))],
  ['toLowerCase', (value) => value.toLowerCase()],
  ['toUpperCase', (value) => value.toUpperCase()],
  ['matches', (value, pattern) => pattern instanceof RegExp && pattern.test(value)],
]);

function call(on: unknown, name: string, args: unknown[]): unknown {
  if (on instanceof RuleData) {
    const found = dataCalls.get(name);
    if (found) return found(on, args[0]);
  }
  if (typeof on === 'string') {
    const found = textCalls.get(name);
    if (found) return found(on, args[0], args[1]);
  }
  throw new Error(`nothing to call "${name}" on`);
}

function field(of: unknown, name: string): unknown {
  if (typeof of === 'string' && name === 'length') return of.length;
  if (!isBranch(of) || of instanceof RuleData) throw new Error(`no field "${name}"`);
  return Object.hasOwn(of, name) ? (of[name] ?? null) : null;
}

/** `variables`: the names of the keys on the way to the rule, such as "$uid". */
export function compile(source: string, variables: string[]): Expression {
  return new Reader(source, variables).whole();
}

class Reader {
  readonly #source: string;
  readonly #names: Set<string>;
  #at = 0;
  #word = '';
  #kind: 'number' | 'text' | 'name' | 'sign' | 'end' = 'end';

  constructor(source: string, variables: string[]) {
    this.#source = source;
    this.#names = new Set(['auth', 'now', 'root', 'data', 'newData', 'query', ...variables]);
    this.#next();
  }

  whole(): Expression {
    const expression = this.#choice();
    if (this.#kind !== 'end') this.#fail('unexpected text');
    return expression;
  }

  #fail(why: string): never {
    throw new Error(`rule "${this.#source}": ${why} at ${this.#at}`);
  }

  #next(): void {
    WORD.lastIndex = this.#at;
    const found = WORD.exec(this.#source);
    if (!found) {
      if (this.#source.slice(this.#at).trim()) this.#fail('unexpected text');
      this.#word = '';
      this.#kind = 'end';
      return;
    }
    this.#at = WORD.lastIndex;
    this.#kind = found[1] ? 'number' : found[2] ? 'text' : found[3] ? 'name' : 'sign';
    this.#word = found[0].trimStart();
  }

  #takes(sign: string): boolean {
    if (this.#kind !== 'sign' || this.#word !== sign) return false;
    this.#next();
    return true;
  }

  #needs(sign: string): void {
    if (!this.#takes(sign)) this.#fail(`"${sign}" expected`);
  }

  #choice(): Expression {
    const condition = this.#or();
    if (!this.#takes('?')) return condition;
    const yes = this.#choice();
    this.#needs(':');
    const no = this.#choice();
    return (scope) => (condition(scope) === true ? yes(scope) : no(scope));
  }

  #or(): Expression {
    const parts = [this.#and()];
    while (this.#takes('||')) parts.push(this.#and());
    return parts.length === 1 ? parts[0]! : (scope) => parts.some((part) => part(scope) === true);
  }

  #and(): Expression {
    const parts = [this.#pair(0)];
    while (this.#takes('&&')) parts.push(this.#pair(0));
    return parts.length === 1 ? parts[0]! : (scope) => parts.every((part) => part(scope) === true);
  }

  #pair(level: number): Expression {
    const signs = SIGNS[level];
    if (!signs) return this.#single();
    let expression = this.#pair(level + 1);
    while (this.#kind === 'sign' && Object.hasOwn(signs, this.#word)) {
      const left = expression;
      const work = signs[this.#word]!;
      this.#next();
      const right = this.#pair(level + 1);
      expression = (scope) => work(left(scope), right(scope));
    }
    return expression;
  }

  #single(): Expression {
    if (this.#takes('!')) {
      const expression = this.#single();
      return (scope) => expression(scope) !== true;
    }
    if (this.#takes('-')) {
      const expression = this.#single();
      return (scope) => -number(expression(scope));
    }
    return this.#withFields(this.#value());
  }

  #withFields(start: Expression): Expression {
    let expression = start;
    for (;;) {
      const on = expression;
      if (this.#takes('[')) {
        const key = this.#choice();
        this.#needs(']');
        expression = (scope) => field(on(scope), text(key(scope)));
      } else if (this.#takes('.')) {
        if (this.#kind !== 'name') this.#fail('name expected');
        const name = this.#word;
        this.#next();
        if (this.#takes('(')) {
          const args = this.#list(')');
          expression = (scope) =>
            call(
              on(scope),
              name,
              args.map((arg) => arg(scope)),
            );
        } else expression = (scope) => field(on(scope), name);
      } else return expression;
    }
  }

  #list(end: string): Expression[] {
    const items: Expression[] = [];
    if (this.#takes(end)) return items;
    do items.push(this.#item());
    while (this.#takes(','));
    this.#needs(end);
    return items;
  }

  #item(): Expression {
    if (this.#kind !== 'sign' || this.#word !== '/') return this.#choice();
    const rest = /((?:[^/\\]|\\.)*)\/(i?)/y;
    rest.lastIndex = this.#at;
    const found = rest.exec(this.#source) ?? this.#fail('pattern expected');
    this.#at = rest.lastIndex;
    this.#next();
    const pattern = new RegExp(found[1]!, found[2]);
    return () => pattern;
  }

  #value(): Expression {
    if (this.#takes('(')) {
      const expression = this.#choice();
      this.#needs(')');
      return expression;
    }
    if (this.#takes('[')) {
      const items = this.#list(']');
      return (scope) => items.map((item) => item(scope));
    }
    const word = this.#word;
    const kind = this.#kind;
    if (kind === 'sign' || kind === 'end') return this.#fail('value expected');
    this.#next();
    if (kind === 'name') return this.#named(word);
    const value = kind === 'number' ? Number(word) : word.slice(1, -1).replace(/\\(.)/g, '$1');
    return () => value;
  }

  #named(name: string): Expression {
    if (name === 'true') return () => true;
    if (name === 'false') return () => false;
    if (name === 'null') return () => null;
    if (!this.#names.has(name)) this.#fail(`unknown name "${name}"`);
    return (scope) => scope[name];
  }
}
