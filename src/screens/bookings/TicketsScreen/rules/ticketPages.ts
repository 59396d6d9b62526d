import type { PropsOf } from '@/core/navigation/screenProps';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import { hasArrived, hasMissingPassengerInformation, isRunning } from '@/data/bookings/rules';
import type {
  AddOnLeg,
  Booking,
  BookingPassenger,
  Product,
  StoredBooking,
  Ticket,
} from '@/data/bookings/state';
import { getAbsProducts, getProducts } from '@/screens/bookings/rules/oppositeLegs';

import { getLegFromTicketNumber } from './ticketOfLeg';

/** The properties that the screen was opened with. */
export type Opened = PropsOf<'TicketsScreen'>;

/** One passenger's tickets for a train, and for the return train if they belong together. */
export type TicketPage = {
  passenger: BookingPassenger;
  tickets: Ticket[];
  /** The position of the ticket that is needed next. */
  next: number;
};

type Train = { leg: AddOnLeg; direction: JourneyDirection };

const isValid = ({ isCancelled }: Product) => !isCancelled;

const hasSeat = ({ products }: AddOnLeg, passengerId: string | null) =>
  products?.some(place => place.passengerId === passengerId && isValid(place)) ?? false;

/** All trains that can be taken. Those that have arrived come last. */
function getTrains(details: Booking, isABS = false): Train[] {
  const trains = ([OUTBOUND, INBOUND] as const).flatMap(direction =>
    (details[direction] ?? []).map(leg => ({ leg, direction, isPast: hasArrived(leg) })),
  );
  return [...trains.filter(({ isPast }) => !isPast), ...trains.filter(({ isPast }) => isPast)]
    .flatMap(({ leg, direction }) => {
      const train = isABS ? leg.addOnLeg : leg;
      return train ? { leg: train, direction } : [];
    })
    .filter(({ leg }) => isRunning(leg));
}

/**
 * The booking may have been reloaded since the train was chosen, with different seats. Passengers on
 * separate trains travel between the same stations.
 */
const isChosen =
  ({ genericLeg, direction }: Opened) =>
  (train: Train): boolean =>
    train.direction === direction &&
    train.leg.origin?.uic === genericLeg?.origin?.uic &&
    train.leg.destination?.uic === genericLeg?.destination?.uic &&
    Boolean(
      genericLeg?.products?.some(place => isValid(place) && hasSeat(train.leg, place.passengerId)),
    );

/**
 * One page for each passenger who still travels: on the chosen train, or else on the next one that
 * they have a seat on. If a train arrives while its ticket is open, the ticket stays.
 */
export function getTicketPages({ details }: StoredBooking, opened: Opened): TicketPage[] {
  if (!details) return [];
  const { genericLeg, isABS = false } = opened;
  const trains = getTrains(details, isABS);
  const chosen = trains.find(isChosen(opened));

  return (details.passengers ?? []).flatMap(passenger => {
    const train = genericLeg ? chosen : trains.find(({ leg }) => hasSeat(leg, passenger.id));
    if (!train?.leg.products?.some(place => place.passengerId === passenger.id)) return [];

    const places = (isABS ? getAbsProducts : getProducts)(train.leg, details, train.direction);
    const own = places.filter(place => place.passengerId === passenger.id && isValid(place));
    if (own.length === 0) return [];
    const numbers = own.map(({ ticketNumber }) => ticketNumber);
    const tickets =
      details.tickets?.filter(({ ticketNumber }) => numbers.includes(ticketNumber)) ?? [];
    const next = tickets.findIndex(ticket => {
      const leg = getLegFromTicketNumber(details, ticket, isABS);
      return leg && !hasArrived(leg);
    });
    return { passenger, tickets, next: Math.max(next, 0) };
  });
}

/** Whether there is a ticket to show, or information to ask for first. */
export const isServed = ({ passenger, tickets }: TicketPage): boolean =>
  tickets.length > 0 || hasMissingPassengerInformation(passenger);
