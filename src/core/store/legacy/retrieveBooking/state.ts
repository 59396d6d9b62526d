/**
 * Holds the value set last, or null before the first one.
 */
export type RetrieveBookingState = { pnrSurname: unknown };

export const initialRetrieveBooking: RetrieveBookingState = { pnrSurname: null };
