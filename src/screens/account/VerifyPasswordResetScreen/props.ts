/**
 * Merges this screen's props into `ScreenProps`; the empty export makes this a module, which such
 * merging needs.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    VerifyPasswordResetScreen: { email: string };
  }
}

export {};
