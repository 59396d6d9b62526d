declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    LoginScreen: {
      /** Opened as a modal over a form, to use a pass that belongs to an account. */
      premiumPass?: boolean;
      /** Called when the modal closes, with whether the traveller has signed in. */
      onEnablePremiumPass?: (isSignedIn: boolean) => void;
    };
  }
}

export {};
