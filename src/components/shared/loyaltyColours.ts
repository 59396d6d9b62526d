import { ButtonTypes } from '@/components/shared/Button/constants';
import type { ButtonType } from '@/components/shared/Button/constants';
import { Colours } from '@/components/shared/tokens';
import { getByTier } from '@/data/customer/tiers';
import type { ByTier } from '@/data/customer/tiers';

const { Core, Greyscale, Opacities, Shades } = Colours;

export type LoyaltyColours = Readonly<{
  /** The tier's background. The other colours are used on top of it. */
  backgroundColor: string;
  color: string;
  barStyle: 'light-content' | 'dark-content';
  buttonType: ButtonType;
  accentColor: string;
  /** The footnote below the club card, for tiers where the default colour wouldn't be visible. */
  asterikColor?: string;
}>;

const charcoal: LoyaltyColours = {
  backgroundColor: Greyscale.Charcoal,
  color: Core.CoreCream,
  barStyle: 'light-content',
  buttonType: ButtonTypes.TERTIARY_CREAM,
  accentColor: Opacities.CreamOpacity20,
};

const tiers: ByTier<LoyaltyColours> = {
  Tier1: {
    backgroundColor: Core.CoreBlue,
    color: Greyscale.White,
    barStyle: 'light-content',
    buttonType: ButtonTypes.TERTIARY_WHITE,
    accentColor: Opacities.NavyOpactiy10,
  },
  Tier2: {
    backgroundColor: Shades.PlumShade30,
    color: Greyscale.White,
    barStyle: 'light-content',
    buttonType: ButtonTypes.TERTIARY_WHITE,
    accentColor: Opacities.PlumOpacity20,
    asterikColor: Greyscale.White,
  },
  Tier3: {
    backgroundColor: Core.CoreCream,
    color: Core.CoreNavy,
    barStyle: 'dark-content',
    buttonType: ButtonTypes.TERTIARY_NAVY,
    accentColor: Opacities.NavyOpactiy10,
  },
  Tier4: { ...charcoal, asterikColor: Greyscale.CloudGrey },
  Tier5: charcoal,
};

/** The colours of a member's tier. A missing or unknown code gets those of the first tier. */
export const getLoyaltyColours = (tierCode?: string | null) => getByTier(tiers, tierCode);
