const boldPassage = /<bold>(.+?)<\/bold>/;
const tags = /<[^>]*>/g;

type Piece = { text: string; isBold: boolean };

/** Splits a translation at its `<bold>` passages, which can't contain line breaks. */
export const getBoldPassages = (text: string): Piece[] =>
  // `split` with a group puts each passage at an odd index.
  text.split(boldPassage).map((piece, place) => {
    const isBold = place % 2 === 1;
    return { text: isBold ? piece.replace(tags, '') : piece, isBold };
  });
