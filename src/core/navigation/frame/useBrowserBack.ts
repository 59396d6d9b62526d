/** A phone's own back button and gesture need no help. */
export const useBrowserBack = (_canGoBack: boolean, _goBack: () => void) => undefined;
