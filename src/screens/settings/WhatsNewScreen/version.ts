/**
 * The version that the slides are about. They are shown to travellers who last saw those of an
 * older one.
 */
export const WHATS_NEW_APP_VERSION = '10.0.0';
