import type { PostMessageType } from '@/data/webMessages/types';

declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    MYBScreen: {
      /** The operator's page for this booking. */
      url: string;
      pnr: string;
      lastName: string;
      navBarTitle?: string;
      /** Hears what was changed on the page, after the booking was loaded anew. */
      handlePostMessage?: (type: PostMessageType) => void;
    };
  }
}
