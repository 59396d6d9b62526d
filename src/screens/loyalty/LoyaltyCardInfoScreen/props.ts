import type { ScreenOptions } from '@/core/navigation/screenOptions';
import type { CardBack } from '@/screens/loyalty/cardTypes';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    /** The tier's design. Without it, that of the signed-in member. */
    LoyaltyCardInfoScreen: Partial<CardBack> & { cardType?: string; navOptions?: ScreenOptions };
  }
}
