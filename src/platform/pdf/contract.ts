import type { StyleProp, ViewStyle } from 'react-native';

/** Shows all pages in one scrolling column, as wide as the view. */
export type PdfViewProps = {
  /** The document's path, as used by `src/platform/documents`. */
  path: string;
  /** Called if the document is missing or unreadable. */
  onError: () => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};
