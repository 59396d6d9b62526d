/*
 * Two samples of the logo: its default colours on navy, and a taller one drawn all in navy.
 */
import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { BrandLogo } from './BrandLogo';

const { CoreNavy } = Colours.Core;

export const specimens: Specimens = {
  'in a top bar': { ground: CoreNavy, Draw: () => <BrandLogo /> },
  'on white': { Draw: () => <BrandLogo height={48} colour={CoreNavy} starColour={CoreNavy} /> },
};
