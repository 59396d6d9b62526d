/*
 * Checks which trains of the two directions are shown as one ticket, and whose seats that ticket
 * contains. Ticket numbers serve as labels, so a result such as "there", "back" tells which trains
 * were joined and in what order. Main trains and connecting local trains follow different rules
 * and are tested apart.
 */
import { INBOUND, OUTBOUND } from '@/data/bookings/constants';
import type { AddOnLeg, Leg } from '@/data/bookings/state';

import { aBooking, onSeparateTrains } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { getAbsProducts, getProducts, hasOppositeLeg } from './oppositeLegs';

const there = (wish: Partial<Leg> = {}) => aLeg({ ...wish, products: [{ ticketNumber: 'there' }] });
/**
 * Runs from Paris to London, the reverse of the way out in these cases. The stations are set after
 * `wish`, so a case can't change them.
 */
const back = (ticketNumber: string, wish: Partial<Leg> = {}) =>
  aLeg({ ...wish, from: 'paris', to: 'london', products: [{ ticketNumber }] });

const ticketsOf = (products: { ticketNumber: string | null }[]) =>
  products.map(({ ticketNumber }) => ticketNumber);

// Pairing needs the same number of legs in both directions, counted before cancelled ones are
// dropped. In the last case two legs face two, so the check passes, then "gone" is filtered out
// and "back" remains. One train back against two out fails at the count.
test.each([
  { trip: 'one way', outbound: [there()], inbound: [], tickets: ['there'] },
  { trip: 'a return', outbound: [there()], inbound: [back('back')], tickets: ['there', 'back'] },
  {
    trip: 'a return by another way',
    outbound: [there()],
    inbound: [aLeg({ from: 'brussels', to: 'london' })],
    tickets: ['there'],
  },
  {
    trip: 'a change of train on the way out only',
    outbound: [there(), aLeg({ from: 'paris', to: 'lille' })],
    inbound: [back('back')],
    tickets: ['there'],
  },
  {
    trip: 'a cancelled train out',
    outbound: [there({ cancelled: true })],
    inbound: [back('back')],
    tickets: ['there'],
  },
  {
    trip: 'a cancelled train back',
    outbound: [there()],
    inbound: [back('back', { cancelled: true })],
    tickets: ['there'],
  },
  {
    trip: 'a cancelled and a running train back',
    outbound: [there(), aLeg({ from: 'paris', to: 'lille' })],
    inbound: [back('gone', { cancelled: true }), back('back')],
    tickets: ['there', 'back'],
  },
])('the ticket of $trip contains $tickets', ({ outbound, inbound, tickets }) => {
  const details = aBooking({ outbound, inbound });
  const [leg] = details.outbound ?? [];
  expect(ticketsOf(getProducts(leg ?? there(), details, OUTBOUND))).toEqual(tickets);
});

// With `INBOUND` the search goes through the way out instead.
test('trains are also paired starting from the return', () => {
  const details = aBooking({ outbound: [there()], inbound: [back('back')] });
  expect(hasOppositeLeg(details.inbound[0] ?? back('back'), details, INBOUND)).toBe(true);
});

// Both trains back reverse both trains out, so stations alone can't tell them apart. The second
// train out must bring just the second passenger's way back, which gives "passenger_2" twice: once
// for each direction.
test('on separate trains each passenger’s way back belongs to their own way out', () => {
  const toLondon = aLeg({ from: 'paris', to: 'london' });
  const details = onSeparateTrains(
    aBooking({
      passengers: [{}, {}],
      outbound: [aLeg(), aLeg()],
      inbound: [toLondon, toLondon],
    }),
  );
  const [, second] = details.outbound;
  const passengers = getProducts(second ?? aLeg(), details, OUTBOUND).map(
    ({ passengerId }) => passengerId,
  );
  expect(passengers).toEqual(['passenger_2', 'passenger_2']);
});

// Local trains are paired without comparing the number of legs, so one way out can face two ways
// back. Both match here, and only the first is added: "out", "first".
test('a local train contains only the seats of the first local train back', () => {
  const withLocalTrain = (addOnLeg: AddOnLeg) => aLeg({ addOnLeg });
  const local = aLeg({
    from: 'brussels',
    to: 'anyBelgianStation',
    products: [{ ticketNumber: 'out' }],
  });
  const localBack = (ticketNumber: string) =>
    aLeg({ from: 'anyBelgianStation', to: 'brussels', products: [{ ticketNumber }] });
  const details = aBooking({
    outbound: [withLocalTrain(local)],
    inbound: [withLocalTrain(localBack('first')), withLocalTrain(localBack('second'))],
  });

  // Taken from the finished booking, so that the train passed in is the one `details` holds.
  const booked = details.outbound[0]?.addOnLeg ?? local;
  expect(ticketsOf(getAbsProducts(booked, details, OUTBOUND))).toEqual(['out', 'first']);
});
