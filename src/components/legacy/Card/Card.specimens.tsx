/*
 * Shows a card with two sections, a bold title above a line of text.
 */
import { CardSection } from '@/components/legacy/CardSection';
import { LegacyCorvantaText } from '@/components/legacy/LegacyCorvantaText';
import { BACKGROUND_COLOUR_LIGHT } from '@/components/legacy/theme';
import type { Specimens } from '@/components/shared/StatesPage/specimens';

import { Card } from './Card';

export const specimens: Specimens = {
  'with sections': {
    ground: BACKGROUND_COLOUR_LIGHT,
    // The first section sets a border width, since `CardSection` itself only gives the colour;
    // this draws the line between the two. The card has no bottom padding of its own, so it is
    // passed here.
    Draw: () => (
      <Card styles={{ backgroundColor: '#FFFFFF', paddingBottom: 8 }}>
        <CardSection styles={{ borderBottomWidth: 1, paddingBottom: 8 }}>
          <LegacyCorvantaText fontType="bold">10% off at the bar coach</LegacyCorvantaText>
        </CardSection>
        <CardSection styles={{ paddingTop: 8 }}>
          <LegacyCorvantaText>Show your card when you pay.</LegacyCorvantaText>
        </CardSection>
      </Card>
    ),
  },
};
