/** A plain run of text, or with a target a link. */
export type TextRun = { text: string; target?: string };

const link = /\[(.+?)\]\((.+?)\)/;

/** Links are written `[label](target)`, on one line. */
export function getTextRuns(text: string): TextRun[] {
  // Splitting at a pattern with two groups puts label and target after each plain run.
  const pieces = text.split(link);
  const runs = pieces.map((piece, place): TextRun | undefined => {
    if (place % 3 === 0) return piece ? { text: piece } : undefined;
    return place % 3 === 1 ? { text: piece, target: pieces[place + 1] } : undefined;
  });
  return runs.filter(run => run !== undefined);
}
