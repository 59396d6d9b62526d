/**
 * Merges the optional sheet props into `ScreenProps`; the empty export makes this a module, which
 * such merging needs.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    ResetPasswordScreen: { isVisible?: boolean; onClose?: () => void };
  }
}

export {};
