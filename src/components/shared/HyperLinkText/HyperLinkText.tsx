/*
 * Renders a translated string with links and bold passages as nested texts. `getTextPieces` splits
 * the string, and each piece becomes an inline link, a bold text or a bare string inside one outer
 * text, so that they wrap together as a sentence. A pressed link goes to `openLink`, which either
 * opens it outside the app or hands it to the caller.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { CorvantaTextProps } from '@/components/shared/CorvantaText';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { InlineLink } from '@/components/shared/InlineLink';
import { openExternalLink } from '@/core/services/links';

import { getTextPieces } from './pieces';

export type HyperLinkTextProps = Omit<CorvantaTextProps, 'children' | 'onPress'> & {
  /** Write links as [label](address), and bold passages as <bold>text</bold>. */
  string: string;
  /**
   * The link and bold variants have their own defaults and don't follow `variant`, so a text of
   * another size needs all three.
   */
  linkVariant?: TextVariant;
  boldVariant?: TextVariant;
  linkColour?: string;
  /** Called with addresses that aren't web addresses. */
  onPress?: (address: string) => void;
};

export function HyperLinkText({
  string,
  linkVariant = 'BodyLLink',
  boldVariant = 'BodyLBold',
  linkColour,
  onPress,
  testID,
  ...text
}: HyperLinkTextProps) {
  // With the test id `terms`, the part `bold-0` becomes `terms-bold-0`; without one it stays
  // `bold-0`.
  const id = (part: string) => (testID ? `${testID}-${part}` : part);

  // An empty address, written as `[label]()`, goes to `onPress` as well. Without `onPress` such a
  // press does nothing.
  const openLink = (label: string, address: string) => {
    if (address.includes('http')) openExternalLink(label, address);
    else onPress?.(address);
  };

  return (
    <CorvantaText {...text} testID={id('hyperlink')}>
      {getTextPieces(string).map((piece, index) => {
        switch (piece.kind) {
          case 'link':
            return (
              <InlineLink
                key={index}
                testID={id(`hyperlink-on-press-${index}`)}
                onPress={() => openLink(piece.text, piece.address)}
              >
                <CorvantaText
                  testID={id(`hyperlink-${index}`)}
                  variant={linkVariant}
                  colour={linkColour}
                >
                  {piece.text}
                </CorvantaText>
              </InlineLink>
            );
          case 'bold':
            return (
              <CorvantaText key={index} testID={id(`bold-${index}`)} variant={boldVariant}>
                {piece.text}
              </CorvantaText>
            );
          case 'plain':
            // A bare string takes the style of the outer text and needs no key. It still counts in
            // the index used by the ids.
            return piece.text;
        }
      })}
    </CorvantaText>
  );
}
