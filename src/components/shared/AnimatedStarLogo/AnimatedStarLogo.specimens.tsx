/*
 * Shows the star turning without end, once in a box of 80 by 80 and once in cream on a charcoal
 * ground.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { AnimatedStarLogo } from './AnimatedStarLogo';

export const specimens: Specimens = {
  turning: { Draw: () => <AnimatedStarLogo loop style={{ width: 80, height: 80 }} /> },
  'on a tier colour': {
    ground: Colours.Greyscale.Charcoal,
    Draw: () => <AnimatedStarLogo loop color={Colours.Core.CoreCream} />,
  },
};
