/**
 * Flags start false and `data` null. `pnrsWithInsurance` is the one field that outlives a reset,
 * so it can grow over several exchanges.
 */
export type ManageBookingState = {
  hasSeatsChanged: boolean;
  hasBookingUpgraded: boolean;
  hasBookingExchanged: boolean;
  data: unknown;
  pnrsWithInsurance: string[];
  hasEtapSuccess: boolean;
  hasMealChanged: boolean;
};

export const initialManageBooking: ManageBookingState = {
  hasSeatsChanged: false,
  hasBookingUpgraded: false,
  hasBookingExchanged: false,
  data: null,
  pnrsWithInsurance: [],
  hasEtapSuccess: false,
  hasMealChanged: false,
};
