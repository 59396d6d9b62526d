import type { Booking, Leg } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { html } from '../html';
import type { BookingPage } from './page';

const cancelPlaces = (leg: Leg, passengerIds: readonly string[]): Leg => {
  const products = leg.products?.map(product =>
    passengerIds.includes(product.passengerId ?? '') ? { ...product, isCancelled: true } : product,
  );
  return {
    ...leg,
    cancelled: products?.every(({ isCancelled }) => isCancelled) ?? true,
    products: products ?? null,
  };
};

function cancel(booking: Booking, passengerIds: readonly string[], now: Date): Booking {
  const outbound = booking.outbound.map(leg => cancelPlaces(leg, passengerIds));
  const inbound = booking.inbound.map(leg => cancelPlaces(leg, passengerIds));
  const isOver = [...outbound, ...inbound].every(({ cancelled }) => cancelled);
  return {
    ...booking,
    outbound,
    inbound,
    ...(isOver && { status: 'CANCELLED', cancelledTimestamp: now.toISOString() }),
  };
}

export const refund: BookingPage = {
  title: 'Cancel and refund',
  draw: ({ booking, query }) =>
    html`<p>
        ${
          query.get('method') === 'VOUCHER'
            ? 'You get a voucher for the price of the tickets.'
            : 'The price goes back to the card that you paid with.'
        }
      </p>
      <form>
        <fieldset>
          <legend>Who is not travelling?</legend>
          ${(booking.passengers ?? []).map(
            ({ id, firstName, lastName }) =>
              html`<label class="choice">
                <input type="checkbox" name="passenger" value="${id}" checked />
                ${`${firstName} ${lastName}`}
              </label>`,
          )}
        </fieldset>
        <button>Cancel these tickets</button>
      </form>`,
  change: ({ booking, now }, form) => {
    const passengerIds = form.getAll('passenger');
    if (passengerIds.length === 0) return 'Choose at least one passenger.';
    return {
      booking: cancel(booking, passengerIds, now),
      messages: [POST_MESSAGE_TYPES.cancellationSuccess],
    };
  },
};
