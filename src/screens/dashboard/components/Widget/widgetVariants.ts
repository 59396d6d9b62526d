/*
 * Gives each look of a tile its background, its text colour and the colour of its call to action,
 * to be picked by key.
 */
import type { ColourVariant } from '@/components/shared/TextWithIcon';
import { Colours } from '@/components/shared/tokens';

const { Core, Greyscale } = Colours;

type WidgetLook = {
  background: string;
  /** The colour of the texts. */
  color: string;
  /**
   * A name that TextWithIcon understands, not a colour value like the two above.
   */
  ctaVariant: ColourVariant;
};

/** In the order of the design gallery. */
export const widgetVariants = {
  pink: { background: Core.SecondaryPink, color: Core.CoreNavy, ctaVariant: 'navy' },
  blue: { background: Core.CoreBlue, color: Greyscale.White, ctaVariant: 'white' },
  cream: { background: Core.CoreCream, color: Core.CoreNavy, ctaVariant: 'blue' },
  navy: { background: Core.CoreNavy, color: Core.CoreCream, ctaVariant: 'cream' },
  plum: { background: Core.SecondaryPlum, color: Core.CoreCream, ctaVariant: 'cream' },
  green: { background: Core.SecondaryGreen, color: Core.CoreCream, ctaVariant: 'cream' },
  mint: { background: Core.SecondaryMint, color: Core.CoreNavy, ctaVariant: 'navy' },
} satisfies Record<string, WidgetLook>;

/**
 * Follows the table's keys, so a look added there is at once a valid variant. This works because
 * satisfies keeps the keys exact instead of widening them to string.
 */
export type WidgetVariant = keyof typeof widgetVariants;
