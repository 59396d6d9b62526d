import type { Leg } from '@/data/bookings/state';

import { aLeg } from './aLeg';
import type { StationName } from './stations';

/** Any local train of the day, between the main line and any station of the country. */
export const aLocalTrain = (
  stations: { from: StationName; to: StationName },
  departsIn: number,
  price = 6.6,
): Leg =>
  aLeg({
    ...stations,
    departsIn,
    duration: 60,
    serviceName: null,
    serviceType: { code: 'SN', name: 'Belgian local trains' },
    products: [{ priceWithCurrency: price, code: 'ABS' }],
  });
