declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    LoginScreen: {
      /** The screen is a modal over a form whose pass belongs to an account. */
      premiumPass?: boolean;
      /** Tells whether the traveller signed in before the modal closed. */
      onEnablePremiumPass?: (isSignedIn: boolean) => void;
    };
  }
}

export {};
