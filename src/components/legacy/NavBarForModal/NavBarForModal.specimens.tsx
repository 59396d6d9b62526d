/*
 * Shows the modal's top bar on the states page at three fixed scroll offsets: transparent at 0,
 * half opaque at 22 and fully opaque at 44.
 */
import { Animated, View } from 'react-native';

import { BACKGROUND_COLOUR_LIGHTBOX } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { NavBarForModal } from './NavBarForModal';

const at = (offset: number) => ({
  ground: BACKGROUND_COLOUR_LIGHTBOX,
  isWide: true,
  Draw: () => (
    <View style={{ height: 120 }}>
      <NavBarForModal componentId="" scrollYPosition={new Animated.Value(offset)} />
    </View>
  ),
});

export const specimens: Specimens = { 'at the top': at(0), 'half way': at(22), scrolled: at(44) };
