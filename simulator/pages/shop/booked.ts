/*
 * Draws the shop's last page, whose paragraph carries the message for the app as JSON in
 * `data-message`: the reference, the first traveller's surname and the e-mail address.
 */
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { html } from '../html';
import type { Step } from './page';

/** Tells the app, which then shows its own confirmation. */
export const booked: Step = {
  title: 'Thank you',
  draw: ({ order: { reference = '', names, email } }) => {
    const data = { pnr: reference, surname: names[0]?.lastName, email };
    const message = { type: POST_MESSAGE_TYPES.bpaBookingConfirmation, data };
    return html`<p data-message="${JSON.stringify(message)}">
      Your booking is <strong>${reference}</strong>. We have sent the confirmation to ${email}.
    </p>`;
  },
};
