import { setting } from './setting';

/** Templates of the operator's pages for one booking; `interpolateUrl` fills their `{name}` places. */
export const DEEPLINK_DASHBOARD = setting(BUILD_SETTINGS.DEEPLINK_DASHBOARD);
export const DEEPLINK_SEATING = setting(BUILD_SETTINGS.DEEPLINK_SEATING);

/** What a traveller can do about a disrupted journey: take another seat, or the money back. */
export const DEEPLINK_CHANGE_SEATS = setting(BUILD_SETTINGS.DEEPLINK_CHANGE_SEATS);
export const DEEPLINK_REFUND = setting(BUILD_SETTINGS.DEEPLINK_REFUND);
