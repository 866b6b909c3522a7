/** Pictures stay in the small pieces in which they arrive: put together, many at once would hold up everybody. */
export type Pieces = readonly Buffer[];

export const sizeOf = (pieces: Pieces): number => pieces.reduce((size, { length }) => size + length, 0);

/** What lies between two places, without a copy. */
export function cut(pieces: Pieces, from: number, to: number): Buffer[] {
  let start = 0;
  return pieces.flatMap((piece) => {
    const part = piece.subarray(Math.max(0, from - start), Math.max(0, to - start));
    start += piece.length;
    return part.length > 0 ? [part] : [];
  });
}
