/** The app version that the slides present. The start shows them to whoever has seen an older one. */
export const WHATS_NEW_APP_VERSION = '10.0.0';
