declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    AdvancePassengerInformationFormScreen: {
      pnr: string;
      /** The passenger's `uuid`. */
      passengerUUID: string;
      /** Runs after a save, when this screen has closed. */
      onSuccess: () => void;
    };
  }
}

export {};
