declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BookingConfirmationScreen: {
      /** A link may open the screen without it. */
      pnr?: string;
      /** The surname that the booking is held under. */
      lastName?: string;
      /** Where the confirmation was sent. */
      email?: string;
    };
  }
}

export {};
