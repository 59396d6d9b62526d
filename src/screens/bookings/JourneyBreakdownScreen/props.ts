/*
 * Adds the props of this screen to the shared ScreenProps by declaration merging.
 */
import type { JourneyDirection } from '@/data/bookings/constants';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    JourneyBreakdownScreen: { pnr: string; defaultOpenDirection: JourneyDirection };
  }
}
