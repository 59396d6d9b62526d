/** The bookings that the operator's pages open for, by access token. */
export const makeBookingAccess = () => new Map<string, string>();
