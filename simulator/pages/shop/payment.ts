/*
 * Draws the payment step and takes the payment, in the way that `search.pays` names. `send` first
 * checks the card or spends the points. If that gives a problem, its text is returned and nothing
 * is booked; otherwise the order is booked and the traveller goes on to `booked`.
 */
import { html } from '../html';
import type { Html } from '../html';
import { book } from './book';
import { getPoints, getTotal } from './orders';
import type { Order } from './orders';
import type { Step } from './page';
import { spendPoints } from './pointsTickets';
import type { Search } from './search';
import { formatPrice } from './texts';

const REFUSED_CARD = '4000000000000002';

const drawTotal = (price: string) => html`<p>Total: <strong>${price}</strong></p>`;

const drawPrice = (order: Order) => drawTotal(formatPrice(getTotal(order), order.search));

const ways: Record<Search['pays'], (order: Order) => Html> = {
  card: order =>
    html`${drawPrice(order)}
      <form>
        <label>
          Card number
          <input name="card" inputmode="numeric" autocomplete="cc-number" />
        </label>
        <p>Any 16 digits are accepted, but for ${REFUSED_CARD}.</p>
        <button>Pay</button>
      </form>`,
  pass: order =>
    html`${drawPrice(order)}
      <p>Your travel pass pays for this journey.</p>
      <form><button>Book</button></form>`,
  // The total comes from `getPoints`, since `getTotal` is 0 for an order paid with points.
  points: ({ outbound }) =>
    html`${drawTotal(`${getPoints(outbound)} points`)}
      <form><button>Pay with points</button></form>`,
};

/** Returns a text if the card can't pay. */
function checkCard(form: URLSearchParams): string | undefined {
  // Spaces are removed first, so a number typed in groups of four passes too.
  const card = (form.get('card') ?? '').replace(/\s/g, '');
  if (!/^\d{16}$/.test(card)) return 'Type the 16 digits of your card.';
  return card === REFUSED_CARD ? 'Your bank has refused this card. Try another one.' : undefined;
}

export const payment: Step = {
  title: 'Payment',
  draw: ({ order }) => ways[order.search.pays](order),
  send: ({ order, address, world }, form) => {
    const { pays } = order.search;
    // A travel pass has nothing to check, so `problem` is false for it.
    const problem =
      (pays === 'card' && checkCard(form)) || (pays === 'points' && spendPoints(order, world));
    if (problem) return problem;
    // Must come after `spendPoints`, which takes nothing from an order that already has a
    // reference.
    book(order, world);
    return { next: address('booked') };
  },
};
