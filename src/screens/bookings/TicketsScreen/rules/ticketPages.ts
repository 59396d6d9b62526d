import type { PropsOf } from '@/core/navigation/screenProps';
import { INBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import {
  getActiveLegsExcludingCancelled,
  getAllPastLegs,
  hasMissingPassengerInformation,
} from '@/data/bookings/rules';
import { SearchType } from '@/data/bookings/state';
import type {
  AddOnLeg,
  Booking,
  BookingPassenger,
  StoredBooking,
  Ticket,
} from '@/data/bookings/state';
import {
  absHasOppositeLeg,
  getAbsProducts,
  getProducts,
  hasOppositeLeg,
} from '@/screens/bookings/rules/oppositeLegs';

/** The properties that the screen was opened with. */
export type Opened = PropsOf<'TicketsScreen'>;

/** One passenger's tickets for a train, and for the return train if they belong together. */
export type TicketPage = { passenger: BookingPassenger; tickets: Ticket[] };

type Train = { leg: AddOnLeg; direction: JourneyDirection };

/** The booking may have been reloaded since the train was chosen, with different seats. */
function getChosenTrain(
  { details }: StoredBooking,
  { leg, direction }: Train,
  isABS = false,
): Train {
  const legs = (details?.[direction] ?? []).flatMap(main => (isABS ? main.addOnLeg : main) ?? []);
  const isChosen = ({ origin, destination }: AddOnLeg) =>
    origin?.uic === leg.origin?.uic && destination?.uic === leg.destination?.uic;
  return { leg: legs.find(isChosen) ?? leg, direction };
}

/** If a train arrives while its ticket is open, the ticket stays. */
function getTrain(
  booking: StoredBooking,
  { searchType, genericLeg, direction, isABS }: Opened,
): Train | undefined {
  if (genericLeg && direction) {
    return getChosenTrain(booking, { leg: genericLeg, direction }, isABS);
  }
  const isUpcoming = searchType === SearchType.UPCOMING_BOOKINGS;
  const active = isUpcoming ? getActiveLegsExcludingCancelled(booking) : null;
  const group = active ?? getAllPastLegs(booking);
  const leg = group?.legs[0];
  return leg && { leg, direction: group.direction };
}

const getPlaces = ({ leg, direction }: Train, details: Booking, isABS = false) =>
  (isABS ? getAbsProducts : getProducts)(leg, details, direction);

/**
 * One page for each passenger who still travels on the train. Empty if there is nobody, or no
 * train.
 */
export function getTicketPages(booking: StoredBooking, opened: Opened): TicketPage[] {
  const { details } = booking;
  const train = getTrain(booking, opened);
  if (!details || !train) return [];

  const places = getPlaces(train, details, opened.isABS);
  const placesOf = ({ id }: BookingPassenger) => places.filter(place => place.passengerId === id);
  const isOnTrain = ({ id }: BookingPassenger) =>
    train.leg.products?.some(place => place.passengerId === id) ?? false;

  return (details.passengers ?? [])
    .filter(passenger => isOnTrain(passenger) && placesOf(passenger).some(isValid))
    .map(passenger => {
      const numbers = placesOf(passenger).map(({ ticketNumber }) => ticketNumber);
      const tickets = details.tickets?.filter(ticket => numbers.includes(ticket.ticketNumber));
      return { passenger, tickets: tickets ?? [] };
    });
}

/** Whether there is a ticket to show, or information to ask for first. */
export const isServed = ({ passenger, tickets }: TicketPage): boolean =>
  tickets.length > 0 || hasMissingPassengerInformation(passenger);

const isValid = ({ isCancelled }: { isCancelled: boolean | null }) => !isCancelled;

/** On the return journey its ticket is shown first. */
export function isReturnTicketNext(booking: StoredBooking, opened: Opened): boolean {
  const train = getTrain(booking, opened);
  if (!train || getActiveLegsExcludingCancelled(booking)?.direction !== INBOUND) return false;
  const hasWayBack = opened.isABS ? absHasOppositeLeg : hasOppositeLeg;
  return hasWayBack(train.leg, booking.details, train.direction);
}
