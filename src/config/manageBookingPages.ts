import { setting } from './setting';

/** Templates of the operator's pages for one booking; `interpolateUrl` fills their `{name}` places. */
export const DEEPLINK_DASHBOARD = setting(BUILD_SETTINGS.DEEPLINK_DASHBOARD);
