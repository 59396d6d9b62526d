/*
 * Prints the default text and then each listed typography variant, with the variant's own name as
 * the sample text.
 */
import { CorvantaText } from '@/components/shared/CorvantaText';
import type { TextVariant } from '@/components/shared/CorvantaText/typography';

/**
 * The type rejects a misspelt name but does not report one that is left out, so a new variant has
 * to be added here by hand. Names must stay unique, as they are also the keys.
 */
const ramp: TextVariant[] = [
  'BodyXS',
  'BodyXSBold',
  'BodyS',
  'BodySBold',
  'BodyM',
  'BodyMBold',
  'BodyMCollapsed',
  'BodyMCollapsedBold',
  'BodyL',
  'BodyLBold',
  'BodyXL',
  'BodyXLBold',
  'BodyShortXS',
  'BodyShortBoldXS',
  'BodyShortS',
  'BodyShortBoldS',
  'BodyShortM',
  'BodyShortBoldM',
  'BodyShortMLink',
  'BodyShortL',
  'BodyShortBoldL',
  'BodyShortXL',
  'BodyShortBoldXL',
  'BrandSemiHeadingXS',
  'BrandSemiHeadingS',
  'BrandSemiHeadingM',
  'BrandSemiHeadingL',
  'BrandSemiHeadingXL',
  'FunctionalHeadingXS',
  'FunctionalHeadingS',
  'FunctionalHeadingM',
  'FunctionalHeadingL',
  'FunctionalHeadingXL',
];

export const RebrandText = () => (
  <>
    <CorvantaText>Default</CorvantaText>
    {ramp.map(variant => (
      <CorvantaText key={variant} variant={variant}>
        {variant}
      </CorvantaText>
    ))}
  </>
);
