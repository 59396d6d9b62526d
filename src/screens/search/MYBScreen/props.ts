import type { PostMessageType } from '@/data/webMessages/types';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    MYBScreen: {
      /** The operator's page for this booking. */
      url: string;
      pnr: string;
      lastName: string;
      navBarTitle?: string;
      /** Called after something was changed on the page and the booking has been reloaded. */
      handlePostMessage?: (type: PostMessageType) => void;
    };
  }
}
