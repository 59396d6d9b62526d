/**
 * Merged into the shared ScreenProps; the empty export makes this an augmentation.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BookingAddedConfirmationScreen: { pnr: string };
  }
}

export {};
