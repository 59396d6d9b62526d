declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    /** Without `onContinue`, as from a link, the screen just closes. */
    WhatsNewScreen: { onContinue?: () => void };
  }
}

export {};
