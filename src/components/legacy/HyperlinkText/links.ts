/** Plain text, or a link if there is a target. */
export type TextRun = { text: string; target?: string };

const link = /\[(.+?)\]\((.+?)\)/;

/** Links are written `[label](target)`, on one line. */
export function getTextRuns(text: string): TextRun[] {
  // `split` with two groups returns plain text, label and target in turn.
  const pieces = text.split(link);
  const runs = pieces.map((piece, place): TextRun | undefined => {
    if (place % 3 === 0) return piece ? { text: piece } : undefined;
    return place % 3 === 1 ? { text: piece, target: pieces[place + 1] } : undefined;
  });
  return runs.filter(run => run !== undefined);
}
