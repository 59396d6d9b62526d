/*
 * Checks how a stored booking and its tickets are merged with a newly fetched one. The stored
 * booking has two passengers, a way out and a way back, with one ticket per seat. Each test
 * changes the fetched booking, the tickets that came with it or the `isOutdated` flag. It then
 * looks at which tickets survive, whether they still match their seats, and whether the result is
 * marked as outdated.
 */
import { postpone } from '../../../../simulator/bookings/exchange';
import { changeLegs, changePlaces, givenUp } from '../../../../simulator/bookings/places';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { days } from '../../../../simulator/samples/durations';
import type { Booking, Leg, Product, Ticket } from '../state';
import { legsOf } from './booking';
import { renewBooking } from './renewBooking';

const booked = aBooking({
  passengers: [{}, {}],
  outbound: [aLeg()],
  inbound: [aLeg({ from: 'paris', to: 'london', departsIn: days(9) })],
});
const placesOf = (booking: Booking | null) => legsOf(booking).flatMap(leg => leg.products ?? []);

/**
 * The barcode tells old and new tickets apart where their ticket numbers are the same.
 */
const ticketFor = ({ ticketNumber }: Product, barcodeString = 'old') =>
  ({ ticketNumber, barcodeString }) as Ticket;
/**
 * The names depend on the order of the places: the way out before the way back, and the first
 * passenger before the second on each train.
 */
const [out1, out2, back1, back2] = placesOf(booked).map(place => ticketFor(place));
/**
 * This order deliberately differs from that of the seats. Old tickets have to keep their stored
 * order when nothing new arrives, which tickets sorted by seat would fail to show.
 */
const stored = { details: { ...booked, tickets: [out1, back1, out2, back2] as Ticket[] } };

const onWayOut = (change: (leg: Leg) => Leg): Booking => ({
  ...booked,
  outbound: booked.outbound.map(change),
});
const inSeats = (change: (place: Product) => Partial<Product>) => (leg: Leg) =>
  changePlaces(leg, place => ({ ...place, ...change(place) }));
const refund = inSeats(() => givenUp);

const anotherSeat = onWayOut(inSeats(() => ({ seat: { carriage: '1', seatNumber: '11' } })));
/**
 * The changed numbers no longer match the stored tickets, so those can be found only through the
 * passenger, train, stations and day.
 */
const withNewNumbers = inSeats(({ ticketNumber }) => ({ ticketNumber: `${ticketNumber}1` }));
const refundFirst = inSeats(({ passengerId }) => (passengerId === 'passenger_1' ? givenUp : {}));
/**
 * Only the way out is taken from the postponed booking, so the tickets for the way back must
 * remain valid.
 */
const laterDay = { ...booked, outbound: postpone(booked, 1).outbound };

test.each<[string, Booking, (Ticket | undefined)[], boolean]>([
  ['nothing', booked, [out1, back1, out2, back2], false],
  [
    'the minute',
    onWayOut(leg => ({ ...leg, timing: leg.timing && { ...leg.timing, departs: '23:59' } })),
    [out1, back1, out2, back2],
    false,
  ],
  ['seats', anotherSeat, [out1, back1, out2, back2], true],
  ['ticket numbers', onWayOut(withNewNumbers), [out1, back1, out2, back2], true],
  ['the day', laterDay, [back1, back2], true],
  ['the train', onWayOut(leg => ({ ...leg, serviceName: '9001' })), [back1, back2], true],
  ['one passenger’s plans, with a refund', onWayOut(refundFirst), [back1, out2, back2], false],
  ['the way out, with a refund', onWayOut(refund), [back1, back2], false],
  ['everything, with a refund', changeLegs(booked, refund), [], false],
])(
  'after a change of %s, valid tickets stay with their seats until there are new ones',
  (_, fetched, tickets, isOutdated) => {
    // Without a list of tickets the answer can't be complete, so this call goes through the old
    // tickets. A new seat keeps the old ticket but is outdated; a new day loses it. A refund
    // leaves no seat waiting for a ticket, so nothing is outdated.
    const { details, ...renewed } = renewBooking(stored, fetched);
    expect(details?.tickets ?? []).toEqual(tickets);
    expect(Boolean(renewed.isOutdated)).toBe(isOutdated);

    const seatsByTicket = (booking: Booking | null) =>
      tickets.map(
        ticket => placesOf(booking).find(p => p.ticketNumber === ticket?.ticketNumber)?.seat,
      );
    // The kept ticket has to be shown with the seat it was issued for. After the move to carriage
    // 1, seat 11, the booking still shows the former seat until new tickets arrive.
    expect(seatsByTicket(details)).toEqual(seatsByTicket(booked));

    const given = placesOf(fetched).map(place => ticketFor(place, 'new'));
    // A complete answer restores the fetched numbers and seats, and the result no longer carries
    // `isOutdated`.
    expect(renewBooking({ details, ...renewed }, fetched, given)).toEqual({
      details: { ...fetched, tickets: given },
    });
  },
);

