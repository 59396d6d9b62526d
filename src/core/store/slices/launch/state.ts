export type LaunchState = {
  /** The account's bookings were listed anew once, after an update from an older version. */
  cacheCleared: boolean;
  /** True until the first start has run. */
  initial: boolean;
  GDPRAccepted: boolean;
  whatsNewViewedVersion: string | null;
};

export const initialLaunch: LaunchState = {
  cacheCleared: false,
  initial: true,
  GDPRAccepted: false,
  whatsNewViewedVersion: null,
};
