declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BookingConfirmationScreen: {
      /** Missing if the screen was opened by a link. */
      pnr?: string;
      /** The surname of the booking. */
      lastName?: string;
      /** The address that the confirmation was sent to. */
      email?: string;
      /** The traveller's bank hasn't confirmed the payment yet. */
      isPaymentPending?: boolean;
    };
  }
}

export {};
