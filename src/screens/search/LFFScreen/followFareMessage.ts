/*
 * Turns a text posted by the fares page into a booking screen with a ready search. The text is
 * parsed first, and then its type decides: a fare search becomes an address and is pushed, a
 * tracking message is dropped, and another type is logged. Counts and station codes arrive as
 * texts, so they are converted before buildSearchQuery gets them.
 */
import { BPAScreen } from '@/core/navigation/names';
import type { Screen } from '@/core/navigation/navigator';
import { logError } from '@/core/services/logError';
import { readPageMessage } from '@/data/webMessages/readPageMessage';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import type { MarketCode } from '@/localisation';
import { buildSearchQuery } from '@/screens/search/rules/buildSearchQuery';
import { BOOKING_MAGNET_DEFAULT_PASSENGERS } from '@/screens/search/rules/passengers';
import { getVireoStationByUic } from '@/stations';

/** All values are texts, and any of them can be missing. */
type FareSearch = Partial<
  Record<
    'origin' | 'destination' | 'adult' | 'child' | 'infant' | 'youth' | 'outbound' | 'inbound',
    string
  >
>;

/**
 * '2' gives 2. Missing or non-numeric text is parsed as NaN, which becomes 0.
 */
const readCount = (text?: string): number => parseInt(text ?? '', 10) || 0;

/**
 * The counts of the message override the defaults, so one that the message leaves out is 0, even
 * for adults.
 */
function buildAddress(data: FareSearch, market: MarketCode | ''): string {
  const find = (uic = '') => getVireoStationByUic({ uic, locale: market });
  return buildSearchQuery({
    journey: { origin: find(data.origin), destination: find(data.destination) },
    selectedDates: { startDate: data.outbound, endDate: data.inbound },
    passengers: {
      ...BOOKING_MAGNET_DEFAULT_PASSENGERS,
      adult: readCount(data.adult),
      child: readCount(data.child),
      infant: readCount(data.infant),
      youth: readCount(data.youth),
    },
    market,
  });
}

/** Handles a message of the fare finder. Each one must contain a search. */
export function followFareMessage(
  text: string,
  market: MarketCode | '',
  push: (screen: Screen) => Promise<unknown>,
): void {
  if (!text) return;
  const message = readPageMessage(text);
  // The type of null is also 'object', hence the second check. Both come before the switch, so
  // even a tracking message is reported if it has no data.
  if (typeof message?.data !== 'object' || message.data === null) {
    logError('Cannot parse BPA postMessage', 'The message brings no search');
    return;
  }

  switch (message.type) {
    case POST_MESSAGE_TYPES.lffSearch: {
      const vireoUri = buildAddress(message.data, market);
      void push({ name: BPAScreen, passProps: { vireoUri } });
      return;
    }
    case POST_MESSAGE_TYPES.dataLayer:
      return;
    default:
      logError('unhandled post message on BPA screen', message.type);
  }
}
