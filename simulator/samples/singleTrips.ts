import type { Booking } from '@/data/bookings/state';

import { aBooking } from './aBooking';
import { aLeg } from './aLeg';
import { sampleCustomers } from './customers';
import { days, hours, minutes } from './durations';

/** After the start of the services, so scenarios reach any moment of a trip by moving the clock. */
const DEPARTURE = days(3);

const { oneTrip, oneReturn } = sampleCustomers;

/** Each is its customer's only trip, so the home tab shows it from start to end. */
export const singleTrips = {
  /** Two hours on each train, with an hour in between. */
  withChange: (): Booking =>
    aBooking({
      reference: 'TRPL72',
      passengers: [{ firstName: oneTrip.firstName, lastName: oneTrip.lastName }],
      outbound: [
        aLeg({ to: 'brussels', departsIn: DEPARTURE, duration: 120 }),
        aLeg({
          from: 'brussels',
          to: 'amsterdam',
          departsIn: DEPARTURE + hours(3),
          duration: 120,
          serviceName: '9327',
          serviceType: { code: 'CR', name: 'Corvanta Red' },
        }),
      ],
    }),
  return: (): Booking =>
    aBooking({
      reference: 'TRPH72',
      passengers: [{ firstName: oneReturn.firstName, lastName: oneReturn.lastName }],
      outbound: [aLeg({ departsIn: DEPARTURE })],
      inbound: [aLeg({ from: 'paris', to: 'london', departsIn: DEPARTURE + days(3) })],
    }),
};

/** How far the clock must be ahead for each moment of these trips. */
export const momentsOfTrip = {
  hourBefore: DEPARTURE - hours(1),
  betweenTrains: DEPARTURE + minutes(150),
  onSecondTrain: DEPARTURE + hours(4),
  arrived: DEPARTURE + hours(6),
  dayAfter: DEPARTURE + hours(5) + hours(13),
};
