/*
 * Lets each seated passenger choose a place on each train of one direction. The form has one field
 * per ticket, named after the ticket number, with values such as "3/12"; `getPlace` writes that
 * format and `sitDown` splits it again, so the two must stay in step. The new seats are applied to
 * copies of the legs first and checked for doubles afterwards, so a refused choice changes
 * nothing.
 */
import type { Leg, Product } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { html } from '../html';
import type { BookingPage } from './page';

/** The free seats of every train, enough for the largest booking. */
const FREE_SEATS = ['3/12', '3/15', '7/61', '7/62', '12/45', '12/46', '14/71', '14/72', '16/21'];

const getPlace = ({ seat }: Product) => `${seat?.carriage}/${seat?.seatNumber}`;

const describeSeat = (place: string) => `Coach ${place.replace('/', ', seat ')}`;

const getSeated = ({ products }: Leg) =>
  (products ?? []).filter(({ seat, isCancelled }) => seat && !isCancelled);

const drawChoice = (product: Product) => {
  const own = getPlace(product);
  // The passenger's own seat comes first, so the browser preselects it, and it's filtered from the
  // free ones so that it isn't listed twice.
  const options = [own, ...FREE_SEATS.filter(place => place !== own)];
  return html`<label>
    ${`${product.passenger?.firstName} ${product.passenger?.lastName}`}
    <select name="${product.ticketNumber ?? ''}">
      ${options.map(place => html`<option value="${place}">${describeSeat(place)}</option>`)}
    </select>
  </label>`;
};

const drawTrain = (leg: Leg) =>
  html`<fieldset>
    <legend>${leg.origin?.name ?? ''} to ${leg.destination?.name ?? ''}</legend>
    <p>${leg.timing?.departureDate ?? ''}, ${leg.timing?.departs ?? ''}</p>
    ${getSeated(leg).map(drawChoice)}
  </fieldset>`;

function sitDown(leg: Leg, form: URLSearchParams): Leg {
  const products = leg.products?.map(product => {
    // A ticket that is missing from the form gives an empty list, and the product keeps its seat.
    const [carriage, seatNumber] = form.get(product.ticketNumber ?? '')?.split('/') ?? [];
    return carriage && seatNumber ? { ...product, seat: { carriage, seatNumber } } : product;
  });
  return { ...leg, products: products ?? null };
}

const isSeatTakenTwice = (leg: Leg) => {
  // Seats 3/12, 3/12 and 3/15 make a set of two from a list of three, so they are refused. Each
  // leg is checked alone.
  const places = getSeated(leg).map(getPlace);
  return new Set(places).size < places.length;
};

export const seats: BookingPage = {
  title: 'Choose your seats',
  draw: ({ booking, direction }) =>
    html`<form>${booking[direction].map(drawTrain)}<button>Confirm seats</button></form>`,
  change: ({ booking, direction }, form) => {
    const legs = booking[direction].map(leg => sitDown(leg, form));
    if (legs.some(isSeatTakenTwice)) return 'Two passengers can’t share a seat.';
    const { changeOutboundSeatSuccess, changeInboundSeatSuccess } = POST_MESSAGE_TYPES;
    return {
      booking: { ...booking, [direction]: legs },
      messages: [
        direction === 'outbound' ? changeOutboundSeatSuccess : changeInboundSeatSuccess,
        POST_MESSAGE_TYPES.changeSeatsSuccess,
      ],
    };
  },
};
