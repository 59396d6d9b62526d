import type { ImageSourcePropType } from 'react-native';

import ambrelle from '@/assets/accountHeaders/ambrelle.png';
import dorance from '@/assets/accountHeaders/dorance.png';
import sorane from '@/assets/accountHeaders/sorane.png';
import velline from '@/assets/accountHeaders/velline.png';
import { Colours } from '@/components/shared/tokens';
import { getByTier } from '@/data/customer/tiers';
import type { ByTier } from '@/data/customer/tiers';

const { Core, Greyscale, Shades } = Colours;

type TierContent = Readonly<{
  name: string;
  /** The colour into which the picture fades. */
  color: string;
  illustration: ImageSourcePropType;
}>;

const tiers: ByTier<TierContent> = {
  Tier1: { name: 'Ambrelle', color: Core.CoreBlue, illustration: ambrelle },
  Tier2: { name: 'Dorance', color: Shades.PlumShade30, illustration: dorance },
  Tier3: { name: 'Velline', color: Core.CoreCream, illustration: velline },
  Tier4: { name: 'Sorane', color: Greyscale.Charcoal, illustration: sorane },
  Tier5: { name: 'Altura', color: Greyscale.Charcoal, illustration: sorane },
};

/** How the More tab shows a tier. A missing or unknown code gets the first one. */
export const tierLevelContent = (tierCode: string | null | undefined) => getByTier(tiers, tierCode);
