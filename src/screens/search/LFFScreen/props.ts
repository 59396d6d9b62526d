declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    LFFScreen: {
      /** What a link brings for the page, without its question mark. */
      queryString?: string;
    };
  }
}

export {};