test('new tickets that arrive without the others replace only their own', () => {
  const [newOut1] = placesOf(laterDay).map(place => ticketFor(place, 'new'));
  // One ticket and three nulls make an incomplete answer. The second passenger's old ticket is for
  // the former day and is dropped, so that seat has none and the booking stays outdated.
  const renewed = renewBooking(stored, laterDay, [newOut1 ?? null, null, null, null]);
  expect(renewed.details?.tickets).toEqual([newOut1, back1, back2]);
  expect(renewed.isOutdated).toBe(true);
});

test('right after an exchange, the tickets of before aren’t taken for the new ones', () => {
  const given = [out1, back1, back2] as Ticket[];
  // The stored booking has the fetched seats but no tickets, so the outcome depends on the answer
  // and the flag.
  const renew = (fetched: Booking, isOutdated: boolean) =>
    renewBooking({ details: fetched, isOutdated }, fetched, given);
  const exchanged = onWayOut(withNewNumbers);
  // The number of `out1` belongs to no seat any more, and the new seats on the way out have no
  // ticket. Together these show that the answer came too early.
  expect(renew(exchanged, true)).toMatchObject({
    details: { tickets: [back1, back2] },
    isOutdated: true,
  });

  // The second passenger never gets a mobile ticket for the way out.
  const refunded = onWayOut(refundFirst);
  // The refunded seat is still in the booking, so `out1` isn't taken for a ticket of before. The
  // missing `out2` alone doesn't make the answer incomplete.
  expect(renew(refunded, true)).toEqual({ details: { ...refunded, tickets: given } });
  // Nor at a first download, where nothing was exchanged.
  expect(renew(exchanged, false)).toEqual({ details: { ...exchanged, tickets: given } });
});

test('a booking whose tickets were never downloaded isn’t outdated', () => {
  // No stored tickets means there is nothing to be out of date. A stored empty list would count as
  // a download.
  expect(renewBooking({ details: booked }, laterDay).isOutdated).toBeFalsy();
});

test('who has given missing information elsewhere gets a ticket', () => {
  const passengers = booked.passengers?.map(passenger =>
    passenger.id === 'passenger_2'
      ? { ...passenger, detailsCaptured: 'PARTIAL' as const }
      : passenger,
  );
  const owing = { ...booked, passengers: passengers ?? null, tickets: [out1, back1] as Ticket[] };
  // The second passenger's seats are left out of the comparison while information is missing, so
  // their lack of tickets changes nothing.
  expect(renewBooking({ details: owing }, { ...booked, passengers: owing.passengers })).toEqual({
    details: owing,
    isOutdated: false,
  });
  // Now the information is complete, and seats that had neither a ticket nor a claim to one count
  // as new.
  expect(renewBooking({ details: owing }, booked).isOutdated).toBe(true);
});
