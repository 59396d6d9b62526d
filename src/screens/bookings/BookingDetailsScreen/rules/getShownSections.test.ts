/*
 * Checks which optional sections of the booking details are shown for a range of sample bookings.
 * A row of the table holds a booking, the circumstances in which it differs from the defaults, and
 * the expected section names as one string. `list` wraps the booking as the store would hold it,
 * asks getShownSections and joins the names of the shown sections. Because whole strings are
 * compared, a row fails on an extra section as well as on a missing one.
 */
import { BookingType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';

import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../../simulator/samples/bookings';
import { hours } from '../../../../../simulator/samples/durations';
import { getShownSections } from './getShownSections';

/**
 * Read once and passed to each call, so that all rows are judged at the same moment instead of at
 * the default of their own call.
 */
const NOW = new Date();
/**
 * getShownSections itself looks only at the number of tickets, so a passenger is enough here and
 * the cast covers the other fields.
 */
const ticket = { passengerId: 'passenger_1' } as NonNullable<Booking['tickets']>[number];

const list = (
  details: Booking,
  { isPast = false, isAnyoneReady = true, isOutdated = false } = {},
) => {
  const booking = { details, lastName: 'Whitcombe', type: BookingType.MANUAL, isOutdated };
  // Object.entries follows the order in which getShownSections writes its keys, and the expected
  // strings must do the same. Moving a key there breaks rows here, although the same sections are
  // shown.
  return Object.entries(getShownSections(booking, { isPast, isAnyoneReady }, NOW))
    .filter(([, isShown]) => isShown)
    .map(([section]) => section)
    .join(' ');
};

const { oneWay, subset, disrupted, cancelled, cancelledByOperator, localTrainAfter, withInfant } =
  sampleBookings;
/**
 * Left nine hours ago, so unlike the row "to Amsterdam" it expects neither seats nor
 * travelInformation. Those two follow from the legs and the time, not from isPast: the one-way
 * booking from the past list keeps its seats.
 */
const arrivedInAmsterdam = aBooking({
  outbound: [aLeg({ to: 'amsterdam', departsIn: -hours(9) })],
});
/**
 * Makes a copy, so the details passed in stay as they were. One ticket shows ticketCards and takes
 * download away, unless the travellers are separate and the booking is outdated.
 */
const withTickets = (details: Booking) => ({ ...details, tickets: [ticket] });

test.each<[string, Booking, Parameters<typeof list>[1], string]>([
  ['to come', oneWay(), {}, 'passengerInformation download almostReady seats journey calendar'],
  [
    'from the past list, whatever its date',
    oneWay(),
    { isPast: true },
    'passengerInformation download seats journey',
  ],
  [
    'for which nobody has given what is asked',
    oneWay(),
    { isAnyoneReady: false },
    'passengerInformation almostReady seats journey calendar',
  ],
  [
    'with its tickets',
    withTickets(oneWay()),
    {},
    'passengerInformation almostReady seats ticketCards journey calendar',
  ],
  ['of separate travellers', subset(), {}, 'passengerInformation subsetNotice download'],
  [
    'of separate travellers, one of whom got another train',
    withTickets(subset()),
    { isOutdated: true },
    'passengerInformation subsetNotice download ticketCards',
  ],
  ['disrupted', disrupted(), {}, 'download almostReady disruptions journey calendar'],
  [
    'disrupted, for which nobody has given what is asked',
    disrupted(),
    { isAnyoneReady: false },
    'passengerInformation almostReady disruptions journey calendar',
  ],
  [
    'of separate travellers, disrupted',
    { ...disrupted(), isHomogeneous: false },
    {},
    'subsetNotice download disruptions',
  ],
  [
    'with a cancelled train beside one that runs',
    { ...disrupted(), outbound: [...cancelledByOperator().outbound, ...oneWay().outbound] },
    {},
    'download almostReady disruptions journey calendar',
  ],
  ['disrupted, and over', disrupted(), { isPast: true }, 'download journey'],
  [
    'cancelled, with the tickets it had',
    withTickets(cancelled()),
    {},
    'passengerInformation almostReady ticketCards journey',
  ],
  [
    'with a local train',
    localTrainAfter(),
    {},
    'passengerInformation download almostReady seats journey freeTransfer calendar',
  ],
  [
    'to Amsterdam',
    withInfant(),
    {},
    'passengerInformation download almostReady seats travelInformation journey calendar',
  ],
  [
    'that has arrived in Amsterdam',
    arrivedInAmsterdam,
    { isPast: true },
    'passengerInformation download journey',
  ],
])('a booking %s', (_, details, circumstances, sections) => {
  expect(list(details, circumstances)).toBe(sections);
});
