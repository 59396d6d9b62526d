/*
 * Shows the badge in both sizes side by side, on a tinted ground that sets off its white fill.
 */
import { View } from 'react-native';

import type { Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours, spaceTokens } from '@/components/shared/tokens';

import { FloatingIcon } from './FloatingIcon';

export const specimens: Specimens = {
  'small and large': {
    ground: Colours.Shades.TintBlue10,
    Draw: () => (
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: spaceTokens.m }}>
        <FloatingIcon icon="swapVertical" size="sm" />
        <FloatingIcon icon="swapVertical" size="lg" />
      </View>
    ),
  },
};
