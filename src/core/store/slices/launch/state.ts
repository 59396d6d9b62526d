export type LaunchState = {
  /** Whether the account's bookings were listed again after an update from an older version. */
  cacheCleared: boolean;
  /** True until the first start has finished. */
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
