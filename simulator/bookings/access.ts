/** Maps access tokens to the bookings that they open on the operator's pages. */
export const makeBookingAccess = () => new Map<string, string>();
