/** Android can't read entries over about 2 MB, and a character takes up to three bytes there. */
const LONGEST_PIECE = 500_000;

const isFirstHalfOfPair = (unit: number) => unit >= 0xd800 && unit <= 0xdbff;

/** Never splits a surrogate pair, since half of one can't be stored. */
export function cutIntoPieces(text: string, longest = LONGEST_PIECE): string[] {
  const pieces: string[] = [];
  let start = 0;
  do {
    let end = Math.min(start + longest, text.length);
    if (end < text.length && isFirstHalfOfPair(text.charCodeAt(end - 1))) end -= 1;
    pieces.push(text.slice(start, end));
    start = end;
  } while (start < text.length);
  return pieces;
}
