/*
 * Shows two grid tiles side by side as a specimen, with press handlers that do nothing.
 */
import { View } from 'react-native';

import amsterdam from '@/assets/bookingDetails/amsterdam.png';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { GridItem } from './GridItem';

const item = { heroImage: amsterdam, title: 'Amsterdam' };

export const specimens: Specimens = {
  'two tiles': {
    // The tiles have `flex: 1`, so the row splits its width evenly between them, less the gap of
    // 8.
    Draw: () => (
      <View style={{ flexDirection: 'row', gap: 8 }}>
        <GridItem item={item} onPress={() => {}} />
        <GridItem item={{ ...item, title: 'Den Haag' }} onPress={() => {}} />
      </View>
    ),
  },
};
