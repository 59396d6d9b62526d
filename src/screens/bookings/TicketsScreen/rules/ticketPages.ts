import type { PropsOf } from '@/core/navigation/screenProps';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import {
  hasArrived,
  hasMissingPassengerInformation,
  hasSeat,
  isAbsOrigin,
  isRunning,
} from '@/data/bookings/rules';
import type {
  AddOnLeg,
  Booking,
  BookingPassenger,
  Leg,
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

const isChosen =
  ({ genericLeg, direction }: Opened) =>
  (train: Train): boolean =>
    train.direction === direction &&
    train.leg.origin?.uic === genericLeg?.origin?.uic &&
    train.leg.destination?.uic === genericLeg?.destination?.uic;

const DAY_MS = 24 * 60 * 60_000;

/** Local trains can be taken for 24 hours after the main one has arrived. */
const isUsed = (leg: Leg, isABS: boolean) =>
  hasArrived(leg, new Date(Date.now() - (isABS && !isAbsOrigin(leg.addOnLeg) ? DAY_MS : 0)));

/**
 * One page for each passenger who still travels, with their own seat on the chosen train. Without
 * one it is their next train: none may have been chosen, or the booking has changed since.
 */
export function getTicketPages({ details }: StoredBooking, opened: Opened): TicketPage[] {
  if (!details) return [];
  const { genericLeg, isABS = false } = opened;
  const trains = getTrains(details, isABS);
  const isMeant = ({ id }: BookingPassenger) => !genericLeg || hasSeat(genericLeg, id);

  return (details.passengers ?? []).filter(isMeant).flatMap(passenger => {
    const own = trains.filter(({ leg }) => hasSeat(leg, passenger.id));
    const train = own.find(isChosen(opened)) ?? own[0];
    if (!train) return [];

    const places = (isABS ? getAbsProducts : getProducts)(train.leg, details, train.direction);
    const numbers = places
      .filter(place => place.passengerId === passenger.id && !place.isCancelled)
      .map(({ ticketNumber }) => ticketNumber);
    const tickets = details.tickets?.filter(ticket => numbers.includes(ticket.ticketNumber)) ?? [];
    const next = tickets.findIndex(ticket => {
      const leg = getLegFromTicketNumber(details, ticket, isABS);
      return leg && !isUsed(leg, isABS);
    });
    return { passenger, tickets, next: Math.max(next, 0) };
  });
}

/** Whether there is a ticket to show, or information to ask for first. */
export const isServed = ({ passenger, tickets }: TicketPage): boolean =>
  tickets.length > 0 || hasMissingPassengerInformation(passenger);
