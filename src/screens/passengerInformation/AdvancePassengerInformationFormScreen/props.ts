declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    AdvancePassengerInformationFormScreen: {
      pnr: string;
      /** From `getPassengerKey`. */
      passengerUUID: string;
      /** Called after a successful save, once this screen has closed. */
      onSuccess: () => void;
    };
  }
}

export {};
