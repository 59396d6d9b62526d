declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BPAScreen: {
      /** The search to begin with, as `buildSearchQuery` writes it. */
      vireoUri?: string;
    };
  }
}

export {};
