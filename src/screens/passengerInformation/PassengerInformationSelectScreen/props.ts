declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    PassengerInformationSelectScreen: {
      pnr: string;
      /** Runs after the modal has closed itself by its button. */
      onCtaClick?: () => void;
      /** The button reads "View booking" instead of "View tickets". */
      useViewBookingCta?: boolean;
    };
  }
}

export {};
