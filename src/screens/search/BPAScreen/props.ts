declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    BPAScreen: {
      /** The initial search, as returned by `buildSearchQuery`. */
      vireoUri?: string;
    };
  }
}

export {};
