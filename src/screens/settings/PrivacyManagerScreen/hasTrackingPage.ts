/**
 * Whether the settings of an iPhone with this version have a page for the tracking permission. Only
 * the first two numbers count: "14.0.1" has none, "14.1" has one.
 */
export const hasTrackingPage = (version: number | string) => parseFloat(String(version)) > 14;
