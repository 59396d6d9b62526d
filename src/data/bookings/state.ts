import { BookingSearchType } from '@/data/schema/customerIdentity.generated';

import type {
  BookingFragment,
  JourneyAddOnFragment,
  JourneyFragment,
  ProductFragment,
  TicketFragment,
} from './documents/gateway.generated';

export type Leg = JourneyFragment;
/** The connecting local train before or after a leg. */
export type AddOnLeg = JourneyAddOnFragment;
export type Product = ProductFragment;
export type Ticket = TicketFragment;

/** The gateway's unchanged record, and the tickets that were fetched for it. */
export type Booking = BookingFragment & { tickets?: Ticket[] };
export type BookingPassenger = NonNullable<Booking['passengers']>[number];
export type BookingPayment = NonNullable<Booking['payments']>[number];
export type BookingHotel = NonNullable<Booking['hotels']>[number];

export const BookingsLoadStatus = { NONE: 0, LOADING: 1, ERROR: 2 } as const;
export type BookingsLoadStatus = (typeof BookingsLoadStatus)[keyof typeof BookingsLoadStatus];

/** How it was added: with reference and surname, or from the signed-in customer's account. */
export const BookingType = { MANUAL: 'MANUAL', ACCOUNT: 'ACCOUNT' } as const;
export type BookingType = (typeof BookingType)[keyof typeof BookingType];

export const SearchType = {
  UPCOMING_BOOKINGS: BookingSearchType.UPCOMING_BOOKINGS,
  PAST_BOOKINGS: BookingSearchType.PAST_BOOKINGS,
} as const;
export type SearchType = (typeof SearchType)[keyof typeof SearchType];

export const SortType = { ASC: 'ASC', DESC: 'DESC' } as const;
export type SortType = (typeof SortType)[keyof typeof SortType];

/** Stored under its booking reference, which it doesn't contain. */
export type StoredBooking = {
  /** Null until the booking has been loaded. */
  details: Booking | null;
  /** Needed together with the reference to open the booking. */
  lastName: string;
  type: BookingType;
  /**
   * Set if the booking has changed and not all of its new tickets are there. Every stored ticket
   * matches the train and seat that are stored with it.
   */
  isOutdated?: boolean;
  /**
   * Set while a trip is past only by the trains that the phone knew. It may have been exchanged for a
   * later one elsewhere.
   */
  mayBeExchanged?: boolean;
};

export type BookingRow = StoredBooking & { pnr: string };

export type BookingsList = {
  status: BookingsLoadStatus;
  bookings: Record<string, StoredBooking>;
};

export type BookingsState = {
  upcoming: BookingsList;
  past: BookingsList;
  /** The account that the listed bookings belong to. They stay when a session is lost. */
  customerId?: string;
  /** Tells before the account is loaded whether somebody else is signing in. */
  customerEmail?: string;
};

export const initialBookingsState: BookingsState = {
  upcoming: { status: BookingsLoadStatus.NONE, bookings: {} },
  past: { status: BookingsLoadStatus.NONE, bookings: {} },
};

export const listOf = (state: BookingsState, searchType: SearchType): BookingsList =>
  searchType === SearchType.UPCOMING_BOOKINGS ? state.upcoming : state.past;
