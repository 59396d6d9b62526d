declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    LFFScreen: {
      /** The query of a link that opened the screen, without the question mark. */
      queryString?: string;
    };
  }
}

export {};
