import type { AddOnLeg, Booking, Leg, Product, StoredBooking, Ticket } from '../state';
import { legsOf } from './booking';
import { hasMissingPassengerInformation } from './passengerInformation';

type Seat = { train: AddOnLeg; place: Product };
type KnownBooking = Pick<StoredBooking, 'details' | 'isOutdated'>;

const seatsOn = (train: AddOnLeg | null): Seat[] =>
  (train?.products ?? []).map(place => ({ train: train as AddOnLeg, place }));

/** Also refunded seats, and those on connecting local trains. */
const allSeatsOf = (details: Booking | null): Seat[] =>
  legsOf(details).flatMap(leg => [...seatsOn(leg), ...seatsOn(leg.addOnLeg)]);

/** The seats that the passengers still have. */
const seatsOf = (details: Booking | null): Seat[] =>
  allSeatsOf(details).filter(({ place }) => !place.isCancelled);

/** Until the passenger has given it, there is no ticket for the seat. */
const lacksInformation = (details: Booking | null, { place }: Seat) =>
  hasMissingPassengerInformation(details?.passengers?.find(({ id }) => id === place.passengerId));

/** A ticket opens the gate for one passenger, train and day, whatever the seat. */
const nameJourney = ({ train, place }: Seat) =>
  [
    place.passengerId,
    train.serviceName,
    train.origin?.uic,
    train.destination?.uic,
    train.timing?.departureDate,
  ].join();

const nameSeat = (seat: Seat) =>
  [
    nameJourney(seat),
    seat.place.ticketNumber,
    seat.place.seat?.carriage,
    seat.place.seat?.seatNumber,
  ].join();

const changePlaces = (leg: Leg, change: (seat: Seat) => Product): Leg => {
  const onTrain = <Train extends AddOnLeg>(train: Train): Train => ({
    ...train,
    products: train.products?.map(place => change({ train, place })) ?? null,
  });
  return { ...onTrain(leg), addOnLeg: leg.addOnLeg && onTrain(leg.addOnLeg) };
};

/** A damaged record may have them in another form. */
const ticketsOf = (details: Booking | null): Ticket[] =>
  Array.isArray(details?.tickets) ? details.tickets : [];

const findTicket = (tickets: readonly (Ticket | null)[], { place }: Seat) =>
  tickets.find(ticket => ticket?.ticketNumber === place.ticketNumber);

/** Whether one is for a seat that was exchanged away. Refunded seats stay in the booking. */
const includeFormer = (tickets: readonly Ticket[], details: Booking) => {
  const kept = allSeatsOf(details).filter(({ place }) => !place.exchanged);
  const numbers = new Set(kept.map(({ place }) => place.ticketNumber));
  return tickets.some(({ ticketNumber }) => !numbers.has(ticketNumber));
};

/**
 * Tickets without their booking only fill gaps, and only for seats that were already booked when they
 * were asked for. After a change, the same ticket number can be for another day.
 */
export function addMissingTickets(
  details: Booking,
  answered: readonly (Ticket | null)[],
  booked: Booking | null,
): Booking {
  const known = ticketsOf(details);
  const seatsThen = new Set(seatsOf(booked).map(nameSeat));
  const tickets = seatsOf(details).flatMap(seat => {
    const valid = seatsThen.has(nameSeat(seat)) ? [...known, ...answered] : known;
    return findTicket(valid, seat) ?? [];
  });
  return tickets.length > known.length ? { ...details, tickets } : details;
}

/**
 * The booking as it is now, with the tickets that are valid for it. Null is a ticket that the
 * service failed to return. An empty list is stored too, since some bookings have no mobile tickets.
 *
 * Without a new ticket, the old one stays together with its seat if it is for the same train and
 * day, since it still opens the gate. All others go: nobody may be shown them as valid.
 */
export function renewBooking(
  { details: stored, isOutdated }: KnownBooking,
  fetched: Booking,
  answered?: readonly (Ticket | null)[] | null,
): KnownBooking {
  const known = ticketsOf(stored);
  const hadNone = stored?.tickets?.length === 0;
  // After a change, an empty list may only mean that the new tickets aren't ready.
  const mayBeEmpty = hadNone || (known.length === 0 && !isOutdated);
  const given = answered?.filter(ticket => ticket !== null) ?? [];
  const findGiven = (seat: Seat) => findTicket(given, seat);
  const seats = seatsOf(fetched).filter(seat => !lacksInformation(fetched, seat));
  // For a while after an exchange, the service may still return the tickets of before.
  const isTooEarly = isOutdated && includeFormer(given, fetched) && !seats.every(findGiven);
  const isComplete = given.length === answered?.length && !isTooEarly;
  if (isComplete && (given.length > 0 || mayBeEmpty)) {
    return { details: { ...stored, ...fetched, tickets: given } };
  }

  const seatsBefore = seatsOf(stored);
  const held = new Map(
    seatsBefore.flatMap(seat => {
      const ticket = findTicket(known, seat);
      return ticket ? [[nameJourney(seat), { ticket, place: seat.place }]] : [];
    }),
  );
  const keepSeat = (seat: Seat): Product => {
    const former = held.get(nameJourney(seat))?.place;
    if (!former || findGiven(seat) || seat.place.isCancelled) return seat.place;
    return { ...seat.place, ticketNumber: former.ticketNumber, seat: former.seat };
  };
  const details: Booking = {
    ...stored,
    ...fetched,
    outbound: fetched.outbound.map(leg => changePlaces(leg, keepSeat)),
    inbound: fetched.inbound.map(leg => changePlaces(leg, keepSeat)),
  };
  const tickets = seatsOf(details).flatMap(
    seat => findGiven(seat) ?? held.get(nameJourney(seat))?.ticket ?? [],
  );
  // The same tickets in another order would be drawn again.
  const inOrder = given.length > 0 ? tickets : known.filter(ticket => tickets.includes(ticket));
  details.tickets = inOrder.length > 0 || hadNone ? inOrder : undefined;

  const knownSeats = new Set(
    seatsBefore
      .filter(seat => findTicket(known, seat) ?? !lacksInformation(stored, seat))
      .map(nameSeat),
  );
  const isChanged =
    (known.length > 0 || hadNone) &&
    seats.some(seat => !findGiven(seat) && !knownSeats.has(nameSeat(seat)));
  return { details, isOutdated: seats.length > 0 && (isOutdated || isChanged) };
}
