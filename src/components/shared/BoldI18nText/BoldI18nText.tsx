import { CorvantaText, type CorvantaTextProps } from '@/components/shared/CorvantaText';
import { isTextVariant } from '@/components/shared/CorvantaText/typography';
import { i18n, type TextParameters, type TranslationKey } from '@/localisation';

export type BoldI18nTextProps = Omit<CorvantaTextProps, 'children' | 'id'> & {
  id: TranslationKey;
  stringVars?: TextParameters;
};

const boldSpan = /<bold>(.+?)<\/bold>/;
const tags = /<[^>]*>/g;

/** A translated text whose bold spans take the bold twin of its variant. */
export function BoldI18nText({ id, stringVars, ...text }: BoldI18nTextProps) {
  const { variant = 'BodyL' } = text;
  const twin = `${variant}Bold`;
  // Splitting at a pattern with a group puts each span's text at an odd place.
  const pieces = i18n.t(id, stringVars).split(boldSpan);

  return (
    <CorvantaText {...text}>
      {pieces.map((piece, index) =>
        index % 2 === 0 ? (
          piece
        ) : (
          <CorvantaText key={index} {...text} variant={isTextVariant(twin) ? twin : 'BodyL'}>
            {piece.replace(tags, '')}
          </CorvantaText>
        ),
      )}
    </CorvantaText>
  );
}
