/*
 * Checks which stations, flags and messages a booking's card shows, and when there is no card at
 * all. Sample bookings are built from legs and passengers and passed through
 * `formatBookingDetails`. Most cases compare just the fields they list, so a new field on the card
 * doesn't break them.
 */
import type { Booking } from '@/data/bookings/state';

import { givenUp } from '../../../../simulator/bookings/places';
import { aBooking } from '../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../simulator/samples/aLeg';
import { formatBookingDetails } from './bookingCard';

const cardOf = (booking: Parameters<typeof aBooking>[0], locale = 'uk-en') =>
  formatBookingDetails({ pnr: 'NWTC42', details: aBooking(booking) }, locale);

/**
 * These two are attached to a main train as its `addOnLeg`. The direction matters: a local train
 * at the end replaces the card's destination, while one at the start leaves both stations of the
 * main train in place.
 */
const toAnyBelgianStation = aLeg({ from: 'brussels', to: 'anyBelgianStation' });
const fromAnyBelgianStation = aLeg({ from: 'anyBelgianStation', to: 'brussels' });

// The origin comes from the first leg and the destination from the last, so
// London–Brussels–Amsterdam reads London to Amsterdam. With an empty way out, the way back is
// shown instead and doesn't count as a return. A local train in either direction switches off the
// short names for both stations, which is why the last case expects "Brussels Midi / Zuid"
// although its way out has no local train.
test.each([
  {
    trip: 'a change of train',
    outbound: [aLeg({ to: 'brussels' }), aLeg({ from: 'brussels', to: 'amsterdam' })],
    expected: { originShortName: 'London', destinationShortName: 'Amsterdam', returnTrip: false },
  },
  {
    trip: 'a return',
    outbound: [aLeg()],
    inbound: [aLeg({ from: 'paris', to: 'london' })],
    expected: { originShortName: 'London', destinationShortName: 'Paris', returnTrip: true },
  },
  {
    trip: 'only a way back',
    outbound: [],
    inbound: [aLeg({ from: 'paris', to: 'london' })],
    expected: { originShortName: 'Paris', destinationShortName: 'London', returnTrip: false },
  },
  {
    trip: 'a local train after the last train',
    outbound: [aLeg({ to: 'brussels', addOnLeg: toAnyBelgianStation })],
    expected: {
      destinationCode: '88999999',
      originShortName: "London St Pancras Int'l",
      destinationShortName: 'Any Belgian station',
    },
  },
  {
    trip: 'a local train before the first train',
    outbound: [aLeg({ from: 'brussels', to: 'london', addOnLeg: fromAnyBelgianStation })],
    expected: {
      origin: 'Brussels Midi / Zuid',
      destinationCode: '7015400',
      destinationShortName: "London St Pancras Int'l",
    },
  },
  {
    trip: 'a return with a local train on the way back only',
    outbound: [aLeg({ to: 'brussels' })],
    inbound: [aLeg({ from: 'brussels', to: 'london', addOnLeg: fromAnyBelgianStation })],
    expected: { destinationCode: '8814001', destinationShortName: 'Brussels Midi / Zuid' },
  },
])('a card names the two stations of $trip', ({ outbound, inbound, expected }) => {
  expect(cardOf({ outbound, inbound })).toMatchObject(expected);
});

// No city is found for an empty market code, so the short name falls back to the station's full
// name.
test('without a market both stations show their full names', () => {
  expect(cardOf({}, '')).toMatchObject({ destinationShortName: 'Paris Gare du Nord' });
});

const INCOMPLETE = { detailsCaptured: 'NOT_CAPTURED' } as const;

// Passengers and products are matched by position: in the last case the first passenger has given
// up the seat, which leaves the incomplete one as the only traveller. If nobody travels, nobody
// can lack information, so the first case expects true.
test.each<[string, Parameters<typeof aBooking>[0], object]>([
  [
    'of a cancelled trip',
    { passengers: [INCOMPLETE], outbound: [aLeg({ cancelled: true, products: [givenUp] })] },
    { allPassengersHaveRequiredInformation: true },
  ],
  [
    'of somebody who stays at home',
    { passengers: [INCOMPLETE, {}], outbound: [aLeg({ products: [givenUp, {}] })] },
    { allPassengersHaveRequiredInformation: true },
  ],
  [
    'of the only one who still travels',
    { passengers: [{}, INCOMPLETE], outbound: [aLeg({ products: [givenUp, {}] })] },
    {
      allPassengersHaveRequiredInformation: false,
      atLeastOnePassengerHasRequiredInformation: false,
    },
  ],
])('missing information %s', (_, booking, expected) => {
  expect(cardOf(booking)).toMatchObject(expected);
});

// Comparing with exactly true and false also catches a missing card, which would give undefined.
test('a delay is no message any more for whoever has boarded', () => {
  const delayed = { exchangeOverrideReason: 'DISRUPTION PRR' };
  expect(cardOf({ outbound: [aLeg({ products: [delayed] })] })?.disruptions).toBe(true);
  const boarded = { ...delayed, isCheckedIn: true };
  expect(cardOf({ outbound: [aLeg({ products: [boarded] })] })?.disruptions).toBe(false);
});

/**
 * The destination object itself exists here, so its contents have to be checked too.
 */
const nowhere = { uic: null, name: null, countryCode: null };

// The changes are laid over the finished sample. "No trains" relies on the sample having no way
// back, because that would be shown in place of the empty way out.
test.each<[string, Partial<Booking>]>([
  ['no trains', { outbound: [] }],
  ['no departure date', { outbound: [aLeg({ timing: null })] }],
  ['no named destination', { outbound: [{ ...aLeg(), destination: nowhere }] }],
])('a booking with %s has no card', (_, booking) => {
  const details = { ...aBooking(), ...booking };
  expect(formatBookingDetails({ pnr: 'NWTC42', details }, 'uk-en')).toBeNull();
});

test('a booking that isn’t loaded yet has no card', () => {
  expect(formatBookingDetails({ pnr: 'NWTC42', details: null }, 'uk-en')).toBeNull();
});
