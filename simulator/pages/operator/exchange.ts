import type { Leg } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { days } from '../../samples/durations';
import { html } from '../html';
import type { BookingPage } from './page';

const DAYS_ON_OFFER = [1, 2, 3];

const addDays = (date: string | null | undefined, count: number): string =>
  new Date(Date.parse(date ?? '') + days(count)).toISOString().slice(0, 10);

/** The same train on a later day, with nothing left of a disruption. */
const postpone = (leg: Leg, count: number): Leg => ({
  ...leg,
  cancelled: false,
  timing: leg.timing && {
    ...leg.timing,
    departureDate: addDays(leg.timing.departureDate, count),
    arrivalDate: addDays(leg.timing.arrivalDate, count),
    isoDate: `${addDays(leg.timing.departureDate, count)}${leg.timing.isoDate?.slice(10)}`,
  },
  products:
    leg.products?.map(product => ({
      ...product,
      isCancelled: false,
      isRebookOFEActive: false,
      exchangeOverrideReason: null,
    })) ?? null,
});

export const exchange: BookingPage = {
  title: 'Travel on another day',
  draw: ({ booking }) =>
    html`<form>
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
    </form>`,
  change: ({ booking }, form) => {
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
