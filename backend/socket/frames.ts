/** Large messages travel in pieces, after a frame that says how many there are. */

/** Pieces as large as those of the official clients, and never half a character. */
export function toFrames(message: string): string[] {
  const pieces = message.match(/.{1,16384}/gsu) ?? [];
  return pieces.length > 1 ? [String(pieces.length), ...pieces] : pieces;
}

export class MessageTooLarge extends Error {
  /** How the message begins: enough to refuse it by its number. */
  readonly start: string;

  constructor(start: string) {
    super('The message is too large.');
    this.start = start;
  }
}

/** Puts the pieces of a message together again. */
export class Frames {
  #pieces: string[] = [];
  #missing = 0;
  #size = 0;

  /** Gives a whole message, or nothing while there is more to come. Of one above `largest` only the start is kept. */
  add(frame: string, largest: number): string | undefined {
    if (this.#missing === 0) {
      // A lone "0" only keeps the line open. Another number announces that many pieces.
      if (frame.length > 6 || !/^\d+$/.test(frame)) return frame;
      this.#missing = Number(frame);
      return undefined;
    }
    this.#missing--;
    this.#size += frame.length;
    if (this.#size <= largest || this.#pieces.length === 0) this.#pieces.push(frame);
    else this.#pieces.length = 1;
    if (this.#missing > 0) return undefined;

    const pieces = this.#pieces;
    const isTooLarge = this.#size > largest;
    this.#pieces = [];
    this.#size = 0;
    if (isTooLarge) throw new MessageTooLarge(pieces[0] ?? '');
    return pieces.join('');
  }
}
