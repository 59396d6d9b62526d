/*
 * Draws a translation as one text, with each bold passage as a nested text inside it. The string
 * is looked up first and then cut into pieces, of which the plain ones are drawn as they are.
 */
import { getBoldPassages } from '@/components/shared/boldPassages';
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { CorvantaTextProps } from '@/components/shared/CorvantaText';
import { isTextVariant } from '@/components/shared/CorvantaText/typography';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';
import { i18n } from '@/localisation';
import type { TextParameters, TranslationKey } from '@/localisation';

/**
 * The children come from the translation. The id is its key and isn't handed on to CorvantaText.
 */
export type BoldI18nTextProps = Omit<CorvantaTextProps, 'children' | 'id'> & {
  id: TranslationKey;
  stringVars?: TextParameters;
};

/** A heading is bold as a whole. */
function getBoldVariant(variant: TextVariant = 'BodyL'): TextVariant {
  // 'BodyM' becomes 'BodyMBold'. 'BodyLBold' would become 'BodyLBoldBold', which is no variant, so
  // its bold passages fall back to the regular 'BodyL' and still stand out.
  const twin = `${variant}Bold`;
  if (isTextVariant(twin)) return twin;
  return variant.includes('Heading') ? variant : 'BodyL';
}

/** A translation with its bold passages in the bold version of the text variant. */
export function BoldI18nText({ id, stringVars, ...text }: BoldI18nTextProps) {
  const boldVariant = getBoldVariant(text.variant);
  return (
    <CorvantaText {...text}>
      {getBoldPassages(i18n.t(id, stringVars)).map((piece, index) =>
        piece.isBold ? (
          <CorvantaText key={index} {...text} variant={boldVariant}>
            {piece.text}
          </CorvantaText>
        ) : (
          piece.text
        ),
      )}
    </CorvantaText>
  );
}
