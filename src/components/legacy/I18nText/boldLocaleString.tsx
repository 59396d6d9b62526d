/*
 * Looks up a translation and renders it as one text, in which the bold passages are nested texts
 * with their own font family and the others stay plain strings.
 */
import { getBoldPassages } from '@/components/shared/boldPassages';
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { i18n } from '@/localisation';
import type { TextParameters, TranslationKey } from '@/localisation';

/** A translation, with its `<bold>` passages in the given font family. */
export function boldLocaleString(
  id: TranslationKey,
  stringVars: TextParameters,
  boldFamily: string,
) {
  const text = i18n.t(id, stringVars);
  // An empty translation renders nothing, rather than an empty text element.
  if (!text) return null;
  return (
    <PlainText>
      {getBoldPassages(text).map((piece, place) =>
        piece.isBold ? (
          <PlainText key={place} style={{ fontFamily: boldFamily }}>
            {piece.text}
          </PlainText>
        ) : (
          piece.text
        ),
      )}
    </PlainText>
  );
}
