/*
 * Sells the better class for all trains of a booking at once, at a fixed price for each upgradable
 * place. `draw` and `change` count the places in the same way, so the price shown is the price
 * charged as long as the booking stays the same in between. The form has no fields; submitting it
 * is the whole choice.
 */
import type { Leg, Product } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { placesOf } from '../../bookings/places';
import { aPayment } from '../../samples/aPayment';
import { html } from '../html';
import type { BookingPage } from './page';

const BEST_CLASS = { code: 'BP', name: 'Business Orbelle' } as const;
const PRICE_OF_PLACE = 95;

const isUpgradable = ({ canBeUpgradedByCustomer }: Product) => canBeUpgradedByCustomer;

/**
 * One upgradable place is enough to change the class of the whole leg. The flag is cleared on all
 * its places, so that a second upgrade finds nothing to charge.
 */
const upgradeTrain = (leg: Leg): Leg =>
  leg.products?.some(isUpgradable)
    ? {
        ...leg,
        classOfService: BEST_CLASS,
        products: leg.products.map(place => ({ ...place, canBeUpgradedByCustomer: false })),
      }
    : leg;

export const upgrade: BookingPage = {
  title: 'Travel in a better class',
  draw: ({ booking }) => {
    const count = placesOf(booking).filter(isUpgradable).length;
    return count > 0
      ? html`<p>
            ${BEST_CLASS.name} for ${booking.currency ?? ''} ${PRICE_OF_PLACE * count}, with a meal
            at your seat.
          </p>
          <form><button>Upgrade and pay</button></form>`
      : html`<p>You travel in our best class already.</p>`;
  },
  change: ({ booking, now }) => {
    // Counts places, not passengers: four upgradable places cost 4 × 95 = 380.
    const amount = PRICE_OF_PLACE * placesOf(booking).filter(isUpgradable).length;
    if (amount === 0) return 'You travel in our best class already.';
    return {
      booking: {
        ...booking,
        outbound: booking.outbound.map(upgradeTrain),
        inbound: booking.inbound.map(upgradeTrain),
        totalPriceWithCurrency: (booking.totalPriceWithCurrency ?? 0) + amount,
        payments: [
          ...(booking.payments ?? []),
          aPayment({
            amount,
            currency: booking.currency,
            transactionTimestamp: now.toISOString(),
            reference: 'payment_upgrade',
          }),
        ],
      },
      messages: [POST_MESSAGE_TYPES.bpaBookingConfirmation],
    };
  },
};
