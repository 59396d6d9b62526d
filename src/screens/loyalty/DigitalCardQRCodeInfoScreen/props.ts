declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    /** The colours of the card that opens it. Without them, those of the signed-in member. */
    DigitalCardQRCodeInfoScreen: { color?: string; backgroundColor?: string };
  }
}

export {};
