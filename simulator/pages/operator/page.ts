import type { JourneyDirection } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';
import type { PostMessageType } from '@/data/webMessages/types';

import type { Html } from '../html';

/** What a page is opened for. */
export type Visit = {
  booking: Booking;
  direction: JourneyDirection;
  query: URLSearchParams;
  now: Date;
};

/** What a sent form has done: the booking as it is now, and what the page tells the app of it. */
export type Change = { booking: Booking; messages: PostMessageType[] };

/** One of the pages on which a traveller changes a booking. */
export type BookingPage = {
  title: string;
  draw: (visit: Visit) => Html;
  /** Takes the page's form; a text tells the traveller why it can't. */
  change?: (visit: Visit, form: URLSearchParams) => Change | string;
};
