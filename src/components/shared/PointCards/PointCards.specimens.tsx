/*
 * Shows the cards with one and two balances, without points, in a tier's colours, raised, and with
 * another heading. Most states go through draw, which supplies a grey ground behind the cards
 * unless another is given.
 */
import { View } from 'react-native';

import { getLoyaltyColours } from '@/components/shared/loyaltyColours';
import type { Specimen, Specimens } from '@/components/shared/StatesPage/specimens';
import { Colours } from '@/components/shared/tokens';

import { PointCards } from './PointCards';
import type { PointCardsProps } from './PointCards';

/**
 * The empty action is enough to make this card a button, with an arrow when it stands beside
 * another.
 */
const reward = { heading: 'Reward points', points: 1240, onPress: () => {} };
/**
 * Has no action, so that both kinds of card can be compared side by side.
 */
const status = { heading: 'Status points', points: 120 };
const altura = getLoyaltyColours('Tier5');

const draw = (state: PointCardsProps, ground: string = Colours.Greyscale.SilverGrey): Specimen => ({
  ground,
  isWide: true,
  Draw: () => <PointCards {...state} />,
});

export const specimens: Specimens = {
  'two balances': draw({ content: [reward, status] }),
  'one balance': draw({ content: [reward] }),
  'nothing yet': draw({ content: [{ heading: 'Reward points' }] }),
  'in a tier’s colours': draw(
    { content: [reward, status], cardColor: altura.accentColor, textColor: altura.color },
    altura.backgroundColor,
  ),
  raised: {
    ground: Colours.Greyscale.SilverGrey,
    isWide: true,
    // The block is 96 high and the cards move up by 80, so they overlap its lower part and 16 of
    // it stays free above them.
    Draw: () => (
      <>
        <View style={{ height: 96, backgroundColor: Colours.Core.CoreBlue }} />
        <PointCards content={[reward, status]} offset />
      </>
    ),
  },
  'long German heading': draw({
    content: [{ ...reward, heading: 'Bonuspunkte' }, status],
  }),
};
