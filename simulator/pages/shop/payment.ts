import { html } from '../html';
import { book } from './book';
import { getTotal } from './orders';
import type { Step } from './page';
import { formatPrice } from './texts';

const REFUSED_CARD = '4000000000000002';

export const payment: Step = {
  title: 'Payment',
  draw: ({ order }) => {
    const total = html`<p>
      Total: <strong>${formatPrice(getTotal(order), order.search)}</strong>
    </p>`;
    return order.search.usesPass
      ? html`${total}
          <p>Your travel pass pays for this journey.</p>
          <form><button>Book</button></form>`
      : html`${total}
          <form>
            <label>
              Card number
              <input name="card" inputmode="numeric" autocomplete="cc-number" />
            </label>
            <p>Any 16 digits are accepted, but for ${REFUSED_CARD}.</p>
            <button>Pay</button>
          </form>`;
  },
  send: ({ order, address, world }, form) => {
    const card = (form.get('card') ?? '').replace(/\s/g, '');
    if (!order.search.usesPass) {
      if (!/^\d{16}$/.test(card)) return 'Type the 16 digits of your card.';
      if (card === REFUSED_CARD) return 'Your bank has refused this card. Try another one.';
    }
    book(order, world);
    return { next: address('booked') };
  },
};
