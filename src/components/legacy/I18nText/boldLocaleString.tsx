import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { i18n, type TextParameters, type TranslationKey } from '@/localisation';

const boldPassage = /<bold>(.+?)<\/bold>/;
const tags = /<[^>]*>/g;

/** The text of a key with its `<bold>` passages in the given family. */
export function boldLocaleString(
  id: TranslationKey,
  stringVars: TextParameters,
  boldFamily: string,
) {
  const text = i18n.t(id, stringVars);
  if (!text) return null;
  // Splitting at a pattern with a group puts each passage at an odd place.
  return (
    <PlainText>
      {text.split(boldPassage).map((piece, place) =>
        place % 2 === 0 ? (
          piece
        ) : (
          <PlainText key={place} style={{ fontFamily: boldFamily }}>
            {piece.replace(tags, '')}
          </PlainText>
        ),
      )}
    </PlainText>
  );
}
