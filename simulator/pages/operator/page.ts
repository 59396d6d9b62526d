import type { JourneyDirection } from '@/data/bookings/constants';
import type { Booking } from '@/data/bookings/state';
import type { PostMessageType } from '@/data/webMessages/types';

import type { Html } from '../html';

/** The context of a page. */
export type Visit = {
  booking: Booking;
  direction: JourneyDirection;
  query: URLSearchParams;
  now: Date;
};

/** The result of a submitted form: the changed booking, and the message to the app. */
export type Change = { booking: Booking; messages: PostMessageType[] };

/** A page for changing a booking. */
export type BookingPage = {
  title: string;
  draw: (visit: Visit) => Html;
  /** Handles the submitted form. Returns a text if something is wrong with it. */
  change?: (visit: Visit, form: URLSearchParams) => Change | string;
};
