import { useEffect, useEffectEvent } from 'react';

import { useDidAppear } from '@/core/navigation/visibility';
import { getState } from '@/core/store/access';
import {
  allPassengersHaveRequiredInformation,
  atLeastOnePassengerMustSupplyAPI,
  getValidPassengers,
  isBookingCancelled,
} from '@/data/bookings/rules';
import type { Booking, BookingPassenger } from '@/data/bookings/state';

import { tealiumTrackView } from './messages';
import { createViewParams } from './screenView';
import type { TravellerSlices } from './screenView';

/** A stored booking, or a row of a list. Its details may not be loaded yet. */
export type ShownBooking = { details: Booking | null } | null | undefined;

type Travellers = { passengers: BookingPassenger[]; isCancelled: boolean };

const createBookingDetailsViewParams = ({ passengers, isCancelled }: Travellers) => ({
  advancePassengerInformationAvailable:
    !isCancelled && atLeastOnePassengerMustSupplyAPI(passengers),
  passengerInformation:
    isCancelled || passengers.length === 0
      ? undefined
      : allPassengersHaveRequiredInformation(passengers),
});

/** Two fields about passenger information, for the passengers who still travel. */
export const describeTravellers = (details: Booking) =>
  createBookingDetailsViewParams({
    passengers: getValidPassengers(details),
    isCancelled: isBookingCancelled(details),
  });

const trackBookingDetailsScreenView = (
  screen_name: string,
  booking: ShownBooking,
  slices: TravellerSlices,
) =>
  tealiumTrackView({
    ...createViewParams(screen_name, slices),
    ...(booking?.details && describeTravellers(booking.details)),
  });

export const useBookingDetailsTrackScreenView = (screen_name: string, booking: ShownBooking) =>
  useDidAppear(() => trackBookingDetailsScreenView(screen_name, booking, getState()));

/** The home screen also sends a view when it is mounted, before it becomes visible. */
export function useDashboardTrackScreenView(screen_name: string, booking: ShownBooking): void {
  const track = useEffectEvent(() =>
    trackBookingDetailsScreenView(screen_name, booking, getState()),
  );
  useEffect(() => track(), []);
  useBookingDetailsTrackScreenView(screen_name, booking);
}
