type Work = () => Promise<void>;

/** Carries out one work after another. Those for whom it is done take turns: whoever has much to do holds up nobody else. */
export class Turns {
  readonly #waiting = new Map<string, Work[]>();
  #isBusy = false;

  add(owner: string, work: Work): void {
    this.#waiting.set(owner, [...(this.#waiting.get(owner) ?? []), work]);
    if (!this.#isBusy) void this.#work();
  }

  async #work(): Promise<void> {
    this.#isBusy = true;
    for (const [owner, [next, ...others]] of this.#waiting) {
      this.#waiting.delete(owner);
      if (others.length > 0) this.#waiting.set(owner, others); // behind everybody else
      await next?.().catch(console.error);
    }
    this.#isBusy = false;
  }
}
