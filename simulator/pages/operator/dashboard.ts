/*
 * Draws the start page of a booking, with its trains in both directions and links to the pages
 * where it can be changed. Its form changes nothing and only sends the app a message.
 */
import type { Leg } from '@/data/bookings/state';
import { POST_MESSAGE_TYPES } from '@/data/webMessages/types';

import { html } from '../html';
import type { BookingPage } from './page';

const drawTrain = ({ origin, destination, timing }: Leg) =>
  html`<li>
    <strong>${origin?.name ?? ''} to ${destination?.name ?? ''}</strong><br />
    ${timing?.departureDate ?? ''}, ${timing?.departs ?? ''} to ${timing?.arrives ?? ''}
  </li>`;

export const dashboard: BookingPage = {
  title: 'Your booking',
  // The links are relative to an address that ends in the reference, so "ABC/refund" replaces the
  // last part "ABC".
  draw: ({ booking: { reference, outbound, inbound } }) =>
    html`<ul>
        ${[...outbound, ...inbound].map(drawTrain)}
      </ul>
      <nav>
        <a href="${reference}/seats/outbound">Choose seats there</a>
        ${inbound.length > 0 ? html`<a href="${reference}/seats/inbound">Choose seats back</a>` : ''}
        <a href="${reference}/exchange">Travel on another day</a>
        <a href="${reference}/refund">Cancel and refund</a>
        <a href="https://luggage.example.com/">Send your luggage ahead</a>
      </nav>
      <form><button>Show my tickets</button></form>`,
  // Returns the same booking, because a result needs one even if only the message matters.
  change: ({ booking }) => ({ booking, messages: [POST_MESSAGE_TYPES.etapSuccess] }),
};
