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

/** What the traveller has opened. */
export type Opened = PropsOf<'TicketsScreen'>;

/** The tickets of one passenger for a train, and for the train back where they belong together. */
export type TicketPage = { passenger: BookingPassenger; tickets: Ticket[] };

type Train = { leg: AddOnLeg; direction: JourneyDirection };

/** The booking may have been loaded anew since the train was chosen, with other places on it. */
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

/** A train that arrives while its ticket is open stays on the screen. */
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

/** One page for each passenger who still travels on the train; none when there is nobody, or no train. */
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

/** Has something to show: the ticket, or what is asked before there is one. */
export const isServed = ({ passenger, tickets }: TicketPage): boolean =>
  tickets.length > 0 || hasMissingPassengerInformation(passenger);

const isValid = ({ isCancelled }: { isCancelled: boolean | null }) => !isCancelled;

/** On the way back, the ticket back is the one to hold ready. */
export function isReturnTicketNext(booking: StoredBooking, opened: Opened): boolean {
  const train = getTrain(booking, opened);
  if (!train || getActiveLegsExcludingCancelled(booking)?.direction !== INBOUND) return false;
  const hasWayBack = opened.isABS ? absHasOppositeLeg : hasOppositeLeg;
  return hasWayBack(train.leg, booking.details, train.direction);
}
