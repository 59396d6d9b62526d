export type TextPiece =
  | { kind: 'plain' | 'bold'; text: string }
  | { kind: 'link'; text: string; address: string };

const linkOrBold = /(\[.*?\]\(.*?\)|<bold>.+?<\/bold>)/i;
const link = /^\[(.*?)\]\((.*?)\)$/;
const bold = /^<bold>.+<\/bold>$/i;
const tags = /<[^>]*>/g;

/** The text as it is read, without the addresses of its links. */
export const getWords = (text: string): string =>
  getTextPieces(text)
    .map(piece => piece.text)
    .join('');

/** Splits a translation at its links and bold passages, which can't contain line breaks. */
export function getTextPieces(text: string): TextPiece[] {
  return text
    .split(linkOrBold)
    .filter(piece => piece !== '')
    .map(piece => {
      const [, label, address] = link.exec(piece) ?? [];
      if (label !== undefined && address !== undefined) {
        return { kind: 'link', text: label, address };
      }
      if (bold.test(piece)) return { kind: 'bold', text: piece.replace(tags, '') };
      return { kind: 'plain', text: piece };
    });
}
