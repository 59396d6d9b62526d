import { setting } from './setting';

/**
 * Address templates of the operator's pages for one booking. `interpolateUrl` fills the `{name}`
 * placeholders.
 */
export const DEEPLINK_DASHBOARD = setting(BUILD_SETTINGS.DEEPLINK_DASHBOARD);
export const DEEPLINK_SEATING = setting(BUILD_SETTINGS.DEEPLINK_SEATING);

/** For a disrupted journey: take another train, or get the money back. */
export const DEEPLINK_CHANGE_SEATS = setting(BUILD_SETTINGS.DEEPLINK_CHANGE_SEATS);
export const DEEPLINK_REFUND = setting(BUILD_SETTINGS.DEEPLINK_REFUND);
