/*
 * Draws the trains for a search and turns the submitted choice into an order. Drawing and choosing
 * both derive each direction from `getTrip` and both check `hasTrains` first, so a search without
 * free trains gets a way back to the form, or an error message when it is sent. A radio button
 * carries the train's `departsAt`, by which `findChosen` finds the train again. The order is kept
 * in the world, and its number is part of the address of the next step.
 */
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import type { Question } from '../../exchange';
import { getFreeTrains, getTrains } from '../../timetable';
import type { Train } from '../../timetable';
import { findCustomer } from '../../userPool';
import type { World } from '../../world';
import { html } from '../html';
import type { Html } from '../html';
import type { FormAnswer } from '../operator/formAnswer';
import { toLeg } from './book';
import { addOrder, getFare, makeOrders } from './orders';
import type { Search } from './search';
import { formatDay, formatPrice } from './texts';

/**
 * These values are also the names of the radio groups, by which the form is read.
 */
type Way = 'outbound' | 'inbound';

const titles: Record<Way, string> = { outbound: 'There', inbound: 'Back' };

/** Undefined for the return if the journey is one-way. */
const getTrip = ({ origin, destination, outbound, inbound }: Search, way: Way) => {
  if (way === 'outbound') return { origin, destination, date: outbound };
  // The return swaps the two stations.
  return inbound ? { origin: destination, destination: origin, date: inbound } : undefined;
};

/**
 * A sold-out train is still listed, but can't be selected. The fare shown is that of one adult,
 * not of the whole party.
 */
const drawTrain = (train: Train, way: Way, search: Search, isFirst: boolean) => {
  const trip = getTrip(search, way);
  const timing = trip && toLeg(train, trip.origin, trip.destination, search).timing;
  const fare = formatPrice(getFare(train, 'adult', search), search);
  return html`<label class="choice">
    <input
      type="radio"
      name="${way}"
      value="${train.departsAt}"
      ${train.isSoldOut ? 'disabled' : ''}
      ${isFirst ? 'checked' : ''}
    />
    ${timing?.departs ?? ''} to ${timing?.arrives ?? ''}, ${train.isSoldOut ? 'sold out' : fare}
  </label>`;
};

const drawWay = (way: Way, search: Search, world: World): Html | string => {
  const trip = getTrip(search, way);
  if (!trip) return '';
  const trains = getTrains(trip, world);
  // The first train with free places is preselected, even if sold-out ones leave earlier.
  const first = trains.find(train => !train.isSoldOut);
  return html`<fieldset>
    <legend>${titles[way]}, ${formatDay(trip.date)}</legend>
    ${trains.map(train => drawTrain(train, way, search, train === first))}
  </fieldset>`;
};

/**
 * A one-way journey has no trip back, and that direction counts as fulfilled.
 */
const hasTrains = (search: Search, world: World) =>
  (['outbound', 'inbound'] as const).every(way => {
    const trip = getTrip(search, way);
    return !trip || getFreeTrains(trip, world).length > 0;
  });

/** Returns to the app's form, which still contains the search. */
const drawWayBack = (reason: string) =>
  html`<p>${reason}</p>
    <form><button>Change your search</button></form>`;

export function drawTrains(search: Search | undefined, world: World): Html {
  if (!search) return drawWayBack('We need two stations, a day and who is travelling.');
  if (!hasTrains(search, world)) return drawWayBack('There is no free train on this day.');
  return html`<form>
    ${drawWay('outbound', search, world)}${drawWay('inbound', search, world)}
    <button>Continue</button>
  </form>`;
}

/**
 * Looks among the trains that are free now, so one that sold out after the page was drawn is no
 * longer found. Form values are text, hence the conversion.
 */
function findChosen(way: Way, search: Search, form: URLSearchParams, world: World) {
  const trip = getTrip(search, way);
  const trains = trip ? getFreeTrains(trip, world) : [];
  return trains.find(({ departsAt }) => String(departsAt) === form.get(way));
}

/** Starts the order, unless there was no train to choose. */
export function chooseTrains(
  search: Search | undefined,
  { headers, body }: Question,
  world: World,
): FormAnswer {
  if (!search || !hasTrains(search, world)) {
    return { messages: [{ type: POST_MESSAGE_TYPES.trainSearchError, data: {} }] };
  }
  const form = new URLSearchParams(body);
  const outbound = findChosen('outbound', search, form, world);
  const inbound = findChosen('inbound', search, form, world);
  // A missing return is only a problem if the search asked for one.
  if (!outbound || (search.inbound && !inbound)) return { problem: 'Choose a train each way.' };
  // Departures are in milliseconds, durations in minutes. A train at 07:01 that takes 120 minutes
  // arrives at 09:01: a return at 09:00 is refused, one at 09:01 is accepted.
  if (inbound && inbound.departsAt < outbound.departsAt + outbound.duration * 60_000) {
    return { problem: 'The train back leaves before you arrive.' };
  }
  const customer = findCustomer(String(headers.access_token), world);
  const { firstName, lastName, email } = customer ?? {};
  // A known customer's name prefills the first traveller only. Without one, the names and the
  // email start empty.
  const number = addOrder(world.part(makeOrders), {
    search,
    customer,
    outbound,
    inbound,
    names: firstName && lastName ? [{ firstName, lastName }] : [],
    email: email ?? '',
  });
  return { next: `/${search.market}/order/${number}/travellers` };
}
