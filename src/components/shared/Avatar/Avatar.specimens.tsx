/*
 * Shows the avatar in each tier's colours and in those of people without a membership. Every
 * specimen draws the three sizes side by side, the last with the question mark that replaces
 * missing initials.
 */
import { View } from 'react-native';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { CorvantaAvatar } from './CorvantaAvatar';

/**
 * The colour follows from the tier unless one is given: `draw('Tier3')` looks it up, while
 * "default" is no tier and names its navy itself.
 */
const draw = (variant: string, colour = getLoyaltyColours(variant).color): Specimen => ({
  ground: Colours.Greyscale.SilverGrey,
  Draw: () => (
    <View style={{ flexDirection: 'row', gap: spaceTokens.m }}>
      <CorvantaAvatar initials="CB" colour={colour} size="sm" variant={variant} />
      <CorvantaAvatar initials="WM" colour={colour} size="md" variant={variant} />
      <CorvantaAvatar initials="?" colour={colour} size="lg" variant={variant} />
    </View>
  ),
});

export const specimens: Specimens = {
  default: draw('default', Colours.Core.CoreNavy),
  'first tier': draw('Tier1'),
  'second tier': draw('Tier2'),
  'third tier': draw('Tier3'),
  'fourth tier': draw('Tier4'),
  'fifth tier': draw('Tier5'),
};
