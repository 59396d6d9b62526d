declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    WhatsNewScreen: { onContinue: () => void };
  }
}

export {};
