import type { AddOnLeg, Leg, Product } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { changePlaces, placesOf } from '../../bookings/places';
import { days } from '../../samples/durations';
import { html } from '../html';
import type { BookingPage } from './page';

const DAYS_ON_OFFER = [1, 2, 3];

const addDays = (date: string | null | undefined, count: number): string =>
  new Date(Date.parse(date ?? '') + days(count)).toISOString().slice(0, 10);

const onLaterDay = <Train extends AddOnLeg>(train: Train, count: number): Train => ({
  ...train,
  timing: train.timing && {
    ...train.timing,
    departureDate: addDays(train.timing.departureDate, count),
    arrivalDate: addDays(train.timing.arrivalDate, count),
    isoDate: `${addDays(train.timing.departureDate, count)}${train.timing.isoDate?.slice(10)}`,
  },
});

const isExchangeable = ({ canBeExchangedByCustomer }: Product) => canBeExchangedByCustomer;

/** Removes everything about a disruption. */
const renew = (place: Product): Product => ({
  ...place,
  isCancelled: false,
  isRebookOFEActive: false,
  exchangeOverrideReason: null,
});

/** Moves the train to a later day, for passengers who still have a seat on it. */
const postpone = (leg: Leg, count: number): Leg =>
  leg.products?.some(isExchangeable)
    ? changePlaces(
        {
          ...onLaterDay(leg, count),
          addOnLeg: leg.addOnLeg && onLaterDay(leg.addOnLeg, count),
        },
        place => (isExchangeable(place) ? renew(place) : place),
      )
    : leg;

export const exchange: BookingPage = {
  title: 'Travel on another day',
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
    if (!placesOf(booking).some(isExchangeable)) return 'These tickets are cancelled already.';
    const count = Number(form.get('days'));
    return {
      booking: {
        ...booking,
        outbound: booking.outbound.map(leg => postpone(leg, count)),
        inbound: booking.inbound.map(leg => postpone(leg, count)),
      },
      messages: [POST_MESSAGE_TYPES.exchangeSuccess],
    };
  },
};
