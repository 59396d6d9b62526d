import { WEBVIEW } from '@/config/webPages';
import type { MarketCode } from '@/localisation';
import type { SearchJourney } from '@/stations';

import type { PassengerCounts } from './passengers';

/** Dates are written "YYYY-MM-DD". Without an end the journey is one-way. */
export type SelectedDates = { startDate?: string; endDate?: string };

interface JourneySearch {
  journey: SearchJourney;
  selectedDates: SelectedDates;
  passengers: Omit<PassengerCounts, 'premiumPass'>;
  market: MarketCode | '';
}

/**
 * The query for the booking pages. They need the pairs in this order, without encoding, and with
 * "?&" before the first one.
 */
export function buildSearchQuery({
  journey,
  selectedDates,
  passengers,
  market,
}: JourneySearch): string {
  const { baseUrl, searchProxy } = WEBVIEW.trainSearch;
  const pairs = {
    origin: journey.origin?.uic,
    destination: journey.destination?.uic,
    adult: passengers.adult,
    youth: passengers.youth,
    child: passengers.child,
    senior: passengers.senior,
    infant: passengers.infant,
    companion: passengers.companion,
    outbound: selectedDates.startDate,
    inbound: selectedDates.endDate,
    bookingType: passengers.wheelChair && 'wheelchair',
    wheelchair: passengers.wheelChair && 'manual',
  };
  const query = Object.entries(pairs)
    .filter(([, value]) => value)
    .map(([name, value]) => `&${name}=${value}`);
  return `${baseUrl}/${market}/${searchProxy}?${query.join('')}`;
}
