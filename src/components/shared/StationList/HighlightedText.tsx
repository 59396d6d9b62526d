/*
 * Draws a text with one part in bold by cutting it into the piece before, the match and the piece
 * after.
 */
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { Colours } from '@/components/shared/tokens';

type HighlightedTextProps = {
  text: string;
  /** A part of `text`, spelled exactly the same. */
  highlight: string;
};

export function HighlightedText({ text, highlight }: HighlightedTextProps) {
  // Takes the first occurrence. An empty `highlight` is found at 0, so the last slice holds the
  // whole text.
  const start = text.indexOf(highlight);
  return (
    <PlainText variant="BodyL" style={{ color: Colours.Greyscale.Charcoal }}>
      {text.slice(0, start)}
      {highlight !== '' && <PlainText variant="BodyLBold">{highlight}</PlainText>}
      {text.slice(start + highlight.length)}
    </PlainText>
  );
}
