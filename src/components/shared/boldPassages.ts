const boldPassage = /<bold>(.+?)<\/bold>/;
const tags = /<[^>]*>/g;

type Piece = { text: string; isBold: boolean };

/** Cuts a translated text at its `<bold>` passages, none of which crosses a line break. */
export const getBoldPassages = (text: string): Piece[] =>
  // Splitting at a pattern with a group puts each passage at an odd place.
  text.split(boldPassage).map((piece, place) => {
    const isBold = place % 2 === 1;
    return { text: isBold ? piece.replace(tags, '') : piece, isBold };
  });
