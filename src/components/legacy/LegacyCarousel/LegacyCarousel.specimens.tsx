/*
 * Shows the carousel with three coloured pages, one for each town, and a handler that ignores page
 * changes.
 */
import { View } from 'react-native';

import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { COLOUR_PRIMARY_LIGHT } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { LegacyCarousel } from './LegacyCarousel';

/**
 * The names are also the pages' React keys, so they must differ from each other.
 */
const towns = ['London', 'Paris', 'Brussels'];

export const specimens: Specimens = {
  'three pages': {
    Draw: () => (
      <LegacyCarousel onIndexChanged={() => {}} testID="carousel-scroll">
        {towns.map(town => (
          <View key={town} style={{ padding: 40, backgroundColor: COLOUR_PRIMARY_LIGHT }}>
            <LegacyCorvantaText center>{town}</LegacyCorvantaText>
          </View>
        ))}
      </LegacyCarousel>
    ),
  },
};
