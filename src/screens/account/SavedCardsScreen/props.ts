import type { TranslationKey } from '@/localisation';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    SavedCardsScreen: {
      /** Tells why the cards could not be shown, once the screen has closed itself. */
      onReturnError?: (message: TranslationKey) => void;
    };
  }
}
