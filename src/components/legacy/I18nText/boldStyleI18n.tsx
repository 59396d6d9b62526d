import { PlainText } from '@/components/shared/CorvantaText/PlainText';
import { i18n, type TextParameters, type TranslationKey } from '@/localisation';

const markedPassage = /#.+?#/;

/**
 * The text of a key whose `#marked#` passages give way to the values of the variables, in the given
 * family and in the order in which the variables come.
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
