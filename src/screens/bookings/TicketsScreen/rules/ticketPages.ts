import type { PropsOf } from '@/core/navigation/screenProps';
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { JourneyDirection } from '@/data/bookings/constants';
import {
  hasArrived,
  hasMissingPassengerInformation,
  hasSeat,
  isAbsOrigin,
  isAOPCancelled,
  isPastDeparture,
  isRunning,
  isTicketWithheld,
  legsOf,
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

import { getProductsBasedOnTicket } from './ticketOfLeg';

/** The properties that the screen was opened with, and when. */
export type Opened = PropsOf<'TicketsScreen'> & { openedAt?: Date };

/** One passenger's tickets for a train, and for the return train if they belong together. */
export type TicketPage = {
  passenger: BookingPassenger;
  tickets: Ticket[];
  /** The position of the ticket that is needed next. */
  next: number;
  /** Whether the passenger still takes a train. */
  isTravelling: boolean;
  /** The place of the passenger's train in the journey. */
  position: number;
  /** Trains that the passenger would have taken instead or first. */
  cancelled: Leg[];
};

type Train = {
  leg: AddOnLeg;
  /** The same, or the one that the local train connects to. */
  mainLeg: Leg;
  direction: JourneyDirection;
};

/** All trains that can be taken, in the order of the journey. */
const getTrains = (details: Booking, isABS: boolean): Train[] =>
  ([OUTBOUND, INBOUND] as const)
    .flatMap(direction =>
      (details[direction] ?? []).flatMap(mainLeg => {
        const leg = isABS ? mainLeg.addOnLeg : mainLeg;
        return leg ? [{ leg, mainLeg, direction }] : [];
      }),
    )
    .filter(({ leg }) => isRunning(leg));

/** The train whose card opened the screen, until it arrives. The card still opens it then. */
const isChosen =
  ({ genericLeg, direction, openedAt }: Opened) =>
  (train: Train): boolean =>
    train.direction === direction &&
    train.leg.origin?.uic === genericLeg?.origin?.uic &&
    train.leg.destination?.uic === genericLeg?.destination?.uic &&
    hasArrived(train.mainLeg, openedAt) === hasArrived(train.mainLeg);

const HOUR_MS = 60 * 60_000;

const GATES_OPEN_HOURS = 1.5;

const hoursFromNow = (hours: number) => new Date(Date.now() + hours * HOUR_MS);

/**
 * Trains can be late, so a ticket is needed until two hours after the planned arrival, unless the
 * passenger changes there or the gates of the way back have opened. A train whose card was chosen
 * isn't used up by its connection. Local trains can be taken for 24 hours after the main one has
 * arrived.
 */
function isUsed(train: Train, laterTrains: Train[], chosen?: Train): boolean {
  const { leg, mainLeg, direction } = train;
  if (leg !== mainLeg) return hasArrived(mainLeg, hoursFromNow(isAbsOrigin(leg) ? 0 : -24));
  if (hasArrived(mainLeg, hoursFromNow(-2))) return true;
  return (
    hasArrived(mainLeg) &&
    laterTrains.some(next =>
      next.direction === direction
        ? train !== chosen
        : isPastDeparture([next.mainLeg], hoursFromNow(GATES_OPEN_HOURS)),
    )
  );
}

/** Trains that the passenger would still have taken if the operator hadn't cancelled them. */
const isMissed =
  ({ id }: BookingPassenger) =>
  (leg: Leg): boolean =>
    isAOPCancelled(leg) &&
    !hasArrived(leg) &&
    (leg.products ?? []).some(
      ({ passengerId, exchangeOverrideReason }) => passengerId === id && exchangeOverrideReason,
    );

/**
 * One page for each passenger who still travels, with their own seat on the chosen train. Without
 * one it is their next train: none may have been chosen, or the booking has changed since. Whoever
 * takes the earlier train comes first, and whoever has none left comes last.
 */
export function getTicketPages({ details }: StoredBooking, opened: Opened): TicketPage[] {
  if (!details) return [];
  const { genericLeg, isABS = false } = opened;
  const trains = getTrains(details, isABS);
  const isMeant = ({ id }: BookingPassenger) => !genericLeg || hasSeat(genericLeg, id);

  const pages = (details.passengers ?? []).filter(isMeant).flatMap((passenger): TicketPage[] => {
    const own = trains.filter(({ leg }) => hasSeat(leg, passenger.id));
    const chosen = own.find(isChosen(opened));
    // However late the booking's last train is, its ticket is still needed.
    const needed = own.filter(
      (train, index) => train === trains.at(-1) || !isUsed(train, own.slice(index + 1), chosen),
    );
    const train = chosen ?? needed[0] ?? own[0];
    if (!train) return [];

    const places = (isABS ? getAbsProducts : getProducts)(train.leg, details, train.direction);
    const numbers = places
      .filter(place => place.passengerId === passenger.id && !place.isCancelled)
      .map(({ ticketNumber }) => ticketNumber);
    const tickets = details.tickets?.filter(ticket => numbers.includes(ticket.ticketNumber)) ?? [];
    const next = tickets.findIndex(ticket =>
      needed.some(({ mainLeg }) => getProductsBasedOnTicket(mainLeg, ticket, isABS)),
    );
    // A later train that was cancelled only counts if this one stands in for it.
    const isStandIn = (genericLeg && !chosen) || hasArrived(train.mainLeg);
    const legs = legsOf(details);
    return [
      {
        passenger,
        tickets,
        next: Math.max(next, 0),
        isTravelling: needed.length > 0,
        position: trains.indexOf(train),
        cancelled: legs
          .slice(0, isStandIn ? undefined : legs.indexOf(train.mainLeg))
          .filter(isMissed(passenger)),
      },
    ];
  });
  return pages.sort(
    (a, b) => Number(b.isTravelling) - Number(a.isTravelling) || a.position - b.position,
  );
}

/** Whether the page asks for information instead of showing a ticket. */
export const lacksInformation = ({ passenger, tickets }: TicketPage): boolean =>
  tickets.length > 0 ? isTicketWithheld(passenger) : hasMissingPassengerInformation(passenger);

/** Whether there is a ticket to show, or information to ask for first. */
export const isServed = (page: TicketPage): boolean =>
  page.tickets.length > 0 || lacksInformation(page);
