import type { JourneyAvailabilitySearchQueryVariables } from '@/screens/search/DateSelectorScreen/documents/gateway.generated';

import { getFreeTrains } from '../timetable';
import type { World } from '../world';

/** The days of a month on which the shop has a train with free seats. */
export function findBookableDays(
  { origin, destination, month, year }: JourneyAvailabilitySearchQueryVariables,
  world: World,
): string[] {
  const start = `${year}-${String(month).padStart(2, '0')}`;
  const length = new Date(Date.UTC(year, month, 0)).getUTCDate();
  return Array.from(
    { length },
    (_, index) => `${start}-${String(index + 1).padStart(2, '0')}`,
  ).filter(date => getFreeTrains({ origin, destination, date }, world).length > 0);
}
