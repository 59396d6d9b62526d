/*
 * Draws the header by handing the scroll position and the status bar setter on to PreBooking,
 * which gets nothing about the trip from here.
 */
import type { BookingRow } from '@/data/bookings/state';

import type { TravelState } from '../rules/travelState';
import { PreBooking } from './PreBooking';
import type { ScrollingHeaderProps } from './types';

type ArrivalHeaderProps = ScrollingHeaderProps & {
  travelState: TravelState;
  latestBooking: BookingRow;
};

/** Welcomes the traveller at the end of her journey. */
export const ArrivalHeader = ({ setStatusBar, scrollY }: ArrivalHeaderProps) => (
  <PreBooking setStatusBar={setStatusBar} scrollY={scrollY} />
);
