import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { i18n } from '@/localisation';
import type { TextParameters, TranslationKey } from '@/localisation';

const markedPassage = /#.+?#/;

/**
 * A translation whose `#marked#` passages are replaced by the variables' values, in order, in the
 * given font family.
 */
export function boldStyleI18n(id: TranslationKey, stringVars: TextParameters, boldFamily: string) {
  const values = Object.values(stringVars);
  const text = i18n.t(id, stringVars);
  if (values.length === 0 || !text) return text || null;

  const pieces = text.split(markedPassage);
  const places = Math.max(pieces.length, values.length);
  return (
    <PlainText>
      {Array.from({ length: places }, (_, place) => [
        pieces[place],
        values[place] !== undefined && (
          <PlainText key={place} style={{ fontFamily: boldFamily }}>
            {values[place]}
          </PlainText>
        ),
      ])}
    </PlainText>
  );
}
