/*
 * Offers to move a journey by some days, as long as one of its places can still be exchanged. The
 * form sends the number of days, not a date, and `postpone` makes the new booking from it.
 */
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { addDays, isExchangeable, postpone } from '../../bookings/exchange';
import { placesOf } from '../../bookings/places';
import { html } from '../html';
import type { BookingPage } from './page';

const DAYS_ON_OFFER = [1, 2, 3];

export const exchange: BookingPage = {
  title: 'Travel on another day',
  // The dates count from the first outbound train. The second option shows two days later and
  // sends "2".
  draw: ({ booking }) =>
    placesOf(booking).some(isExchangeable)
      ? html`<form>
          <label>
            Your new date
            <select name="days">
              ${DAYS_ON_OFFER.map(
                count =>
                  html`<option value="${count}">
                    ${addDays(booking.outbound[0]?.timing?.departureDate, count)}
                  </option>`,
              )}
            </select>
          </label>
          <button>Change the journey</button>
        </form>`
      : html`<p>There is no ticket left to change.</p>`,
  change: ({ booking }, form) => {
    // Checked again, since the tickets may have changed after the form was drawn.
    if (!placesOf(booking).some(isExchangeable)) return 'These tickets are cancelled already.';
    const count = Number(form.get('days'));
    return {
      booking: postpone(booking, count),
      messages: [POST_MESSAGE_TYPES.exchangeSuccess],
    };
  },
};
