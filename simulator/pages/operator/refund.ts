/*
 * Offers the passengers who still have a cancellable place, and gives up the places of those
 * ticked in the form. Drawing and submitting use the same filter, so the submitted ids are checked
 * again against the booking as it is now, and ids that no longer qualify are dropped. What remains
 * goes through `cancel`, which returns the changed booking, and the app gets a message.
 */
import type { Booking, Product } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { changeLegs, changePlaces, givenUp, placesOf } from '../../bookings/places';
import { html } from '../html';
import type { BookingPage } from './page';

/** Passengers with a seat that can be refunded. */
const getRefundable = (booking: Booking) => {
  const places = placesOf(booking).filter(place => place.canBeCancelledByCustomer);
  return (booking.passengers ?? []).filter(({ id }) =>
    places.some(({ passengerId }) => passengerId === id),
  );
};

function cancel(booking: Booking, passengerIds: readonly string[], now: Date): Booking {
  // A place that the customer can't cancel stays as it is, even when its passenger was chosen.
  const change = (place: Product) =>
    passengerIds.includes(place.passengerId ?? '') && place.canBeCancelledByCustomer
      ? { ...place, ...givenUp }
      : place;
  const cancelled = changeLegs(booking, leg => changePlaces(leg, change));
  // Places cancelled earlier count too, so giving up the last passenger closes the booking. With
  // two passengers on two trains, giving up one leaves two of four places, and the status stays.
  return placesOf(cancelled).every(({ isCancelled }) => isCancelled)
    ? { ...cancelled, status: 'CANCELLED', cancelledTimestamp: now.toISOString() }
    : cancelled;
}

export const refund: BookingPage = {
  title: 'Cancel and refund',
  draw: ({ booking, query }) => {
    const passengers = getRefundable(booking);
    if (passengers.length === 0) return html`<p>There is no ticket left to cancel.</p>`;
    return html`<p>
        ${
          query.get('method')?.toUpperCase() === 'VOUCHER'
            ? 'You get a voucher for the price of the tickets.'
            : 'The price goes back the way you paid it.'
        }
      </p>
      <form>
        <fieldset>
          <legend>Who is not travelling?</legend>
          ${passengers.map(
            ({ id, firstName, lastName }) =>
              html`<label class="choice">
                <input type="checkbox" name="passenger" value="${id}" checked />
                ${`${firstName} ${lastName}`}
              </label>`,
          )}
        </fieldset>
        <button>Cancel these tickets</button>
      </form>`;
  },
  change: ({ booking, now }, form) => {
    const chosen = form.getAll('passenger');
    const passengers = getRefundable(booking).filter(({ id }) => chosen.includes(id));
    // An empty choice also leaves `passengers` empty, so it's tested first to get its own text.
    if (chosen.length === 0) return 'Choose at least one passenger.';
    if (passengers.length === 0) return 'These tickets are cancelled already.';
    return {
      booking: cancel(
        booking,
        passengers.map(({ id }) => id),
        now,
      ),
      messages: [POST_MESSAGE_TYPES.cancellationSuccess],
    };
  },
};
