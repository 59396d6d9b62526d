/*
 * Lets travellers choose a meal for each place where the customer may change it. A choice is
 * stored in the booking's additional details, linked to the place by `itemRef`. The same reference
 * names the select box in the form, which is how a submitted value finds its way back to its
 * place.
 */
import type { Booking, Leg, Product } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { html } from '../html';
import type { BookingPage } from './page';

/**
 * The first meal is also the one shown as selected while nothing is stored for a place.
 */
const MEALS = ['Today’s menu', 'Vegetarian', 'Vegan', 'Gluten-free', 'Halal', 'Kosher'];

const getServed = ({ products }: Leg): Product[] =>
  (products ?? []).filter(place => place.canChangeMealByCustomer);

const isMealOf = (place: Product) => (detail: { key: string | null; itemRef: string | null }) =>
  detail.key === 'meal' && detail.itemRef === place.itemRef;

const getMeal = ({ additionalDetails }: Booking, place: Product) =>
  additionalDetails?.find(isMealOf(place))?.value ?? MEALS[0];

/**
 * Removes the earlier meal of this place before adding the new one, so a second choice replaces
 * the first. Other details and the given booking stay unchanged.
 */
const order = (booking: Booking, place: Product, value: string): Booking => ({
  ...booking,
  additionalDetails: [
    ...(booking.additionalDetails ?? []).filter(detail => !isMealOf(place)(detail)),
    { key: 'meal', value, itemRef: place.itemRef },
  ],
});

export const meals: BookingPage = {
  title: 'Choose your meals',
  draw: ({ booking }) =>
    html`<form>
      ${[...booking.outbound, ...booking.inbound].map(
        leg =>
          html`<fieldset>
            <legend>${leg.origin?.name ?? ''} to ${leg.destination?.name ?? ''}</legend>
            ${getServed(leg).map(
              place =>
                html`<label>
                  ${`${place.passenger?.firstName} ${place.passenger?.lastName}`}
                  <select name="${place.itemRef ?? ''}">
                    ${MEALS.map(
                      meal =>
                        html`<option ${meal === getMeal(booking, place) ? 'selected' : ''}>
                          ${meal}
                        </option>`,
                    )}
                  </select>
                </label>`,
            )}
          </fieldset>`,
      )}
      <button>Confirm meals</button>
    </form>`,
  change: ({ booking }, form) => {
    const chosen = [...booking.outbound, ...booking.inbound].flatMap(getServed).flatMap(place => {
      // The options have no value of their own, so the browser sends their text. Places that are
      // missing from the form or blank are skipped and keep their meal.
      const meal = form.get(place.itemRef ?? '')?.trim();
      return meal ? [{ place, meal }] : [];
    });
    if (chosen.length === 0) return 'No meals are served on these trains.';
    // Each order starts from the result of the one before. With two chosen meals, the second is
    // added to a booking that already has the first.
    return {
      booking: chosen.reduce((changed, { place, meal }) => order(changed, place, meal), booking),
      messages: [POST_MESSAGE_TYPES.mealChanged],
    };
  },
};
