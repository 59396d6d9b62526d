/**
 * Adds the props that ReceiptScreen takes to the shared ScreenProps.
 */
declare module '@/core/navigation/screenProps' {
  interface ScreenProps {
    ReceiptScreen: { pnr: string; lastName?: string };
  }
}

/**
 * Makes this a module, so that the block above extends the declared one.
 */
export {};
