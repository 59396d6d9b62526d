/**
 * Merges this screen's props, with an optional title, into the navigator's ScreenProps.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    SpendRewardPointsScreen: { navBarTitle?: string };
  }
}

/**
 * Makes this a module, so that the block above extends the existing declarations instead of
 * replacing them.
 */
export {};
