declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    PassengerInformationSelectScreen: {
      pnr: string;
      /** Called after the modal's button has closed it. */
      onCtaClick?: () => void;
      /** Labels the button "View booking" instead of "View tickets". */
      useViewBookingCta?: boolean;
    };
  }
}

export {};
