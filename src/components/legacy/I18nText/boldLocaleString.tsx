import { getBoldPassages } from '@/components/shared/boldPassages';
import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { i18n, type TextParameters, type TranslationKey } from '@/localisation';

/** The text of a key with its `<bold>` passages in the given family. */
export function boldLocaleString(
  id: TranslationKey,
  stringVars: TextParameters,
  boldFamily: string,
) {
  const text = i18n.t(id, stringVars);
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
