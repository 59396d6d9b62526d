/*
 * Draws the fare finder, with a button for each day that shows the lowest price, and answers its
 * form with a message for the app. Both halves read the route from the address through
 * `readRoute`, so the form needn't carry it. The tickets for points share `readRoute` and
 * `getDates`.
 */
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';
import { getDefaultOdPairs } from '@/stations/lookup';

import type { Question } from '../../exchange';
import { days } from '../../samples/durations';
import { readLocalClock } from '../../samples/localClock';
import { getFreeTrains } from '../../timetable';
import type { World } from '../../world';
import { html } from '../html';
import type { Html } from '../html';
import type { FormAnswer } from '../operator/formAnswer';
import { formatDay, formatPrice, nameRoute } from './texts';

const DAYS_ON_SHOW = 30;

/** The route in the address, or the market's default. */
export function readRoute(market: string, query: URLSearchParams) {
  // Origin and destination fall back separately: an address with just an origin still gets the
  // market's usual destination.
  const usual = getDefaultOdPairs(market);
  return {
    origin: query.get('origin') ?? String(usual?.origin),
    destination: query.get('destination') ?? String(usual?.destination),
  };
}

/**
 * Counts from the world's clock, not the real one, and reads each date as it is in London.
 */
export const getDates = (world: World): string[] =>
  Array.from(
    { length: DAYS_ON_SHOW },
    (_, index) => readLocalClock(world.now().getTime() + days(index), 'Europe/London').date,
  );

/** The cheapest train of each day that has any. */
export function drawFares(market: string, { query }: Question, world: World): Html {
  const route = readRoute(market, query);
  const fares = getDates(world).flatMap(date => {
    const prices = getFreeTrains({ ...route, date }, world).map(({ price }) => price);
    // Days without a free train are dropped. `Math.min` of no prices would give Infinity.
    return prices.length > 0 ? [{ date, price: Math.min(...prices) }] : [];
  });
  return html`<p>${nameRoute(route)}</p>
    <form>
      <label>
        Adults
        <select name="adult">
          ${[1, 2, 3, 4].map(count => html`<option>${count}</option>`)}
        </select>
      </label>
      ${fares.map(
        ({ date, price }) =>
          html`<button class="quiet" name="outbound" value="${date}">
            ${formatDay(date)}, from ${formatPrice(price, { market })}
          </button>`,
      )}
    </form>`;
}

/** All values are sent to the app as texts. */
export function searchFare(market: string, { query, body }: Question): FormAnswer {
  // The form's fields come last, so they win over a route field of the same name. A body of
  // `adult=2` adds `adult: '2'`.
  const data = { ...readRoute(market, query), ...Object.fromEntries(new URLSearchParams(body)) };
  return { messages: [{ type: POST_MESSAGE_TYPES.lffSearch, data }] };
}
