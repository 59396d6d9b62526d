import { WEBVIEW } from '@/config/webPages';
import type { Station } from '@/stations';

import { buildSearchQuery } from './buildSearchQuery';
import { BOOKING_MAGNET_DEFAULT_PASSENGERS } from './passengers';

const journey = {
  origin: { uic: '7015400' } as Station,
  destination: { uic: '8727100' } as Station,
};
const selectedDates = { startDate: '2023-07-10', endDate: '2023-07-12' };
const passengers = { ...BOOKING_MAGNET_DEFAULT_PASSENGERS, adult: 2, child: 1 };
const stations = '&origin=7015400&destination=8727100';

test.each([
  ['a return', {}, `${stations}&adult=2&child=1&outbound=2023-07-10&inbound=2023-07-12`],
  [
    'a wheelchair user with a companion, one way',
    {
      selectedDates: { startDate: '2023-07-10' },
      passengers: { ...BOOKING_MAGNET_DEFAULT_PASSENGERS, companion: 1, wheelChair: true },
    },
    `${stations}&adult=1&companion=1&outbound=2023-07-10&bookingType=wheelchair&wheelchair=manual`,
  ],
  [
    'nothing chosen',
    {
      journey: {},
      selectedDates: {},
      passengers: { ...BOOKING_MAGNET_DEFAULT_PASSENGERS, adult: 0 },
    },
    '',
  ],
])('the address for %s', (_, search, query) => {
  expect(buildSearchQuery({ journey, selectedDates, passengers, market: 'uk-en', ...search })).toBe(
    `${WEBVIEW.trainSearch.baseUrl}/uk-en/search?${query}`,
  );
});
