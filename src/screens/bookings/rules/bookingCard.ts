import {
  atLeastOnePassengerHasRequiredInformation,
  countRequiredTravelDocs,
  getValidPassengers,
  hasABS,
  hasMissingPassengerInformation,
  isABSLeg,
  isAbsOrigin,
  isReturn,
  isSubsetBooking,
  legsOf,
} from '@/data/bookings/rules';
import type { TravelDocsCount } from '@/data/bookings/rules';
import type { Booking, BookingHotel, Leg } from '@/data/bookings/state';
import { getVireoStationByUic } from '@/stations/lookup';

import { getDisruptedLegs } from './disruptedLegs';

/** The contents of a booking's card. */
export type BookingCardModel = {
  pnr: string;
  origin: string;
  originShortName: string;
  destinationCode: string;
  destinationName: string;
  destinationShortName: string;
  /** The local date of the first departure, "YYYY-MM-DD". */
  date: string;
  returnTrip: boolean;
  /** Whether some of the passengers travel separately. */
  isSubsetBooking: boolean;
  disruptions: boolean;
  hotels: BookingHotel[];
  /** Null if nobody has missing information. Here and below, only those who still travel count. */
  passengersCaptured: TravelDocsCount | null;
  allPassengersHaveRequiredInformation: boolean;
  atLeastOnePassengerHasRequiredInformation: boolean;
};

/** The outbound journey, or the return if there is nothing else. */
export const getShownLegs = (details: Booking | null | undefined): Leg[] =>
  (details?.outbound?.length ? details.outbound : details?.inbound) ?? [];

/** If the last train is a connecting local one, the destination is that of the main train. */
function getDestination({ addOnLeg, destination }: Leg) {
  const endsOnLocalTrain = isABSLeg(addOnLeg) && !isAbsOrigin(addOnLeg);
  return endsOnLocalTrain ? addOnLeg?.destination : destination;
}

const getCity = (uic: string, locale: string) => getVireoStationByUic({ uic, locale })?.city;

/** Null if the booking lacks the two station names or a date. */
export function formatBookingDetails(
  entry: { pnr: string; details: Booking | null },
  locale: string,
  now = new Date(),
): BookingCardModel | null {
  const { pnr, details } = entry;
  const legs = getShownLegs(details);
  const [first] = legs;
  const last = legs.at(-1);
  if (!details || !first || !last) return null;

  const start = first.origin;
  const end = getDestination(last);
  const date = first.timing?.departureDate;
  if (!start?.name || !end?.name || !end.uic || !date) return null;

  // "Any Belgian station" has no city. In that case both stations show their full names.
  const hasShortNames = !hasABS(legsOf(details));
  const travelling = getValidPassengers(details, now);
  return {
    pnr,
    origin: start.name,
    originShortName: (hasShortNames && getCity(start.uic ?? '', locale)) || start.name,
    destinationCode: end.uic,
    destinationName: end.name,
    destinationShortName: (hasShortNames && getCity(end.uic, locale)) || end.name,
    date,
    returnTrip: isReturn(details),
    isSubsetBooking: isSubsetBooking(entry),
    disruptions: getDisruptedLegs(details).length > 0,
    hotels: details.hotels ?? [],
    passengersCaptured: countRequiredTravelDocs(details, now),
    allPassengersHaveRequiredInformation: !travelling.some(hasMissingPassengerInformation),
    atLeastOnePassengerHasRequiredInformation:
      atLeastOnePassengerHasRequiredInformation(travelling),
  };
}
