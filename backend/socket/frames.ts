/** Puts the pieces of a large message together again. */
const PIECE = 16_384;
const LARGEST = 16 * 1024 * 1024;

const tooLarge = (): Error => new Error('The message is too large.');

export class Frames {
  #pieces: string[] = [];
  #expected = 0;
  #size = 0;

  /** Gives a whole message, or nothing while there is more to come. */
  add(frame: string): string | undefined {
    if (this.#expected === 0) {
      // A lone "0" only keeps the line open. Another number announces that many pieces.
      if (frame.length > 6 || !/^\d+$/.test(frame)) return frame;
      this.#expected = Number(frame);
      if (this.#expected * PIECE > LARGEST + PIECE) throw tooLarge();
      return undefined;
    }
    this.#pieces.push(frame);
    this.#size += frame.length;
    if (this.#size > LARGEST) throw tooLarge();
    if (this.#pieces.length < this.#expected) return undefined;
    const message = this.#pieces.join('');
    this.#pieces = [];
    this.#expected = 0;
    this.#size = 0;
    return message;
  }
}
