/*
 * Checks which menu entries getMenuEntries offers for bookings in different states. The table
 * holds functions rather than bookings, so each sample is made while its own test runs. The
 * entries are joined by spaces and compared as one string, so a changed order fails as well as a
 * changed choice.
 */
import { BookingType } from '@/data/bookings/state';
import type { Booking } from '@/data/bookings/state';

import { aBooking } from '../../../../../simulator/samples/aBooking';
import { aLeg } from '../../../../../simulator/samples/aLeg';
import { sampleBookings } from '../../../../../simulator/samples/bookings';
import { days, hours } from '../../../../../simulator/samples/durations';
import { getMenuEntries } from './getMenuEntries';

/**
 * The product would allow another meal, so it's the departure an hour ago that takes 'meals' away.
 */
const departed = () =>
  aBooking({
    outbound: [aLeg({ departsIn: -hours(1), products: [{ canChangeMealByCustomer: true }] })],
  });
/**
 * Allows another meal too, so that the missing 'meals' is owed to the service type.
 */
const ofRedFleet = () =>
  aBooking({
    outbound: [
      aLeg({
        serviceType: { code: 'CR', name: 'Corvanta Red' },
        products: [{ canChangeMealByCustomer: true }],
      }),
    ],
  });
const withLateWayOut = () =>
  aBooking({
    outbound: [
      aLeg({ departsIn: -days(1), products: [{ exchangeOverrideReason: 'DISRUPTION PRR' }] }),
    ],
    inbound: [aLeg({ from: 'paris', to: 'london' })],
  });

test.each<[string, () => Booking, string]>([
  [
    'to come, with meals',
    sampleBookings.return,
    'seats meals upgrade exchange cancel receipt calendar fullDetails',
  ],
  ['on the red fleet', ofRedFleet, 'upgrade exchange cancel receipt calendar fullDetails'],
  ['that has departed', departed, 'receipt calendar fullDetails'],
  ['that has arrived', sampleBookings.arrivedAnHourAgo, 'receipt fullDetails'],
  ['that is disrupted', sampleBookings.disrupted, 'cancel receipt fullDetails'],
  [
    'whose way out was late',
    withLateWayOut,
    'seats upgrade exchange cancel receipt calendar fullDetails',
  ],
  ['that is cancelled', sampleBookings.cancelled, 'receipt fullDetails'],
  ['whose passengers travel apart', sampleBookings.subset, 'fullDetails'],
])('a booking %s offers what can still be done', (_, make, entries) => {
  const booking = { details: make(), lastName: 'Whitcombe', type: BookingType.ACCOUNT };
  expect(getMenuEntries(booking).join(' ')).toBe(entries);
  const added = getMenuEntries({ ...booking, type: BookingType.MANUAL });
  // A manually added booking may differ by 'remove' alone; filter keeps the order of the rest.
  expect(added.filter(entry => entry !== 'remove').join(' ')).toBe(entries);
  expect(added).toContain('remove');
});
