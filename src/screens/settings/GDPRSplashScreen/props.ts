/**
 * Adds the splash screen's required `onContinue` callback to the shared `ScreenProps` by
 * declaration merging.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    GDPRSplashScreen: { onContinue: () => void };
  }
}

/**
 * Makes this a module, so that the block above extends the existing one instead of declaring it
 * anew.
 */
export {};
