/**
 * The lists that each of the three categories has, empty at the start.
 */
type TravelAlerts = {
  alerts: unknown[];
  dismissedAlerts: unknown[];
  dismissedDashboardAlerts: unknown[];
};

export type TravelAlertType = 'equipmentChanged' | 'OFEDisrupted' | 'OFEFreeExchange';

export type TravelAlertState = Record<TravelAlertType, TravelAlerts> & {
  customsCheckDismissed: unknown[];
  hasDismissedTravelAlert: boolean;
};

/**
 * Shared by all three categories. Immer copies an object before changing it, so an alert added to
 * one doesn't show up in the others.
 */
const noAlerts: TravelAlerts = { alerts: [], dismissedAlerts: [], dismissedDashboardAlerts: [] };

export const initialTravelAlert: TravelAlertState = {
  equipmentChanged: noAlerts,
  OFEDisrupted: noAlerts,
  OFEFreeExchange: noAlerts,
  customsCheckDismissed: [],
  hasDismissedTravelAlert: false,
};
