const AT_ONCE = 10;

/** What one owner asks for runs a few at a time, and the rest waits: whoever asks for much holds up nobody else. */
export class FewAtOnce {
  readonly #owners = new Map<string, { running: number; waiting: (() => void)[] }>();

  async run<Result>(owner: string, work: () => Promise<Result>): Promise<Result> {
    const own = this.#owners.get(owner) ?? { running: 0, waiting: [] };
    this.#owners.set(owner, own);
    if (own.running < AT_ONCE) own.running++;
    else await new Promise<void>((next) => own.waiting.push(next));
    try {
      return await work();
    } finally {
      const next = own.waiting.shift();
      if (next) next();
      else if (--own.running === 0) this.#owners.delete(owner);
    }
  }
}
