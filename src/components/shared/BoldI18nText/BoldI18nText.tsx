import { getBoldPassages } from '@/components/shared/boldPassages';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { CorvantaTextProps } from '@/components/shared/CorvantaText';
import { isTextVariant } from '@/components/shared/CorvantaText/typography';
import { i18n } from '@/localisation';
import type { TextParameters, TranslationKey } from '@/localisation';

export type BoldI18nTextProps = Omit<CorvantaTextProps, 'children' | 'id'> & {
  id: TranslationKey;
  stringVars?: TextParameters;
};

/** A translation with its bold passages in the bold version of the text variant. */
export function BoldI18nText({ id, stringVars, ...text }: BoldI18nTextProps) {
  const { variant = 'BodyL' } = text;
  const twin = `${variant}Bold`;

  return (
    <CorvantaText {...text}>
      {getBoldPassages(i18n.t(id, stringVars)).map((piece, index) =>
        piece.isBold ? (
          <CorvantaText key={index} {...text} variant={isTextVariant(twin) ? twin : 'BodyL'}>
            {piece.text}
          </CorvantaText>
        ) : (
          piece.text
        ),
      )}
    </CorvantaText>
  );
}
